import { useRef } from "react";
import type { View } from "react-native";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** What the web site can scroll to by itself. */
export type Place = View & Partial<Pick<Element, "scrollIntoView">>;

/** For what still moves around the element. */
const settlingTime = 300;

/** On the web site, brings an element into sight after something in it has folded or unfolded. */
export function useScrollIntoSight() {
  const element = useRef<Place>(null);
  const isPhoneApp = useIsPhoneApp();
  function scrollIntoSight() {
    if (isPhoneApp) return;
    const scroll = () =>
      element.current?.scrollIntoView?.({ behavior: "smooth", block: "nearest" });
    setTimeout(scroll, settlingTime);
  }
  return [element, scrollIntoSight] as const;
}
