import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { useStore } from "vornix/core/use-store";

/**
 * Gives the operation that a form's fields call on every input. The first call while the form is
 * shown reports that the guest began to fill it in.
 */
export function useFormInteractionAnalytics(data: object): () => void {
  const { platformUtil } = useStore();
  const [hasStarted, setHasStarted] = useState(false);
  const report = useEffectEvent(() =>
    platformUtil.dispatchEvent("AnalyticsEvent", "FormStart", data, "ACTION"),
  );
  useEffect(() => {
    if (hasStarted) report();
  }, [hasStarted]);
  return useCallback(() => setHasStarted(true), []);
}
