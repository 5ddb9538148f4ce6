import { createIcon, type IconComponent } from "./icon";
import { getIconAccent } from "./icon-accent";
import { drawings } from "./icon-drawings";
import { icons } from "./icon-names";
import type { BrandLook } from "./looks/brand-look";

const sharedColors = {
  white: "#FFFFFF",
  black: "#000000",
  muted: "#808080",
  success: "#58A55C",
  error: "#D30000",
  shadow: "#000000",
  fixed: "#303030",
};

/**
 * Returns the icons of a brand by name. Each component is created when it is first used, because
 * there are hundreds.
 */
export function brandIcons({ sharp, colors, logos }: BrandLook): Record<string, IconComponent> {
  const roles: Record<string, string> = {};
  for (const [role, names] of Object.entries(icons)) for (const name in names) roles[name] = role;
  const drawingNames: Record<string, Record<string, string>> = icons;
  const layers: Record<string, string> = { ...drawings, ...logos };
  const roleColors: Record<string, string> = { ...sharedColors, ...colors };

  const made: Record<string, IconComponent> = {};
  const make = (name: string) => {
    const role = roles[name];
    const drawing = drawingNames[role][name];
    const accent = (!(drawing in logos) && getIconAccent()) || colors.accent;
    const color = role === "accent" ? accent : roleColors[role];
    const against = role === "white" ? accent : "#FFFFFF";
    return createIcon(layers[drawing], { color, against, sharp });
  };
  const isKnown = (name: string | symbol) => Object.hasOwn(roles, name);
  return new Proxy(made, {
    get(_, name: string) {
      if (!isKnown(name)) return undefined;
      made[name] ??= make(name);
      return made[name];
    },
    ownKeys: () => Object.keys(roles),
    getOwnPropertyDescriptor: (_, name) =>
      isKnown(name) ? { configurable: true, enumerable: true } : undefined,
  });
}
