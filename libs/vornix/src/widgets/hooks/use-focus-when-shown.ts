import { type RefObject, useEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { moveFocusTo } from "vornix/ui/overlay/focus-and-back";

/**
 * Returns the ref of an element that gets the focus once `isWanted` is true. For an element that
 * replaces the control that the guest has just pressed: keyboard and screen reader would otherwise
 * return to the top of the screen.
 */
export function useFocusWhenShown<Shown extends HostInstance>(
  isWanted: boolean,
): RefObject<Shown | null> {
  const shown = useRef<Shown>(null);
  useEffect(() => {
    if (isWanted && shown.current) moveFocusTo(shown.current);
  }, [isWanted]);
  return shown;
}
