import type { StyleRecord } from "vornix/ui/style/style-types";
import type { ComponentKey, ComponentTheme, Variant } from "vornix/ui/style/theme-types";
import { layRecord } from "./lay-record";
import { squareRecord, squareSlot } from "./square-corners";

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

/**
 * One kind's slots with a brand's over them. There are hundreds, and a screen asks for few, so each
 * is laid when it is first read.
 */
function laySlots(
  shared: Record<string, Variant | undefined>,
  layers: readonly OwnSlots[],
  isSquare: boolean,
): Record<string, Variant> {
  // Whoever lists the slots finds those that only the brand has, too.
  for (const layer of layers)
    for (const name in layer) if (!(name in shared)) shared[name] = undefined;

  const lay = (name: string) => {
    let slot = shared[name];
    if (isSquare && slot !== undefined) slot = squareSlot(name, slot);
    for (const layer of layers) if (name in layer) slot = laySlot(slot, layer[name]);
    return slot as Variant;
  };
  const laid: Record<string, Variant> = Object.create(null);
  return new Proxy(shared as Record<string, Variant>, {
    get(_, name: string) {
      if (name in shared) laid[name] ??= lay(name);
      return laid[name];
    },
  });
}

/**
 * Lays a brand's slots over the shared ones, slot by slot and property by property. Where corners
 * are square, those of the shared slots are, too; texts have none.
 */
export function layBrand(
  components: SharedComponents,
  layers: readonly OwnComponents[],
  hasSquareCorners = false,
) {
  const keysOf = (table: object) => Object.keys(table) as ComponentKey[];
  for (const key of new Set([components, ...layers].flatMap(keysOf))) {
    const isSquare = hasSquareCorners && key !== "Text";
    const kind = components[key] ?? { variants: {} };
    components[key] = kind;
    if (isSquare && kind.baseStyle) kind.baseStyle = squareRecord(kind.baseStyle);
    const slots: OwnSlots[] = [];
    for (const layer of layers) {
      const { variants, ...whole } = layer[key] ?? {};
      if (variants) slots.push(variants);
      for (const part in whole) {
        const name = part as "baseStyle";
        kind[name] = layRecord(kind[name] ?? {}, whole[name] as StyleRecord);
      }
    }
    if (isSquare || slots.length) kind.variants = laySlots(kind.variants, slots, isSquare);
  }
}
