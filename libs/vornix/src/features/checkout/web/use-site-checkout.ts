import { useEffect, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";

/** Whether the checkout's store stands. Its own dialogs tell the guest what goes wrong. */
export function useSiteCheckout(): boolean {
  const root = useStore();
  const { isLoggedIn } = root.user;
  const [isReady, setIsReady] = useState(false);
  const startedFor = useRef<boolean>(undefined);

  useEffect(() => {
    // Who signs in on the page may have another order in the cart.
    const isNewGuest = startedFor.current !== undefined && startedFor.current !== isLoggedIn;
    startedFor.current = isLoggedIn;
    void handle(root.initComponent("Checkout", isNewGuest)).then(([failure]) => {
      if (!failure && root.checkout) setIsReady(true);
    });
  }, [root, isLoggedIn]);

  useEffect(() => {
    root.platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName: "Checkout" });
    return () => root.payment?.couponModel.resetModel();
  }, [root]);
  return isReady;
}
