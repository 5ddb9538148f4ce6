import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** The guest looks at the page first. */
const glance = 1000;

/** Brings an element of the site's page, once drawn, to the middle of the window. */
export function useMiddleOfWindow(isWanted = true) {
  const element = useRef<View & Partial<Pick<Element, "scrollIntoView">>>(null);
  const isPhoneApp = useIsPhoneApp();
  useEffect(() => {
    if (!isWanted || isPhoneApp) return;
    const timer = setTimeout(
      () => element.current?.scrollIntoView?.({ behavior: "smooth", block: "center" }),
      glance,
    );
    return () => clearTimeout(timer);
  }, [isPhoneApp, isWanted]);
  return element;
}
