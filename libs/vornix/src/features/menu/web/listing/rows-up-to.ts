import type { MenuRow } from "../../browse/listing/menu-rows";
import { placeName } from "./place-in-sight";

function isAt(row: MenuRow, name: string) {
  if (row.kind === "category") return row.category.code === name;
  if (row.kind !== "sub-category") return false;
  return placeName({ category: row.parentSlug, subCategory: row.subCategory.code }) === name;
}

/**
 * Returns how many rows must render to show a category: all rows above it, and some dishes below
 * its heading.
 */
export function rowsUpTo(rows: readonly MenuRow[], place: string): number {
  const names = [place, place.split("/")[0]];
  const start = names.map((name) => rows.findIndex((row) => isAt(row, name))).find((at) => at >= 0);
  let missing = start ? 3 : 1;
  const last = rows.findIndex(
    ({ kind }, index) => index >= (start ?? 0) && kind === "dishes" && --missing === 0,
  );
  return last < 0 ? rows.length : last + 1;
}
