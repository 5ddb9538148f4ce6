import { use, useEffect, useRef } from "react";
import { useLatest } from "vornix/ui/elements/use-latest";
import { OverlayContext } from "vornix/ui/overlay/overlay-context";

/**
 * Calls `action` once no press has followed for `wait` milliseconds. Closing the sheet cancels the
 * call.
 */
export function useTrailingPress(action: () => void, wait: number) {
  const latest = useLatest(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isClosing = use(OverlayContext)?.isClosing;
  useEffect(() => {
    if (isClosing) clearTimeout(timer.current);
    return () => clearTimeout(timer.current);
  }, [isClosing]);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), wait);
  };
}
