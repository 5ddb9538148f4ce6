import { useCallback, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useLatest } from "vornix/ui/elements/use-latest";

/**
 * Returns a function to call when the guest fills in a form. Its first call reports the start of
 * the form to analytics.
 */
export function useFormInteractionAnalytics(data: object): () => void {
  const { platformUtil } = useStore();
  const [hasStarted, setHasStarted] = useState(false);
  const latestData = useLatest(data);
  useEffect(() => {
    if (!hasStarted) return;
    platformUtil.dispatchEvent("AnalyticsEvent", "FormStart", latestData.current, "ACTION");
  }, [hasStarted, latestData, platformUtil]);
  return useCallback(() => setHasStarted(true), []);
}
