import { useEffect } from "react";
import { useLatest } from "vornix/ui/elements/use-latest";

/** Calls `refresh` when the guest returns to the browser's tab. */
export function useTabFocus(refresh: () => void) {
  const latest = useLatest(refresh);
  useEffect(() => {
    const comeBack = () => document.visibilityState === "visible" && latest.current();
    document.addEventListener("visibilitychange", comeBack);
    return () => document.removeEventListener("visibilitychange", comeBack);
  }, [latest]);
}
