import type { StyleRecord } from "vornix/ui/style/style-types";
import type { ComponentKey, ComponentTheme, Variant } from "vornix/ui/style/theme-types";
import { layRecord } from "./lay-record";

/** What a brand says of a slot: only what differs from the shared one. `null` cancels that whole. */
type OwnSlot = Variant | null;

export type OwnSlots = Readonly<Record<string, OwnSlot>>;

/** A brand's slots, by the kind of element that they style. */
export type OwnComponents = {
  readonly [Key in ComponentKey]?: Omit<ComponentTheme, "variants"> & { variants?: OwnSlots };
};

export interface SharedKind extends ComponentTheme {
  baseStyle?: StyleRecord;
  variants: Record<string, Variant>;
}

/** The shared slots, while a brand's theme is being made of them. */
export type SharedComponents = Partial<Record<ComponentKey, SharedKind>>;

const isBare = (slot: Variant) => typeof slot === "number" || typeof slot === "string";

function laySlot(lower: Variant | undefined, upper: OwnSlot): Variant {
  if (upper === null) return {};
  if (lower === undefined || isBare(lower) || isBare(upper)) return upper;
  if (typeof lower === "object" && typeof upper === "object") return layRecord(lower, upper);
  return (props) =>
    layRecord(
      (typeof lower === "function" ? lower(props) : lower) as StyleRecord,
      (typeof upper === "function" ? upper(props) : upper) as StyleRecord,
    );
}

/** Lays a brand's slots over the shared ones, slot by slot and property by property. */
export function layBrand(components: SharedComponents, layers: readonly OwnComponents[]) {
  for (const layer of layers) {
    for (const key of Object.keys(layer) as ComponentKey[]) {
      const { variants, ...whole } = layer[key] ?? {};
      components[key] ??= { variants: {} };
      const kind = components[key];
      for (const name in variants)
        kind.variants[name] = laySlot(kind.variants[name], variants[name]);
      for (const part in whole) {
        const name = part as "baseStyle";
        kind[name] = layRecord(kind[name] ?? {}, whole[name] as StyleRecord);
      }
    }
  }
}
