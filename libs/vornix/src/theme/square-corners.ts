import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Variant } from "vornix/ui/style/theme-types";
import type { SharedComponents } from "./layer-components";

/** Squares the corners of all slots, for brands that have no others. Round buttons stay round. */
export function squareCorners({ Text, ...components }: SharedComponents) {
  for (const kind of Object.values(components)) {
    if (kind.baseStyle) kind.baseStyle = squareRecord(kind.baseStyle);
    for (const name in kind.variants) kind.variants[name] = squareSlot(name, kind.variants[name]);
  }
}

function squareSlot(name: string, slot: Variant): Variant {
  if (typeof slot === "function") return (props) => squareRecord(slot(props));
  if (typeof slot === "object") return squareRecord(slot);
  return /radius/i.test(name) ? 0 : slot;
}

function squareRecord(record: StyleRecord): StyleRecord {
  let squared: Record<string, unknown> | undefined;
  for (const key in record) {
    if (!key.endsWith("Radius") || record[key as "borderRadius"] === "full") continue;
    squared ??= { ...record };
    squared[key] = 0;
  }
  return squared ?? record;
}
