import { literalColor } from "vornix/ui/style/colors";
import { kitTheme } from "vornix/ui/style/kit-theme";
import type { Table } from "vornix/ui/style/scale";
import type { ComponentTheme, Theme } from "vornix/ui/style/theme-types";
import { base } from "../base";
import { type BrandPalette, sharedScales } from "../colors/brand-colors";
import type { ColorValue } from "../colors/color-roles";
import type { RoleToken } from "../colors/color-tokens";
import { mergeBrand, type OwnComponents, type SharedComponents } from "../merge-brand";
import { surfaces, widgetColors } from "./shared/colors";
import { sharedComponents } from "./shared/components";

type Groups = Partial<Record<keyof typeof surfaces, Readonly<Record<string, string>>>>;

interface Brand extends Pick<Theme, "fonts" | "fontConfig" | "fontSizes" | "fontWeights" | "web"> {
  scales: BrandPalette["scales"] & { light?: Readonly<Record<number, string>> };
  surfaces?: Groups;
  colors: Partial<Record<RoleToken, ColorValue>> & { globalMessageBannerPadding?: number };
  corners?: "round" | "square";
  /** The brand's changes to the shared styles. Later entries override earlier ones. */
  slots: readonly OwnComponents[];
}

const squareCorners = () => ({ borderBottomRadius: 0, borderRadius: 0, borderTopRadius: 0 });

/** Replaces names of colours by their values, because the group's own pages read the values. */
function withLiterals<Colors extends object>(colors: Colors): Colors {
  const literals = Object.entries(colors).map(([name, value]) => [
    name,
    typeof value === "string" ? (literalColor(colors as Table, value) ?? value) : value,
  ]);
  return Object.fromEntries(literals);
}

/** Merges a brand's palette with what all palettes share. */
export function createPalette(brand: Brand) {
  const { scales, surfaces: own = {}, colors, corners = "round", slots, ...sections } = brand;
  const isSquare = corners === "square";
  const components: SharedComponents = sharedComponents();
  const square: OwnComponents = { Pressable: { variants: { borderRadiusValue: squareCorners } } };
  mergeBrand(components, isSquare ? [square, ...slots] : slots);
  return {
    ...base,
    ...sections,
    colors: withLiterals({
      ...widgetColors,
      errorDialogModalBorderRadius: isSquare ? 0 : 8,
      ...colors,
      ...sharedScales,
      ...scales,
      light: { ...sharedScales.light, ...scales.light },
      surface: {
        background: { ...surfaces.background, ...own.background },
        separator: { ...surfaces.separator, ...own.separator },
      },
    }),
    components: components as Record<string, ComponentTheme>,
    config: { initialColorMode: "light" },
    fontSizes: { ...kitTheme.fontSizes, "5xl": 48, ...brand.fontSizes },
    fontWeights: { ...kitTheme.fontWeights, ...brand.fontWeights },
    letterSpacings: { xs: -0.1, sm: -0.03, md: 0 },
    lineHeights: { xs: 16, sm: 18, md: 22, lg: 24, xl: 28, "2xl": 36, "3xl": 40, "4xl": 52 },
    radii: isSquare ? { xs: 0, sm: 0, md: 0, lg: 0 } : { xs: 0, sm: 4, md: 8, lg: 12 },
  } satisfies Theme;
}
