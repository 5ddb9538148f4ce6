import { useStore } from "vornix/core/use-store";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";

/** Tells analytics what the guest does with the bread's banner on this page. */
export function useBreadReport(pageName: string) {
  const { common, platformUtil } = useStore();
  const isApp = useIsPlatformMobile();
  return (event: string, what: string) => {
    const brand = isApp ? `${common.appAttributes?.concept?.conceptCode} | ` : "";
    platformUtil.dispatchEvent("AnalyticsEvent", event, { name: `${brand}${pageName} | ${what}` });
  };
}
