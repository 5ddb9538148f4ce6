import { base } from "./base";
import type { brandColors } from "./colors/brand-colors";
import { measureTokens } from "./colors/fixed-tokens";
import type { FamilyFaces } from "./font-weights";
import { layerComponents, type ThemeComponents } from "./layer-components";
import { sharedComponents } from "./shared/shared-components";
import { squareCorners } from "./square-corners";

type Brand = {
  colors: ReturnType<typeof brandColors>;
  fonts: Record<string, string>;
  fontConfig: Record<string, FamilyFaces>;
  fontSizes?: Record<string, number>;
  /** Slots over the shared ones, lowest first. */
  slots?: ThemeComponents[];
  hasSquareCorners?: boolean;
};

/** Lays a brand's sections over what all themes share. */
export function createTheme({ slots = [], hasSquareCorners = false, colors, ...sections }: Brand) {
  const below = hasSquareCorners ? squareCorners(sharedComponents) : sharedComponents;
  return {
    ...base,
    ...sections,
    colors: { ...colors, ...measureTokens(hasSquareCorners) },
    components: layerComponents(below, ...slots),
    config: { initialColorMode: "light" },
  };
}
