import type { RefObject } from "react";
import { useEffect, useEffectEvent } from "react";
import type { HostInstance, View } from "react-native";

/** Handles Escape as the back action while `isActive`. */
export function useBackAction(isActive: boolean, onBack: () => void): void {
  useEffect(() => {
    if (!isActive) return;
    const handleKey = (event: KeyboardEvent) => {
      if (event.key === "Escape" && !event.isComposing && !event.defaultPrevented) onBack();
    };
    // Listens in the capture phase, because fields stop the propagation of their keys.
    document.addEventListener("keydown", handleKey, true);
    return () => document.removeEventListener("keydown", handleKey, true);
  }, [isActive, onBack]);
}

/** Calls `onScroll` whenever anything in the page scrolls. */
export function useScrolling(onScroll: () => void): void {
  const follow = useEffectEvent(onScroll);
  useEffect(() => {
    const listener = () => follow();
    document.addEventListener("scroll", listener, { capture: true, passive: true });
    return () => document.removeEventListener("scroll", listener, true);
  }, []);
}

export function focusedElement(): unknown {
  return document.activeElement;
}

/** Focuses an element, also one that isn't focusable by default. */
export function moveFocusTo(view: HostInstance): void {
  const element = view as unknown as HTMLElement;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus();
}

/**
 * Returns the focused element if it is usable. An element that becomes inert keeps the focus until
 * the next frame, and overlays may open and close before that.
 */
function usableFocus(): Element | null {
  const { activeElement, body } = document;
  return activeElement === body || activeElement?.closest("[inert]") ? null : activeElement;
}

/** Focuses the first element that can take the focus. */
function focusFirst(elements: readonly unknown[]) {
  for (const element of elements) {
    if (!(element instanceof HTMLElement) || element === document.body) continue;
    element.focus({ preventScroll: true });
    if (usableFocus() === element) return;
  }
}

/**
 * Moves the focus to the view's dialog when the view becomes active, unless the focus is inside
 * already. When the view becomes inactive, its focus returns to an element of `focusedBefore`.
 */
export function useFocusInside(
  view: RefObject<View | null>,
  isActive: boolean,
  focusedBefore: readonly unknown[],
): void {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isActive || !element) return;
    if (!element.contains(document.activeElement)) {
      const panel = element.querySelector<HTMLElement>('[role="dialog"]');
      // Hides the focus ring, which a whole panel doesn't need.
      if (panel) panel.style.outline = "none";
      panel?.focus({ preventScroll: true });
    }
    return () => {
      const focused = usableFocus();
      if (!focused || element.contains(focused)) focusFirst(focusedBefore);
    };
  }, [view, isActive, focusedBefore]);
}
