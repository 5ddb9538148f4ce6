import { use, useEffect, useRef } from "react";
import { useLatest } from "vornix/ui/elements/use-latest";
import { OverlayContext } from "vornix/ui/overlay/overlay-context";

/**
 * Acts once, when a burst of presses has ended for so long. What the guest agrees to is named by
 * `subject`: when that changes meanwhile, or the sheet closes, nothing happens.
 */
export function useTrailingPress(action: () => void, wait: number, subject: unknown) {
  const latest = useLatest(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isClosing = use(OverlayContext)?.isClosing;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change ends what was pressed before it
  useEffect(() => () => clearTimeout(timer.current), [subject, isClosing]);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), wait);
  };
}
