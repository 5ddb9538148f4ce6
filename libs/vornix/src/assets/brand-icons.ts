import { drawings, icons } from "vornix/assets/generated/icons";
import { createIcon, type IconComponent } from "./icon";

export type BrandLook = {
  /** Square corners and ends. */
  sharp: boolean;
  colors: Record<string, string>;
  logos: Record<string, string>;
};

const sharedColors: Record<string, string> = {
  white: "#FFFFFF",
  black: "#000000",
  muted: "#808080",
  success: "#58A55C",
  error: "#D30000",
  shadow: "#000000",
  fixed: "#303030",
};

/**
 * The icons of a brand by name. A component is made when its icon is first asked for: a start-up
 * needs some twenty of the four hundred.
 */
export function brandIcons({ sharp, colors, logos }: BrandLook): Record<string, IconComponent> {
  const table: Record<string, IconComponent> = {};
  for (const [role, names] of Object.entries(icons)) {
    const color = colors[role] ?? sharedColors[role];
    const against = role === "white" ? colors.accent : "#FFFFFF";
    for (const [name, drawing] of Object.entries(names))
      Object.defineProperty(table, name, {
        enumerable: true,
        configurable: true,
        get() {
          const layers = drawings[drawing] ?? logos[drawing];
          const value = createIcon(layers, { color, against, sharp });
          Object.defineProperty(table, name, { enumerable: true, value });
          return value;
        },
      });
  }
  return table;
}
