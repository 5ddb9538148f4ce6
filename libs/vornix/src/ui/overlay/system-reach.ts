import type { RefObject } from "react";
import { useEffect } from "react";
import { AccessibilityInfo, BackHandler, type HostInstance, type View } from "react-native";

/** While `isActive`, the system's back action belongs to the overlays and not to the navigator. */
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

/** Tells when something scrolls beneath an overlay. On phones nothing does. */
export function useScrolling(_onScroll: () => void): void {}

/** What has the keyboard's focus. Phones keep none that an overlay would have to give back. */
export function focusedElement(): unknown {
  return undefined;
}

/** Lets a screen reader go on at a view. */
export function moveFocusTo(view: HostInstance): void {
  AccessibilityInfo.sendAccessibilityEvent(view, "focus");
}

/** A phone's screen reader follows by itself, once everything else is out of its reach. */
export function useFocusInside(
  _view: RefObject<View | null>,
  _isActive: boolean,
  _focusedBefore: readonly unknown[],
): void {}
