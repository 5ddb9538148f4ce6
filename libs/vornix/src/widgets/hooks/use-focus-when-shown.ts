import { type RefObject, useEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { moveFocusTo } from "vornix/ui/overlay/focus-and-back";

/**
 * Returns the ref of an element that gets the focus once `isWanted` is true. Use it if the pressed
 * control disappears, because the focus would otherwise be lost.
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
