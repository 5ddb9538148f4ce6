import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "./use-is-focused-hook";

/**
 * Runs when the screen around the widget comes to the front, and when the app does while the screen
 * is there, or when `trigger` changes meanwhile. The component around it must be an observer.
 */
export function useRefreshWhenSeen(refresh: () => void, trigger?: unknown) {
  const { timeAtAppActive } = useStore().common;
  const isFocused = useIsFocusedHook();
  const latest = useLatest(refresh);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each return of the app counts, and each other trigger
  useEffect(() => {
    if (isFocused) latest.current();
  }, [isFocused, timeAtAppActive, trigger, latest]);
}
