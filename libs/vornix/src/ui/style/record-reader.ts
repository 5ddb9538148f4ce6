import type { ElementKind } from "./element-kind";
import { type Layer, layOver, readLayer } from "./layer";
import type { Setting } from "./setting";
import { allStates, type States } from "./states";
import type { StyleRecord } from "./style-types";

const emptyLayer: Layer = { style: {}, props: {}, reacts: 0 };

/**
 * Resolves the style records of the theme and the kit, and caches the results, because records
 * never change.
 */
export class RecordReader {
  private readonly bases = new Map<number, Layer>();
  private readonly layers = new WeakMap<StyleRecord, Map<States, Layer>>();

  constructor(readonly setting: Setting) {}

  /** Returns the kit's default styles of an element, merged with the theme's base styles. */
  base(kind: ElementKind, states: States): Layer {
    if (kind.isInline) return emptyLayer;
    const name = kind.id * allStates + states;
    let base = this.bases.get(name);
    if (!base) {
      const theme = this.setting.theme.components[kind.key];
      const { defaultProps, baseStyle } = kind.look;
      base = this.sum([defaultProps, baseStyle, theme?.defaultProps, theme?.baseStyle], states);
      this.bases.set(name, base);
    }
    return base;
  }

  /** Merges records, the lowest first. */
  sum(records: readonly (StyleRecord | undefined)[], states: States): Layer {
    let sum: Layer | undefined;
    for (const record of records) if (record) sum = layOver(sum, this.read(record, states));
    return sum ?? emptyLayer;
  }

  private read(record: StyleRecord, states: States): Layer {
    let known = this.layers.get(record);
    if (!known) {
      known = new Map();
      this.layers.set(record, known);
    }
    let layer = known.get(states);
    if (!layer) {
      layer = readLayer(record, this.setting, states);
      known.set(states, layer);
    }
    return layer;
  }
}
