import { useCallback, useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

type Timer = ReturnType<typeof setInterval>;

/** Scrolls slowly to the end, to show that the page is longer than the screen. */
export function useSlowScroll() {
  const isApp = useIsPhoneApp();
  const scrollRef = useRef<ScrollView>(null);
  const heights = useRef({ content: 0, window: 0 });
  const offset = useRef(0);
  /** Undefined before the scrolling has begun, null once it has ended. */
  const timer = useRef<Timer | null>(undefined);

  const stop = useCallback(() => {
    if (timer.current) clearInterval(timer.current);
    timer.current = null;
  }, []);
  useEffect(() => stop, [stop]);

  function begin() {
    const { content, window } = heights.current;
    if (timer.current !== undefined || !content || !window) return;
    let position = 0;
    timer.current = setInterval(() => {
      if (position >= heights.current.content - heights.current.window) return stop();
      position += isApp ? 10 : 3;
      scrollRef.current?.scrollTo({ y: position, animated: isApp });
    }, 20);
  }

  return {
    ref: scrollRef,
    onContentSizeChange(_width: number, height: number) {
      heights.current.content = height;
      begin();
    },
    onLayout({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) {
      heights.current.window = nativeEvent.layout.height;
      begin();
    },
    onScrollBeginDrag: stop,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      if (y < offset.current) stop();
      offset.current = y;
    },
  };
}
