import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/**
 * The delay before scrolling, in milliseconds, so that the guest sees the top of the page first.
 */
const scrollDelay = 1000;

/**
 * Returns a ref. On the site, its element scrolls to the middle of the window after it has mounted.
 */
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
