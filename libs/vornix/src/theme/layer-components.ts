import type { StyleRecord } from "vornix/ui/style/style-types";
import type {
  ComponentKey,
  ComponentTheme,
  ThemeComponents,
  Variant,
} from "vornix/ui/style/theme-types";
import { layRecord } from "./lay-record";

/** What a brand says of a slot: only what differs from the shared one. `null` cancels that whole. */
export type OwnSlot = Variant | null;

export type OwnSlots = Readonly<Record<string, OwnSlot>>;

/** A brand's slots, by the kind of element that they style. */
export type OwnComponents = {
  readonly [Key in ComponentKey]?: Omit<ComponentTheme, "variants"> & { variants?: OwnSlots };
};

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

/** Lays a brand's slots over others, kind by kind, slot by slot and property by property. */
export function layerComponents(lower: ThemeComponents, ...layers: OwnComponents[]) {
  const result: Partial<Record<ComponentKey, ComponentTheme>> = { ...lower };
  for (const layer of layers) {
    for (const [key, { variants = {}, ...whole }] of Object.entries(layer)) {
      const beneath = result[key as ComponentKey] ?? {};
      const slots: Record<string, Variant> = { ...beneath.variants };
      for (const [name, slot] of Object.entries(variants)) slots[name] = laySlot(slots[name], slot);
      const kind: Record<string, unknown> = { ...beneath, variants: slots };
      for (const [part, record] of Object.entries(whole))
        kind[part] = layRecord(beneath[part as "baseStyle"] ?? {}, record as StyleRecord);
      result[key as ComponentKey] = kind;
    }
  }
  return result as ThemeComponents;
}
