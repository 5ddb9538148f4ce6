import { startTransition, useCallback, useEffect, useState } from "react";
import { flushSync } from "react-dom";
import type { MenuRow } from "../../browse/listing/menu-rows";
import { rowsUpTo } from "./rows-up-to";

/** So much more appears at once, while the browser has time. */
const step = 4;

/** For browsers that don't tell when they have time. */
const afterwards = (work: () => void) => {
  if (!("requestIdleCallback" in window)) {
    const timer = setTimeout(work, 50);
    return () => clearTimeout(timer);
  }
  const idle = requestIdleCallback(work, { timeout: 500 });
  return () => cancelIdleCallback(idle);
};

/**
 * How many rows of the menu are drawn: at first those that the guest sees, then bit by bit all
 * others, so that nobody waits for dishes at the end of a long menu.
 */
export function useGrowingMenu(rows: readonly MenuRow[], place: string) {
  const [drawn, setDrawn] = useState(() => rowsUpTo(rows, place));
  const isWhole = drawn >= rows.length;
  useEffect(() => {
    if (!isWhole) return afterwards(() => startTransition(() => setDrawn(drawn + step)));
  }, [drawn, isWhole]);

  /** For a guest who wants to go there at once. */
  const drawUpTo = useCallback(
    (name: string) => {
      const wanted = rowsUpTo(rows, name);
      if (wanted > drawn) flushSync(() => setDrawn(wanted));
    },
    [drawn, rows],
  );
  return { drawn, drawUpTo, isWhole };
}
