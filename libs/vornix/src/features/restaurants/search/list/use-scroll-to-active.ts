import { type RefObject, useEffect, useRef } from "react";
import type { FlatList } from "react-native";

const UNTIL_LAID_OUT = 500;

/**
 * Keeps the chosen row of a list in view. The answer is for `onScrollToIndexFailed`: a row that isn't
 * laid out yet is tried again.
 */
export function useScrollToActive<Item>(
  list: RefObject<FlatList<Item> | null>,
  index: number,
  count: number,
) {
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrollTo = (row: number) =>
    list.current?.scrollToIndex({ index: row, animated: true, viewPosition: 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another choice scrolls
  useEffect(() => {
    if (index >= 0 && index < count) scrollTo(index);
    return () => clearTimeout(next.current);
  }, [index, count]);

  return ({ index: failed }: { index: number }) => {
    clearTimeout(next.current);
    next.current = setTimeout(() => scrollTo(failed), UNTIL_LAID_OUT);
  };
}
