import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";

/**
 * Scrolls slowly towards the end, so that the guest sees that there is more. It stops for good when
 * they scroll themselves.
 */
export function useSlowScroll() {
  const scrollRef = useRef<ScrollView>(null);
  const heights = useRef({ content: 0, window: 0 });
  const isStopped = useRef(false);
  const offset = useRef(0);

  useEffect(() => {
    let position = 0;
    const timer = setInterval(() => {
      const { content, window } = heights.current;
      if (!content || !window) return;
      if (isStopped.current || position >= content - window) {
        clearInterval(timer);
        return;
      }
      position += 10;
      scrollRef.current?.scrollTo({ y: position, animated: true });
    }, 20);
    return () => clearInterval(timer);
  }, []);

  return {
    ref: scrollRef,
    onContentSizeChange: (_width: number, height: number) => {
      heights.current.content = height;
    },
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) => {
      heights.current.window = nativeEvent.layout.height;
    },
    onScrollBeginDrag: () => {
      isStopped.current = true;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      if (y < offset.current) isStopped.current = true;
      offset.current = y;
    },
  };
}
