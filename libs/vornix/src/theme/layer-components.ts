import type { ComponentKey, ComponentTheme, ThemeComponents } from "vornix/ui/style/theme-types";

/** Lays slots over slots, kind by kind. A later slot replaces the one of its name whole. */
export function layerComponents(...layers: ThemeComponents[]): ThemeComponents {
  const result: Partial<Record<ComponentKey, ComponentTheme>> = {};
  for (const layer of layers) {
    for (const [key, slots] of Object.entries(layer)) {
      const kind = key as ComponentKey;
      result[kind] = {
        ...result[kind],
        ...slots,
        variants: { ...result[kind]?.variants, ...slots.variants },
      };
    }
  }
  return result;
}
