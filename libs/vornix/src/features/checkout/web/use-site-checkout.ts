import { useEffect, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { useRouter } from "vornix/widgets/hooks/use-router";

/**
 * Whether the page can show itself: the checkout's store stands, and for a page that opens with the
 * payment, the times do as well, without which the details before it count as incomplete. The
 * store's own dialogs tell the guest what goes wrong.
 */
export function useSiteCheckout(): boolean {
  const root = useStore();
  const { isLoggedIn } = root.user;
  const { query } = useRouter();
  const [opensPayment] = useState(query.step === "payment");
  const [isReady, setIsReady] = useState(false);
  const startedFor = useRef<boolean>(undefined);

  useEffect(() => {
    // Who signs in on the page may have another order in the cart.
    const isNewGuest = startedFor.current !== undefined && startedFor.current !== isLoggedIn;
    startedFor.current = isLoggedIn;
    void handle(root.initComponent("Checkout", isNewGuest)).then(async ([failure]) => {
      if (failure || !root.checkout) return;
      if (opensPayment) await handle(root.checkout.newestTimes);
      setIsReady(true);
    });
  }, [root, isLoggedIn, opensPayment]);

  useEffect(() => {
    root.platformUtil.dispatchEvent("AnalyticsEvent", "PageView", { pageName: "Checkout" });
    return () => root.orderPayment?.couponModel.resetModel();
  }, [root]);
  return isReady;
}
