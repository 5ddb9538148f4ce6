import { type RefObject, useEffect, useRef } from "react";

/** Returns a ref that is true while the widget is mounted. Check it after asynchronous work. */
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
