import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Theme, ThemeComponents } from "vornix/ui/style/theme-types";
import { base } from "./base";
import { type BrandPalette, brandColors } from "./colors/brand-colors";
import {
  mergeBrand,
  type OwnComponents,
  type OwnSlots,
  type SharedComponents,
} from "./merge-brand";
import { sharedComponents } from "./shared/shared-components";
import { styleTitles } from "./shared/text/titles";

type Brand = Pick<Theme, "fonts" | "fontConfig" | "fontSizes" | "web"> & {
  palette: BrandPalette;
  /** "square" removes the rounded corners of the shared styles. */
  corners?: "round" | "square";
  /** The style of titles. `texts` can override it. */
  titles?: StyleRecord;
  /** The brand's changes to the shared styles. Later entries override earlier ones. */
  slots?: readonly OwnComponents[];
  texts?: readonly OwnSlots[];
};

/**
 * Merges a brand's theme with what all brands share. Colours and components are built when they are
 * first read.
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
    const textLayers = titles ? [styleTitles(titles), ...texts] : texts;
    const layers = [...slots, ...textLayers.map((variants) => ({ Text: { variants } }))];
    mergeBrand(shared, layers, hasSquareCorners);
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
