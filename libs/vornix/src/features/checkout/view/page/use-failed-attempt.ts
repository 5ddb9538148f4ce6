import { useEffect, useRef } from "react";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { useLatest } from "vornix/ui/elements/use-latest";

/** Calls `act` each time the validation has failed. Use this only in components with `observer`. */
export function useFailedAttempt(act: () => void) {
  const { submitCount } = useCheckout().formState;
  const seen = useRef(submitCount);
  const latest = useLatest(act);
  useEffect(() => {
    if (submitCount > seen.current) latest.current();
    seen.current = submitCount;
  }, [latest, submitCount]);
}
