import { type RefObject, useEffect } from "react";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";

export function useScrollToActive(
  list: RefObject<LongListRef | null>,
  index: number,
  count: number,
) {
  useEffect(() => {
    if (index < 0 || index >= count) return;
    // Position 0 is the top of the visible area.
    void list.current?.scrollToIndex({ index, animated: true, viewPosition: 0 });
  }, [list, index, count]);
}
