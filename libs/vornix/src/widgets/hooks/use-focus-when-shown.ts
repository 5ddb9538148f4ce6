import { type RefObject, useEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { moveFocusTo } from "vornix/ui/overlay/system-reach";

/**
 * For what takes the place of the control that the guest has just pressed: keyboard and screen
 * reader go on there, instead of at the top of the screen.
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
