import { type RefObject, useCallback, useEffect } from "react";
import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import type { LongListRef } from "vornix/widgets/scrollers/long-list";

/** Tells the host how far a list is scrolled. With other rows it begins at its top again. */
export function useScrollReport(
  scrollY: Animated.Value,
  rows: readonly unknown[],
  list: RefObject<LongListRef | null>,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows are what it waits for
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
