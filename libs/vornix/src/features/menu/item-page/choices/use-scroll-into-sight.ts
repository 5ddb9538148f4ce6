import { useRef } from "react";
import type { View } from "react-native";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";

/** What the web site can scroll to by itself. */
export type Place = View & Partial<Pick<Element, "scrollIntoView">>;

/** For what still moves around the element. */
const settlingTime = 300;

/** On the web site, brings an element into sight after something in it has folded or unfolded. */
export function useScrollIntoSight() {
  const element = useRef<Place>(null);
  const isPhoneApp = useIsPlatformMobile();
  function scrollIntoSight() {
    if (isPhoneApp) return;
    const scroll = () =>
      element.current?.scrollIntoView?.({ behavior: "smooth", block: "nearest" });
    setTimeout(scroll, settlingTime);
  }
  return [element, scrollIntoSight] as const;
}

/** The site's header and the bar below a dish lie over the page: `<Box _web={useClearance()}>`. */
export function useClearance() {
  return { style: { scrollMarginBottom: "90px", scrollMarginTop: useHeaderHeight() } };
}
