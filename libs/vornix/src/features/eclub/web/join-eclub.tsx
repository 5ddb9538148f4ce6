import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { JoinEclubDesktop, JoinEclubMobile } from "./join-eclub-layouts";

/** The page for joining the eClub, the brand's newsletter. */
export const JoinEClub = observer(function JoinEClub() {
  const isNarrow = useIsNarrow();
  const { common, platformUtil } = useStore();
  const code = common.appAttributes?.concept?.conceptCode?.toLowerCase();
  useEffect(() => {
    const pageName = `${code}|customer-service|joineclub-step1`;
    platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
  }, [code, platformUtil]);
  return isNarrow ? <JoinEclubMobile /> : <JoinEclubDesktop />;
});
