import { type RefObject, useLayoutEffect, useState } from "react";

/** Returns the rendered width of a text on a web page, in pixels. */
export function useTextBasedWidth(text: RefObject<unknown>): number {
  const [width, setWidth] = useState(0);
  useLayoutEffect(() => {
    const element = text.current as HTMLElement | null;
    if (!element?.getBoundingClientRect || typeof ResizeObserver === "undefined") return;
    const measure = () => setWidth(element.getBoundingClientRect().width);
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    measure();
    return () => observer.disconnect();
  }, [text]);
  return width;
}
