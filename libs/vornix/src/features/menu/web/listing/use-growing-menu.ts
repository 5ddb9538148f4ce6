import { startTransition, useCallback, useEffect, useState } from "react";
import { flushSync } from "react-dom";
import { whenIdle } from "vornix/foundation/timing";
import type { MenuRow } from "../../browse/listing/menu-rows";
import { rowsUpTo } from "./rows-up-to";

/** The number of rows that are added each time the browser is idle. */
const step = 4;

/** Renders the menu in steps while the browser is idle, so that its beginning appears sooner. */
export function useGrowingMenu(rows: readonly MenuRow[], place: string) {
  const [drawn, setDrawn] = useState(() => rowsUpTo(rows, place));
  const isWhole = drawn >= rows.length;
  useEffect(() => {
    if (!isWhole) return whenIdle(() => startTransition(() => setDrawn(drawn + step)));
  }, [drawn, isWhole]);

  /** Renders the menu up to a category at once, so that the page can scroll there. */
  const renderUpTo = useCallback(
    (name: string) => {
      const wanted = rowsUpTo(rows, name);
      if (wanted > drawn) flushSync(() => setDrawn(wanted));
    },
    [drawn, rows],
  );
  return { drawn, renderUpTo, isWhole };
}
