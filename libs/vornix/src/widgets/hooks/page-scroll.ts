import { useEffect } from "react";

function usePageStyle(isSet: boolean, name: "overflow" | "overscrollBehavior", value: string) {
  useEffect(() => {
    if (!isSet || typeof document === "undefined") return;
    const { style } = document.body;
    const before = style[name];
    style[name] = value;
    return () => {
      style[name] = before;
    };
  }, [isSet, name, value]);
}

/** Stops the web page from scrolling while `removeScroll` is true. */
export function usePreventPageScroll({ removeScroll }: { removeScroll: boolean }): void {
  usePageStyle(removeScroll, "overflow", "hidden");
}

/** Stops a web page from bouncing when it is scrolled past its ends. */
export function usePreventiOSSafariBounce(isPhoneApp: boolean): void {
  usePageStyle(!isPhoneApp, "overscrollBehavior", "none");
}
