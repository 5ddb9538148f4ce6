import { useEffect, useRef } from "react";

/**
 * Keeps elements that the browser scrolls to, such as a focused field, clear of the sticky header.
 */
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
