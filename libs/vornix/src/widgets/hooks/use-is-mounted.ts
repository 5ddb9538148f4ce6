import { type RefObject, useEffect, useRef } from "react";

/** Whether a widget is still on the screen, for work that ends after the guest may have left it. */
export function useIsMounted(): RefObject<boolean> {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
