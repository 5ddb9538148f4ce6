import { startTransition, useCallback, useEffect, useState } from "react";
import { flushSync } from "react-dom";
import { whenIdle } from "vornix/foundation/timing";
import type { MenuRow } from "../../browse/listing/menu-rows";
import { rowsUpTo } from "./rows-up-to";

/** So much more appears at once, while the browser has time. */
const step = 4;

/**
 * How many rows of the menu are drawn: at first those that the guest sees, then bit by bit all
 * others, so that nobody waits for dishes at the end of a long menu.
 */
export function useGrowingMenu(rows: readonly MenuRow[], place: string) {
  const [drawn, setDrawn] = useState(() => rowsUpTo(rows, place));
  const isWhole = drawn >= rows.length;
  useEffect(() => {
    if (!isWhole) return whenIdle(() => startTransition(() => setDrawn(drawn + step)));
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
