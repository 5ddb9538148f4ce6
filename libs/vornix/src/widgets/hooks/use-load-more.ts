import { useCallback, useState } from "react";

const initialCount = 3;

/** Returns the first items of a list. `loadMore(index)` adds the items up to that index. */
export function useLoadMore<Item>(items: readonly Item[] | null | undefined) {
  const [shown, setShown] = useState(initialCount);
  const all = items ?? [];
  return {
    list: all.slice(0, shown),
    showLoadMore: all.length > shown,
    loadMore: useCallback((index: number) => {
      setShown((before) => Math.max(before, index + 1));
    }, []),
  };
}
