import { joinTables } from "vornix/foundation/join-tables";
import { mergeSections } from "vornix/ui/style/complete-theme";
import type {
  ComponentKey,
  ComponentTheme,
  Theme,
  ThemeComponents,
} from "vornix/ui/style/theme-types";
import { mergeStyles } from "../merge-styles";
import { type BrandPages, pageSlots } from "./pages/page-slots";

type Module = Promise<{ theme: Theme }>;
type PagesModule = Promise<{ pages: BrandPages }>;
type Look = [theme: Module, palette: Module, pages?: PagesModule];

/** Loads the modules of a brand's web theme. */
const brands: Readonly<Record<string, () => Look>> = {
  PQ: () => [import("../pq/theme"), import("./pq"), import("./pages/brands/pq")],
  DZ: () => [import("../dz/theme"), import("./dz"), import("./pages/brands/dz")],
  FW: () => [import("../fw/theme"), import("./fw")],
  MQ: () => [import("../mq/theme"), import("./mq"), import("./pages/brands/mq")],
  A38: () => [import("../a38/theme"), import("./a38"), import("./pages/brands/a38")],
  NQ: () => [import("../nq/theme"), import("./nq"), import("./pages/brands/nq")],
  QN: () => [import("../qn/theme"), import("./qn"), import("./pages/brands/qn")],
  UZ: () => [import("../uz/theme"), import("./uz"), import("./pages/brands/uz")],
  IW: () => [import("../iw/theme"), import("./iw"), import("./pages/brands/iw")],
  JX: () => [import("../jx/theme"), import("./jx"), import("./pages/brands/jx")],
  WJ: () => [import("../wj/theme"), import("./wj"), import("./pages/brands/wj")],
};

function mergeComponent(lower: ComponentTheme = {}, upper: ComponentTheme = {}): ComponentTheme {
  return {
    ...lower,
    baseStyle: mergeStyles(lower.baseStyle ?? {}, upper.baseStyle ?? {}),
    sizes: { ...lower.sizes, ...upper.sizes },
    variants: joinTables(lower.variants ?? {}, upper.variants ?? {}),
  };
}

/** Merges two sets of styles. An upper variant replaces a lower one of the same name completely. */
function mergeComponents(lower: ThemeComponents = {}, upper: ThemeComponents = {}) {
  const components: Partial<Record<ComponentKey, ComponentTheme>> = { ...lower };
  for (const key of Object.keys(upper) as ComponentKey[])
    components[key] = mergeComponent(lower[key], upper[key]);
  return components;
}

/**
 * Merges the app's theme with the styles that only the web site needs, and then with the palette.
 */
export function webTheme(theme: Theme, palette: Theme, pages: BrandPages = {}): Theme {
  const { components, web = {}, ...app } = theme;
  const { components: upper, ...sections } = palette;
  const hasSquareCorners = palette.radii?.md === 0;
  const colors = mergeSections(mergeSections(app, web), { colors: pages.colors ?? {} });
  return {
    ...(mergeSections(colors, sections) as unknown as Theme),
    components: mergeComponents(
      mergeComponents(components, pageSlots(pages, hasSquareCorners)),
      upper,
    ),
  };
}

/** Loads the theme of a brand's web pages. Brands without their own theme get that of PQ. */
export async function loadWebTheme(conceptCode: string): Promise<Theme> {
  const [theme, palette, pages] = await Promise.all((brands[conceptCode] ?? brands.PQ)());
  return webTheme(theme.theme, palette.theme, pages?.pages);
}
