import { type RefObject, useEffect, useRef, useState } from "react";

/** In pixels. A press that moves the mouse less than this is a click. */
const dragStart = 5;

/** Lets a mouse drag a row of a web page sideways, unless the row's content fits. */
export function useHorizontalScroll(
  fits: boolean,
): [scroller: RefObject<HTMLElement | null>, offset: number, isDragged: boolean] {
  const scroller = useRef<HTMLElement>(null);
  const [offset, setOffset] = useState(0);
  const [isDragged, setIsDragged] = useState(false);

  useEffect(() => {
    const row = scroller.current;
    if (!row?.addEventListener) return;
    const events = new AbortController();
    const listen = <Name extends keyof HTMLElementEventMap>(
      target: EventTarget,
      name: Name,
      act: (event: HTMLElementEventMap[Name]) => void,
    ) => target.addEventListener(name, act as EventListener, { signal: events.signal });

    let held: { from: number; scrolled: number } | undefined;
    listen(row, "scroll", () => setOffset(row.scrollLeft));
    listen(row, "pointerdown", ({ pointerType, clientX }) => {
      if (pointerType === "mouse" && !fits) held = { from: clientX, scrolled: row.scrollLeft };
    });
    listen(window, "pointermove", ({ clientX }) => {
      if (!held || Math.abs(clientX - held.from) < dragStart) return;
      setIsDragged(true);
      row.scrollLeft = held.scrolled + held.from - clientX;
    });
    listen(window, "pointerup", () => {
      held = undefined;
      setIsDragged(false);
    });
    return () => events.abort();
  }, [fits]);
  return [scroller, offset, isDragged];
}
