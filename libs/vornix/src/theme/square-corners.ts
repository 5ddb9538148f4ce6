import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Variant } from "vornix/ui/style/theme-types";

/** Squares the corners of a slot, for brands that have no others. */
export function squareSlot(name: string, slot: Variant): Variant {
  if (typeof slot === "function") return (props) => squareRecord(slot(props));
  if (typeof slot === "object") return squareRecord(slot);
  return /radius/i.test(name) ? 0 : slot;
}

/** Squares the corners of a record. Round buttons stay round. */
export function squareRecord(record: StyleRecord): StyleRecord {
  let squared: Record<string, unknown> | undefined;
  for (const key in record) {
    if (!key.endsWith("Radius") || record[key as "borderRadius"] === "full") continue;
    squared ??= { ...record };
    squared[key] = 0;
  }
  return squared ?? record;
}
