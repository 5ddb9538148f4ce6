import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { usePrivateDining } from "../use-private-dining";

/** Reports each step to analytics as a page. The caller must be an observer. */
export function useStepAnalytics() {
  const { common, platformUtil, user } = useStore();
  const { requestFormActiveTab: step } = usePrivateDining().privateDiningModel;
  const code = common.appAttributes?.concept?.conceptCode?.toLowerCase();
  useEffect(() => {
    const pageName = `private-dining make-a-request - ${step}`;
    const page = `${code} | ${pageName}`;
    user.analyticsModel.setPageAnalyticsDetails({ pageName: page, pageType: page });
    platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
    setTimeout(() => platformUtil.dispatchEvent("AnalyticsEvent", "PageView", {}));
  }, [code, platformUtil, step, user]);
}
