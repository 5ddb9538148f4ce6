import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";

/** Reports a page view to analytics, with the page's address and name. */
export function usePageReport(address: string, name: string) {
  const { common, user } = useStore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is reported once
  useEffect(() => {
    const { currentConceptCode = "", concept } = common.appAttributes ?? {};
    const pageName = `${currentConceptCode.toLowerCase()}|${address}`;
    user.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
    user.analyticsModel.dispatchPageViewEvent(`${concept?.conceptCode?.toLowerCase()}|${name}`);
  }, []);
}
