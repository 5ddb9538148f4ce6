import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "./use-is-focused-hook";

/**
 * Calls `refresh` when the widget's screen comes to the front. While the screen stays in front,
 * `refresh` also runs when the app becomes active or `trigger` changes. Call this from an observer.
 */
export function useRefreshWhenSeen(refresh: () => void, trigger?: unknown) {
  const { timeAtAppActive } = useStore().common;
  const isFocused = useIsFocusedHook();
  const latest = useLatest(refresh);
  // biome-ignore lint/correctness/useExhaustiveDependencies: also runs when the app becomes active or the trigger changes
  useEffect(() => {
    if (isFocused) latest.current();
  }, [isFocused, timeAtAppActive, trigger, latest]);
}
