import { type RefObject, useEffect, useRef } from "react";

/** Whether a widget is still on the screen, for work that ends after the guest may have left it. */
export function useIsMounted(): RefObject<boolean> {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return isShown;
}
