import { joinTables } from "vornix/foundation/join-tables";
import type { ColorRole, ColorRoles, ColorValue } from "./color-roles";
import { type ColorScaleName, type RoleToken, tokenTables } from "./color-tokens";
import { fixedTokens, indicatorBannerColors, measureTokens } from "./fixed-tokens";

type Scale = Record<number, ColorValue>;

export type BrandPalette = {
  scales: Record<Exclude<ColorScaleName, "light">, Scale>;
  roles: Partial<ColorRoles> & Pick<ColorRoles, "accent" | "accentDark" | "action" | "heading">;
  /** Colours that replace those of single tokens. */
  tokens?: Partial<Record<RoleToken | keyof typeof fixedTokens, ColorValue>>;
  /** Maps colours that are too pale for texts to darker ones. */
  inks?: Readonly<Record<ColorValue, ColorValue>>;
};

export const sharedScales = {
  light: {
    25: "rgba(0, 0, 0, 0.5)",
    50: "#2A2C25",
    75: "#303030",
    100: "#606060",
    125: "#808080",
    150: "#979797",
    175: "#D6D6D6",
    200: "#FFFFFF",
    225: "#F5F5F5",
  },
  error: { 50: "#D30000", 100: "#FCCAC9" },
  success: { 50: "#58A55C" },
  warning: { 50: "#D30000" },
};

const sharedInks = { "#808080": "#676767" };

const sharedRoles = {
  highlight: "primary.100",
  onAccent: "#FFFFFF",
  page: "#FFFFFF",
  pageFade: "rgba(255, 255, 255, 0)",
  card: "#FFFFFF",
  panel: "background.100",
  section: "#F5F5F5",
  header: "#FFFFFF",
  text: "#020001",
  body: "#303030",
  muted: "#606060",
  faint: "#676767",
  line: "#D6D6D6",
  lineSoft: "#EBE9E9",
  disabled: "#949494",
  error: "#D30000",
  errorFill: "#FFF1F1",
  success: "#58A55C",
  dark: "info.50",
  onDark: "#FFFFFF",
  backdrop: "rgba(0, 0, 0, 0.5)",
};

export function brandColors(palette: BrandPalette, hasSquareCorners: boolean) {
  const role: ColorRoles = {
    ...sharedRoles,
    onHeader: palette.roles.heading,
    ...palette.roles,
  };
  const tokens = joinTables({}) as Record<RoleToken, ColorValue>;
  for (const table of tokenTables as readonly Partial<Record<RoleToken, ColorRole>>[]) {
    for (const token in table) {
      const name = token as RoleToken;
      tokens[name] = role[table[name] as ColorRole];
    }
  }
  return Object.assign(tokens, fixedTokens, palette.tokens, {
    ...sharedScales,
    ...palette.scales,
    ...measureTokens(hasSquareCorners),
    role,
    inks: { ...sharedInks, ...palette.inks },
    indicatorBannerColors,
  });
}
