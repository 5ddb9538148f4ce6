import { Logger } from "./logger";

/** Returns the list without null and undefined entries, or an empty list if it is missing. */
export const withoutNulls = <T>(list: readonly (T | null | undefined)[] | null | undefined): T[] =>
  Array.isArray(list) ? list.filter((entry) => entry != null) : [];

/** Maps each entry with `read`, and leaves out entries for which it throws. */
export const readEach = <T, Result>(
  list: readonly T[],
  read: (entry: T, index: number) => Result,
): Result[] =>
  list.flatMap((entry, index) => {
    try {
      return [read(entry, index)];
    } catch (failure) {
      Logger.log(failure);
      return [];
    }
  });

/** Splits a list into parts of the given size. The last one may be shorter. */
export function chunkArray<T>(list: readonly T[], size: number): T[][] {
  const chunks: T[][] = [];
  for (let start = 0; start < list.length; start += size) {
    chunks.push(list.slice(start, start + size));
  }
  return chunks;
}

/**
 * Sorts by character code, capitals before small letters. Pass it to `sort()`, as in
 * `restaurants.sort(byText(({ restaurantName }) => restaurantName))`.
 */
export const byText =
  <T>(textOf: (item: T) => string) =>
  (a: T, b: T): number => {
    const [first, second] = [textOf(a), textOf(b)];
    return first < second ? -1 : Number(first > second);
  };
