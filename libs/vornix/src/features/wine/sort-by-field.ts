import { withoutAccents } from "./plain-text";

/**
 * Sorts the items by a field: numbers in ascending order, texts alphabetically, whatever their case
 * and accents. Items without the field come last.
 */
export function sortByField<Item extends object>(
  items: readonly Item[],
  field: keyof Item,
): Item[] {
  return items
    .map((item) => ({ item, key: sortKey(item[field]) }))
    .sort((a, b) => compare(a.key, b.key))
    .map(({ item }) => item);
}

type SortKey = string | number | undefined;

function sortKey(value: unknown): SortKey {
  if (typeof value === "number") return value;
  return value ? withoutAccents(String(value)).toLowerCase() : undefined;
}

function compare(a: SortKey, b: SortKey): number {
  if (a === undefined || b === undefined) return Number(a === undefined) - Number(b === undefined);
  return a < b ? -1 : Number(a > b);
}
