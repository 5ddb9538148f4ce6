import { laySections } from "vornix/ui/style/complete-theme";
import type { ComponentKey, ComponentTheme, Theme } from "vornix/ui/style/theme-types";
import { layRecord } from "../lay-record";

type Module = Promise<{ theme: Theme }>;

/** A brand's theme for the app, and its palette. */
const brands: Readonly<Record<string, () => [theme: Module, palette: Module]>> = {
  PQ: () => [import("../pq/theme"), import("./pq")],
  DZ: () => [import("../dz/theme"), import("./dz")],
  FW: () => [import("../fw/theme"), import("./fw")],
  MQ: () => [import("../mq/theme"), import("./mq")],
  A38: () => [import("../a38/theme"), import("./a38")],
  NQ: () => [import("../nq/theme"), import("./nq")],
  QN: () => [import("../qn/theme"), import("./qn")],
  UZ: () => [import("../uz/theme"), import("./uz")],
  IW: () => [import("../iw/theme"), import("./iw")],
  JX: () => [import("../jx/theme"), import("./jx")],
  WJ: () => [import("../wj/theme"), import("./wj")],
};

function layComponent(lower: ComponentTheme = {}, upper: ComponentTheme = {}): ComponentTheme {
  return {
    ...lower,
    baseStyle: layRecord(lower.baseStyle ?? {}, upper.baseStyle ?? {}),
    sizes: { ...lower.sizes, ...upper.sizes },
    variants: { ...lower.variants, ...upper.variants },
  };
}

/** Lays a palette over the app's theme. A slot of the palette replaces the one of its name whole. */
export function layPalette(theme: Theme, palette: Theme): Theme {
  const { components: lower = {}, web = {}, ...app } = theme;
  const { components: upper = {}, ...sections } = palette;
  const components: Partial<Record<ComponentKey, ComponentTheme>> = { ...lower };
  for (const key of Object.keys(upper) as ComponentKey[])
    components[key] = layComponent(lower[key], upper[key]);
  return { ...(laySections(laySections(app, web), sections) as unknown as Theme), components };
}

/** Loads what a brand's web pages draw with. A code without a look of its own gets the default brand's. */
export async function loadWebTheme(conceptCode: string): Promise<Theme> {
  const [theme, palette] = await Promise.all((brands[conceptCode] ?? brands.PQ)());
  return layPalette(theme.theme, palette.theme);
}
