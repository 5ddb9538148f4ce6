import { type RefObject, useEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { moveFocusTo } from "vornix/ui/overlay/focus-and-back";

/**
 * Returns the ref of an element that gets the focus once `isWanted` is true. Without this, the
 * focus is lost when the focused control disappears.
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
