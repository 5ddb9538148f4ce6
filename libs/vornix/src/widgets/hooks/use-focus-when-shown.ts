import { type RefObject, useEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { moveFocusTo } from "vornix/ui/overlay/system-reach";

/**
 * Moves the focus of keyboard and screen reader to an element that replaces the control that the
 * guest has just pressed. Otherwise the focus would return to the top of the screen.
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
