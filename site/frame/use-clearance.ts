import { useEffect, useRef } from "react";

/** Keeps what the browser scrolls to, such as the field that gets the keyboard, from below the header. */
export function useClearance() {
  const header = useRef<HTMLElement>(null);
  useEffect(() => {
    const { current } = header;
    if (!current) return;
    const observer = new ResizeObserver(() => {
      document.documentElement.style.scrollPaddingTop = `${current.offsetHeight}px`;
    });
    observer.observe(current);
    return () => observer.disconnect();
  }, []);
  return header;
}
