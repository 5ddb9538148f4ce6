import { useStore } from "vornix/core/use-store";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** Tells analytics what the guest does with the bread's banner on this page. */
export function useBreadReport(pageName: string) {
  const { common, platformUtil } = useStore();
  const isApp = useIsPhoneApp();
  return (event: string, what: string) => {
    const brand = isApp ? `${common.appAttributes?.concept?.conceptCode} | ` : "";
    platformUtil.dispatchEvent("AnalyticsEvent", event, { name: `${brand}${pageName} | ${what}` });
  };
}
