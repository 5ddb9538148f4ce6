import { type RefObject, useCallback, useEffect } from "react";
import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";

/**
 * Returns a list's `onScroll`, which writes the position to `scrollY`. When the rows change, the
 * list scrolls back to its top.
 */
export function useScrollReport(
  scrollY: Animated.Value,
  rows: readonly unknown[],
  list: RefObject<LongListRef | null>,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the rows change
  useEffect(() => {
    void list.current?.scrollToOffset({ animated: false, offset: 0 });
    scrollY.setValue(0);
  }, [rows, list, scrollY]);
  return useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrollY.setValue(nativeEvent.contentOffset.y),
    [scrollY],
  );
}
