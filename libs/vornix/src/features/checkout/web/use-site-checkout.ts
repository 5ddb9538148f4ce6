import { useEffect, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { useRouter } from "vornix/widgets/hooks/use-router";

/**
 * Returns true once the checkout page can render. If the page opens with the payment step, this
 * waits for the times, too: without them, the order's details count as incomplete.
 */
export function useSiteCheckout(): boolean {
  const root = useStore();
  const { isLoggedIn } = root.user;
  const { query } = useRouter();
  const [opensPayment] = useState(query.step === "payment");
  const [isReady, setIsReady] = useState(false);
  const startedFor = useRef<boolean>(undefined);

  useEffect(() => {
    // After signing in on the page, the guest may have another order in the cart.
    const isNewGuest = startedFor.current !== undefined && startedFor.current !== isLoggedIn;
    startedFor.current = isLoggedIn;
    void handle(root.initComponent("Checkout", isNewGuest)).then(async ([failure]) => {
      if (failure || !root.checkout) return;
      if (opensPayment) await ignoreFailure(root.checkout.newestTimes);
      setIsReady(true);
    });
  }, [root, isLoggedIn, opensPayment]);

  useEffect(() => {
    root.platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName: "Checkout" });
    return () => root.orderPayment?.couponModel.resetModel();
  }, [root]);
  return isReady;
}
