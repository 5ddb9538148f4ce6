import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Variant } from "vornix/ui/style/theme-types";

/** Removes the rounded corners of a variant. */
export function squareSlot(name: string, slot: Variant): Variant {
  if (typeof slot === "function") return (props) => squareRecord(slot(props));
  if (typeof slot === "object") return squareRecord(slot);
  return /radius/i.test(name) ? 0 : slot;
}

/** Removes the rounded corners of a record. Fully round elements stay round. */
export function squareRecord(record: StyleRecord): StyleRecord {
  let squared: Record<string, unknown> | undefined;
  for (const key in record) {
    if (!key.endsWith("Radius") || record[key as "borderRadius"] === "full") continue;
    squared ??= { ...record };
    squared[key] = 0;
  }
  return squared ?? record;
}
