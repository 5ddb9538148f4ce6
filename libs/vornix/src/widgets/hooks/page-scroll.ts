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

/** Keeps the web page from scrolling behind a picker. */
export function usePreventPageScroll({ removeScroll }: { removeScroll: boolean }): void {
  usePageStyle(removeScroll, "overflow", "hidden");
}

/** Keeps a web page from bouncing when it is scrolled past its ends; the phone app has no page. */
export function usePreventiOSSafariBounce(isPhoneApp: boolean): void {
  usePageStyle(!isPhoneApp, "overscrollBehavior", "none");
}
