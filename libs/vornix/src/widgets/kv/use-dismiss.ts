import { type RefObject, useEffect } from "react";
import type { View } from "react-native";
import { useLatest } from "vornix/ui/elements/use-latest";

/**
 * While `isOpen` is true, calls `onLeave` when the guest presses or focuses something outside
 * `box`, or presses Escape.
 */
export function useDismiss(box: RefObject<View | null>, isOpen: boolean, onLeave: () => void) {
  const latest = useLatest(onLeave);
  useEffect(() => {
    if (!isOpen) return;
    const look = ({ target }: Event) => {
      const element = box.current as unknown as HTMLElement | null;
      if (!element?.contains(target as Node)) latest.current();
    };
    const press = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      // Keeps Escape from closing the window around the list as well.
      event.stopImmediatePropagation();
      latest.current();
    };
    document.addEventListener("pointerdown", look);
    document.addEventListener("focusin", look);
    window.addEventListener("keydown", press, true);
    return () => {
      document.removeEventListener("pointerdown", look);
      document.removeEventListener("focusin", look);
      window.removeEventListener("keydown", press, true);
    };
  }, [box, isOpen, latest]);
}
