import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** The delay before scrolling, in milliseconds. */
const scrollDelay = 1000;

/** On the site, scrolls the element with the returned ref into the middle of the window. */
export function useMiddleOfWindow(isWanted = true) {
  const element = useRef<View & Partial<Pick<Element, "scrollIntoView">>>(null);
  const isPhoneApp = useIsPhoneApp();
  useEffect(() => {
    if (!isWanted || isPhoneApp) return;
    const timer = setTimeout(
      () => element.current?.scrollIntoView?.({ behavior: "smooth", block: "center" }),
      scrollDelay,
    );
    return () => clearTimeout(timer);
  }, [isPhoneApp, isWanted]);
  return element;
}
