import { useCallback, useState } from "react";

const shownAtFirst = 3;

/** Shows the beginning of a long list, until the guest asks for the item at a later index. */
export function useLoadMore<Item>(items: readonly Item[] | null | undefined) {
  const [shown, setShown] = useState(shownAtFirst);
  const all = items ?? [];
  return {
    list: all.slice(0, shown),
    showLoadMore: all.length > shown,
    loadMore: useCallback((index: number) => {
      setShown((before) => Math.max(before, index + 1));
    }, []),
  };
}
