import { type RefObject, useEffect, useRef } from "react";
import type { FlatList } from "react-native";

/** An item may not be laid out yet; after some seconds the guest has moved on. */
const pause = 50;
const mostTries = 40;

/** Keeps one item of a row in its middle. Gives what the row does when it can't scroll there yet. */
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
      if (tries <= mostTries) timer = setTimeout(center, pause);
    };
    center();
    return () => {
      clearTimeout(timer);
      retry.current = undefined;
    };
  }, [row, index]);
  return () => retry.current?.();
}
