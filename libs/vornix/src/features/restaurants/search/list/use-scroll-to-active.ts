import { type RefObject, useEffect } from "react";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";

/** Keeps the chosen row of a list in view. */
export function useScrollToActive(
  list: RefObject<LongListRef | null>,
  index: number,
  count: number,
) {
  useEffect(() => {
    if (index >= 0 && index < count) void list.current?.scrollToIndex({ index, animated: true });
  }, [list, index, count]);
}
