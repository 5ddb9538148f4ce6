import type { Theme, ThemeComponents } from "vornix/ui/style/theme-types";
import { base } from "./base";
import { type BrandPalette, brandColors } from "./colors/brand-colors";
import { layerComponents } from "./layer-components";
import { sharedComponents } from "./shared/shared-components";
import { squareCorners } from "./square-corners";

type Brand = Pick<Theme, "fonts" | "fontConfig" | "fontSizes" | "web"> & {
  palette: BrandPalette;
  /** Slots over the shared ones, lowest first. */
  slots?: ThemeComponents[];
  hasSquareCorners?: boolean;
};

/**
 * Lays a brand's sections over what all themes share. The app holds every brand's theme and draws
 * with one, so the two large sections are built when they are first read.
 */
export function createTheme({ palette, slots = [], hasSquareCorners = false, ...sections }: Brand) {
  const colors = once(() => brandColors(palette, hasSquareCorners));
  const components = once(() =>
    layerComponents(
      hasSquareCorners ? squareCorners(sharedComponents) : sharedComponents,
      ...slots,
    ),
  );
  return {
    ...base,
    ...sections,
    config: { initialColorMode: "light" },
    get colors() {
      return colors();
    },
    get components() {
      return components();
    },
  };
}

function once<Value extends object>(build: () => Value) {
  let value: Value | undefined;
  return () => {
    value ??= build();
    return value;
  };
}
