import { type RefObject, useEffect } from "react";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";

/** Keeps the chosen row of a list in view. */
export function useScrollToActive(
  list: RefObject<LongListRef | null>,
  index: number,
  count: number,
) {
  useEffect(() => {
    if (index < 0 || index >= count) return;
    // By itself the list would put its last row at the lower edge, with the name out of sight.
    void list.current?.scrollToIndex({ index, animated: true, viewPosition: 0 });
  }, [list, index, count]);
}
