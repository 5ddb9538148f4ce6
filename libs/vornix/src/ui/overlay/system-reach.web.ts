import type { RefObject } from "react";
import { useEffect } from "react";
import type { View } from "react-native";

/** The browser's side of `system-reach.ts`: Escape is the back action, and the focus has to move. */
export function useBackAction(isActive: boolean, onBack: () => void): void {
  useEffect(() => {
    if (!isActive) return;
    const handleKey = (event: KeyboardEvent) => {
      if (event.key === "Escape" && !event.isComposing && !event.defaultPrevented) onBack();
    };
    document.addEventListener("keydown", handleKey);
    return () => document.removeEventListener("keydown", handleKey);
  }, [isActive, onBack]);
}

export function focusedElement(): unknown {
  return document.activeElement;
}

/**
 * Moves the focus into a view that opens, unless a field in it took the focus already, and gives
 * it back afterwards. In between it can't leave, because everything else is inert.
 */
export function useFocusInside(
  view: RefObject<View | null>,
  isActive: boolean,
  focusedBefore: unknown,
): void {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isActive || !element) return;
    if (!element.contains(document.activeElement)) {
      const panel = element.querySelector<HTMLElement>('[role="dialog"]');
      // The ring shows where typing goes; a panel as a whole takes none.
      if (panel) panel.style.outline = "none";
      panel?.focus({ preventScroll: true });
    }
    return () => {
      const isFree = document.activeElement === document.body;
      if (!isFree && !element.contains(document.activeElement)) return;
      if (focusedBefore instanceof HTMLElement) focusedBefore.focus({ preventScroll: true });
    };
  }, [view, isActive, focusedBefore]);
}
