import { type RefObject, useRef } from "react";
import type { ScrollView, View } from "react-native";
import { extractNumberFromPixels } from "vornix/foundation/conversions";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";

/** Scrolls the page as if it were a scroll view that begins at some element below the header. */
export function usePageScroll(
  start: RefObject<View | null>,
): RefObject<Pick<ScrollView, "scrollTo">> {
  const header = useLatest(extractNumberFromPixels(useHeaderHeight()));
  return useRef({
    scrollTo(to: unknown) {
      const { y = 0 } = to as { y?: number };
      const element = start.current as unknown as HTMLElement | null;
      if (!element) return;
      const top = element.getBoundingClientRect().top + scrollY + y - header.current;
      scrollTo({ behavior: "smooth", top });
    },
  });
}
