import { type RefObject, useEffect } from "react";
import type { View } from "react-native";

/**
 * Calls `onLeave` when the guest presses or focuses something outside an open list, or presses
 * Escape.
 */
export function useDismiss(list: RefObject<View | null>, isOpen: boolean, onLeave: () => void) {
  useEffect(() => {
    if (!isOpen) return;
    const end = new AbortController();
    const leave = (event: Event) => {
      const element = list.current as unknown as Element | null;
      const isInside = element?.contains(event.target as Node);
      if (event instanceof KeyboardEvent ? event.key === "Escape" : !isInside) onLeave();
    };
    for (const type of ["pointerdown", "focusin", "keydown"]) {
      document.addEventListener(type, leave, { signal: end.signal });
    }
    return () => end.abort();
  }, [list, isOpen, onLeave]);
}
