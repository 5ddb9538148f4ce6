import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Theme, ThemeComponents } from "vornix/ui/style/theme-types";
import { base } from "./base";
import { type BrandPalette, brandColors } from "./colors/brand-colors";
import {
  layBrand,
  type OwnComponents,
  type OwnSlots,
  type SharedComponents,
} from "./layer-components";
import { sharedComponents } from "./shared/shared-components";
import { writeTitles } from "./shared/text/titles";

type Brand = Pick<Theme, "fonts" | "fontConfig" | "fontSizes" | "web"> & {
  palette: BrandPalette;
  /** Square corners stay square whatever a screen asks for, unless a slot of the brand says so. */
  corners?: "round" | "square";
  /** How titles are written where the brand's slots don't say otherwise. */
  titles?: StyleRecord;
  /** What the brand's slots say beyond the shared ones, lowest first. */
  slots?: readonly OwnComponents[];
  texts?: readonly OwnSlots[];
};

/**
 * Lays a brand's sections over what all themes share. The app holds every brand's theme and draws
 * with one, so the two large sections are built when they are first read.
 */
export function createTheme({
  palette,
  corners = "round",
  titles,
  slots = [],
  texts = [],
  ...sections
}: Brand) {
  const hasSquareCorners = corners === "square";
  const colors = once(() => brandColors(palette, hasSquareCorners));
  const components = once(() => {
    const shared: SharedComponents = sharedComponents();
    const textLayers = titles ? [writeTitles(titles), ...texts] : texts;
    const layers = [...slots, ...textLayers.map((variants) => ({ Text: { variants } }))];
    layBrand(shared, layers, hasSquareCorners);
    return shared as ThemeComponents;
  });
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
