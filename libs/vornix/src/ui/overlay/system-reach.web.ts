import type { RefObject } from "react";
import { useEffect, useEffectEvent } from "react";
import type { HostInstance, View } from "react-native";

/** The browser's side of `system-reach.ts`: Escape is the back action, and the focus has to move. */
export function useBackAction(isActive: boolean, onBack: () => void): void {
  useEffect(() => {
    if (!isActive) return;
    const handleKey = (event: KeyboardEvent) => {
      if (event.key === "Escape" && !event.isComposing && !event.defaultPrevented) onBack();
    };
    // Fields keep their keys to themselves, so it has to hear them first.
    document.addEventListener("keydown", handleKey, true);
    return () => document.removeEventListener("keydown", handleKey, true);
  }, [isActive, onBack]);
}

/** A page keeps still beneath an overlay, but it may itself lead its guest to another place. */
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

/** Lets the keyboard and a screen reader go on at an element, also where it is only to be read. */
export function moveFocusTo(view: HostInstance): void {
  const element = view as unknown as HTMLElement;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus();
}

/**
 * What has the focus and can be used. An element that gets out of reach keeps the focus until the
 * next frame, and on a slow phone much can open and close before that.
 */
function focusInUse(): Element | null {
  const { activeElement, body } = document;
  return activeElement === body || activeElement?.closest("[inert]") ? null : activeElement;
}

/** Elements that are gone or out of reach don't take the focus. */
function focusFirst(elements: readonly unknown[]) {
  for (const element of elements) {
    if (!(element instanceof HTMLElement) || element === document.body) continue;
    element.focus({ preventScroll: true });
    if (focusInUse() === element) return;
  }
}

/**
 * Moves the focus into a view that comes into use, unless something in it has the focus already, and
 * gives it back afterwards. In between it can't leave, because everything else is inert.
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
      // The ring shows where typing goes; a panel as a whole takes none.
      if (panel) panel.style.outline = "none";
      panel?.focus({ preventScroll: true });
    }
    return () => {
      const focused = focusInUse();
      if (!focused || element.contains(focused)) focusFirst(focusedBefore);
    };
  }, [view, isActive, focusedBefore]);
}
