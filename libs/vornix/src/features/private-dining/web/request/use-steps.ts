import { useEffect, useRef } from "react";
import { useStore } from "vornix/core/use-store";
import { usePrivateDining } from "../use-private-dining";

/** Each step begins at the top of the page, and analytics hears of it. For observers. */
export function useSteps() {
  const { common, platformUtil, user } = useStore();
  const { requestFormActiveTab: step } = usePrivateDining().privateDiningModel;
  const code = common.appAttributes?.concept?.conceptCode?.toLowerCase();
  const shownStep = useRef(step);

  useEffect(() => {
    if (shownStep.current === step) return;
    shownStep.current = step;
    scrollTo({ behavior: "smooth", top: 0 });
  }, [step]);

  useEffect(() => {
    const pageName = `private-dining make-a-request - ${step}`;
    const page = `${code} | ${pageName}`;
    user.analyticsModel.setPageAnalyticsDetails({ pageName: page, pageType: page });
    platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
    setTimeout(() => platformUtil.dispatchEvent("AnalyticsEvent", "PageView", {}));
  }, [code, platformUtil, step, user]);
}
