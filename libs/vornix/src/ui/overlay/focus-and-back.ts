import type { RefObject } from "react";
import { useEffect } from "react";
import { AccessibilityInfo, BackHandler, type HostInstance, type View } from "react-native";

/** Handles Android's back action instead of the navigator while `isActive`. */
export function useBackAction(isActive: boolean, onBack: () => void): void {
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      onBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive, onBack]);
}

/** Does nothing, because phones have no common event for all scrolling. */
export function useScrolling(_onScroll: () => void): void {}

/** Returns undefined, because the focus is restored only in browsers. */
export function focusedElement(): unknown {
  return undefined;
}

/** Moves the screen reader's focus to a view. */
export function moveFocusTo(view: HostInstance): void {
  AccessibilityInfo.sendAccessibilityEvent(view, "focus");
}

/** Does nothing: a phone's screen reader moves by itself once everything else is hidden from it. */
export function useFocusInside(
  _view: RefObject<View | null>,
  _isActive: boolean,
  _focusedBefore: readonly unknown[],
): void {}
