import { type RefObject, useEffect } from "react";
import type { View } from "react-native";

/** Hears when the guest turns to something else on the page, or presses Escape, while a list is open. */
export function useLeaving(list: RefObject<View | null>, isOpen: boolean, onLeave: () => void) {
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
