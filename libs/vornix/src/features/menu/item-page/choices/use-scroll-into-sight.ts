import { useRef } from "react";
import type { View } from "react-native";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** A view which, on the web site, is a DOM element that can scroll itself into view. */
export type Place = View & Partial<Pick<Element, "scrollIntoView">>;

/** The milliseconds to wait for animations around the element. */
const settlingTime = 300;

/**
 * Returns a ref and a callback that scrolls the ref's element into view. In the app, the callback
 * does nothing.
 */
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
