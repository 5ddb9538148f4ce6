/** One slot: a record of styles, a value that screens read by itself, or a function of the element's props. */
// biome-ignore lint/suspicious/noExplicitAny: each slot reads props of its own
export type Slot = object | number | ((props: any) => object);

export type ComponentSlots = { baseStyle?: object; variants?: Record<string, Slot> };

export type ThemeComponents = Record<string, ComponentSlots>;

/** Lays slots over slots, kind by kind. A later slot replaces the one of its name whole. */
export function layerComponents(...layers: ThemeComponents[]): ThemeComponents {
  const result: ThemeComponents = {};
  for (const layer of layers) {
    for (const [kind, slots] of Object.entries(layer)) {
      result[kind] = {
        ...result[kind],
        ...slots,
        variants: { ...result[kind]?.variants, ...slots.variants },
      };
    }
  }
  return result;
}
