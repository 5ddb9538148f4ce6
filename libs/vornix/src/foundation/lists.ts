import { Logger } from "./logger";

/**
 * What a list of the servers holds: many are kept by hand, and now and then one is missing or an
 * entry of it is empty.
 */
export const present = <T>(list: readonly (T | null | undefined)[] | null | undefined): T[] =>
  Array.isArray(list) ? list.filter((entry) => entry != null) : [];

/** What `read` makes of each entry; an entry that it can't read is left out. */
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

/** The list's slices of the given size, in order; the last may be shorter. */
export function chunkArray<T>(list: readonly T[], size: number): T[][] {
  const chunks: T[][] = [];
  for (let start = 0; start < list.length; start += size) {
    chunks.push(list.slice(start, start + size));
  }
  return chunks;
}

/**
 * Sorts by a text as machines order it, capitals before small letters:
 * `[...restaurants].sort(byText(({ restaurantName }) => restaurantName))`.
 */
export const byText =
  <T>(textOf: (item: T) => string) =>
  (a: T, b: T): number => {
    const [first, second] = [textOf(a), textOf(b)];
    return first < second ? -1 : Number(first > second);
  };
