import type { StyleRecord } from "vornix/ui/style/style-types";
import type { ComponentKey, ComponentTheme, Variant } from "vornix/ui/style/theme-types";
import { mergeStyles } from "./merge-styles";
import { squareRecord, squareSlot } from "./square-corners";

/** A brand's changes to a shared variant. `null` removes all its styles. */
type OwnSlot = Variant | null;

export type OwnSlots = Readonly<Record<string, OwnSlot>>;

/** A brand's changes to the shared styles, by kind of element. */
export type OwnComponents = {
  readonly [Key in ComponentKey]?: Omit<ComponentTheme, "variants"> & { variants?: OwnSlots };
};

export interface SharedKind extends ComponentTheme {
  baseStyle?: StyleRecord;
  variants: Record<string, Variant>;
}

/** The shared styles, by kind of element. `mergeBrand` merges the brand's changes into them. */
export type SharedComponents = Partial<Record<ComponentKey, SharedKind>>;

const isBare = (slot: Variant) => typeof slot === "number" || typeof slot === "string";

function mergeSlot(lower: Variant | undefined, upper: OwnSlot): Variant {
  if (upper === null) return {};
  if (lower === undefined || isBare(lower) || isBare(upper)) return upper;
  if (typeof lower === "object" && typeof upper === "object") return mergeStyles(lower, upper);
  return (props) =>
    mergeStyles(
      (typeof lower === "function" ? lower(props) : lower) as StyleRecord,
      (typeof upper === "function" ? upper(props) : upper) as StyleRecord,
    );
}

/**
 * Merges a brand's variants into the shared ones. Each variant is merged when it is first read,
 * because there are hundreds.
 */
function mergeSlots(
  shared: Record<string, Variant | undefined>,
  layers: readonly OwnSlots[],
  isSquare: boolean,
): Record<string, Variant> {
  // Adds the variants that only the brand has, so that they are listed too.
  for (const layer of layers)
    for (const name in layer) if (!(name in shared)) shared[name] = undefined;

  const mergeLayers = (name: string) => {
    let slot = shared[name];
    if (isSquare && slot !== undefined) slot = squareSlot(name, slot);
    for (const layer of layers) if (name in layer) slot = mergeSlot(slot, layer[name]);
    return slot as Variant;
  };
  const merged: Record<string, Variant> = Object.create(null);
  return new Proxy(shared as Record<string, Variant>, {
    get(_, name: string) {
      if (name in shared) merged[name] ??= mergeLayers(name);
      return merged[name];
    },
  });
}

/**
 * Merges a brand's styles into the shared ones. With `hasSquareCorners`, first removes the rounded
 * corners of the shared styles.
 */
export function mergeBrand(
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
        kind[name] = mergeStyles(kind[name] ?? {}, whole[name] as StyleRecord);
      }
    }
    if (isSquare || slots.length) kind.variants = mergeSlots(kind.variants, slots, isSquare);
  }
}
