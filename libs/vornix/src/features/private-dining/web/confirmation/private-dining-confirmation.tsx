import { observer } from "mobx-react-lite";
import { lazy, Suspense, useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { usePrivateDining } from "../use-private-dining";

const ConfirmationMobile = lazy(async () => ({
  default: (await import("./confirmation-mobile")).ConfirmationMobile,
}));
const ConfirmationDesktop = lazy(async () => ({
  default: (await import("./confirmation-desktop")).ConfirmationDesktop,
}));

/** Tells that the request has arrived. Without one, it leads to the first page about private dining. */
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
  const isMobile = useIsMobile();
  useArrivalEvents();
  return (
    <Suspense fallback={<LoadingSpinner />}>
      {isMobile ? <ConfirmationMobile /> : <ConfirmationDesktop />}
    </Suspense>
  );
}

/** Analytics hears of the arrival once the page is drawn. */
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
