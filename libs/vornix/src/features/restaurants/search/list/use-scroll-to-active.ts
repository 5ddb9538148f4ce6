import { type RefObject, useEffect } from "react";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";

/** Scrolls the list to its active row. */
export function useScrollToActive(
  list: RefObject<LongListRef | null>,
  index: number,
  count: number,
) {
  useEffect(() => {
    if (index < 0 || index >= count) return;
    // By default, the last row would stay at the lower edge, with its name out of sight.
    void list.current?.scrollToIndex({ index, animated: true, viewPosition: 0 });
  }, [list, index, count]);
}
