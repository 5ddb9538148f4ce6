import { type RefObject, useEffect, useRef } from "react";
import type { FlatList } from "react-native";

/** The milliseconds between two tries to scroll to an item that isn't laid out yet. */
const pause = 50;
const maxTries = 40;

/** Scrolls a row to center an item. Returns the callback for the row's `onScrollToIndexFailed`. */
export function useCenteredItem(row: RefObject<FlatList | null>, index: number) {
  const retry = useRef<() => void>(undefined);
  useEffect(() => {
    if (index < 0) return;
    let tries = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const center = () => row.current?.scrollToIndex({ animated: true, index, viewPosition: 0.5 });
    retry.current = () => {
      tries += 1;
      clearTimeout(timer);
      if (tries <= maxTries) timer = setTimeout(center, pause);
    };
    center();
    return () => {
      clearTimeout(timer);
      retry.current = undefined;
    };
  }, [row, index]);
  return () => retry.current?.();
}
