import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { usePrivateDining } from "../use-private-dining";

const ConfirmationMobile = lazyComponent(
  async () => (await import("./confirmation-mobile")).ConfirmationMobile,
  { Skeleton: LoadingSpinner },
);
const ConfirmationDesktop = lazyComponent(
  async () => (await import("./confirmation-desktop")).ConfirmationDesktop,
  { Skeleton: LoadingSpinner },
);

/**
 * The confirmation page. Unless a request was just sent, it redirects to the home page for private
 * dining.
 */
export const PrivateDiningConfirmation = observer(function Confirmation() {
  const store = usePrivateDining();
  const { replace } = useRouter();
  const isSent = store.privateDiningModel.showConfirmationPage;
  useEffect(() => {
    if (!isSent) replace(store.homePath);
  }, [isSent, replace, store]);
  return isSent ? <Thanks /> : <LoadingSpinner />;
});

function Thanks() {
  const isNarrow = useIsNarrow();
  useArrivalEvents();
  return isNarrow ? <ConfirmationMobile /> : <ConfirmationDesktop />;
}

/** Reports the confirmation to analytics after the first render. */
function useArrivalEvents() {
  const { platformUtil } = useStore();
  const store = usePrivateDining();
  useEffect(() => {
    const timer = setTimeout(() => {
      const pageName = "private-dining confirmation";
      platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName });
      store.dispatchPrivateDiningRequestSuccess();
    });
    return () => clearTimeout(timer);
  }, [platformUtil, store]);
}
