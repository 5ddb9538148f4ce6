import { useEffect } from "react";

/** How many widgets set each style now, and the page's own value, which returns after the last one. */
const uses = {
  overflow: { count: 0, own: "" },
  overscrollBehavior: { count: 0, own: "" },
};

function usePageStyle(isSet: boolean, name: keyof typeof uses, value: string) {
  useEffect(() => {
    if (!isSet || typeof document === "undefined") return;
    const { style } = document.body;
    const use = uses[name];
    if (!use.count) use.own = style[name];
    use.count += 1;
    style[name] = value;
    return () => {
      use.count -= 1;
      if (!use.count) style[name] = use.own;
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
