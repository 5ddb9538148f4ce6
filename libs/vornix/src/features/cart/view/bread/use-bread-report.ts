import { useStore } from "vornix/core/use-store";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** Returns a function that reports presses on the bread's banner to analytics. */
export function useBreadReport(pageName: string) {
  const { common, platformUtil } = useStore();
  const isApp = useIsPhoneApp();
  return (event: string, what: string) => {
    const brand = isApp ? `${common.appAttributes?.concept?.conceptCode} | ` : "";
    platformUtil.dispatchEvent("AnalyticsEvent", event, { name: `${brand}${pageName} | ${what}` });
  };
}
