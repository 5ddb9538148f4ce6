import { useCallback, useEffect, useRef, useState } from "react";
import { startFingerprint } from "vornix/core/common/start-fingerprint";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import type { Checkout } from "../../checkout";
import { useOwnOrder } from "./use-own-order";

type CheckoutState = "starting" | "ready" | "failed";

/** Clears choices that must not apply to the next payment. */
function forgetChoices({ checkout, orderPayment: payment }: Root) {
  payment?.deSelectGiftCards();
  payment?.couponModel.resetModel();
  const { contactInfoModel, orderInstructionModel } = (checkout as Checkout | null) ?? {};
  if (contactInfoModel && orderInstructionModel?.isToGoDeliveryOrder) {
    contactInfoModel.showPhoneErrorForExternalDelivery = false;
  }
}

/** True if the order has been placed, so that there is none to check out. */
function isOrderPlaced({ checkout, orderPayment: payment }: Root) {
  const { cartOrder, orderGate } = (checkout as Checkout | null) ?? {};
  return !payment?.flow && Boolean(orderGate?.resultOf(cartOrder?.orderId));
}

function openOrder({ checkout }: Root) {
  const { cartOrder, orderGate } = (checkout as Checkout | null) ?? {};
  return orderGate?.resultOf(cartOrder?.orderId) ? null : cartOrder;
}

/**
 * Starts the checkout when its page opens, and again when the page is outdated, for example after
 * the guest has signed in.
 */
export function useCheckoutStart() {
  const root = useStore();
  const { isLoggedIn } = root.user;
  const isFocused = useIsFocusedHook();
  const latest = useLatest({ isFocused });
  const [state, setState] = useState<CheckoutState>("starting");
  const [starts] = useState(() => new LatestRequest());
  /** The guest's login state at the last start. Undefined if the checkout still has to start. */
  const started = useRef<{ isLoggedIn: boolean }>(undefined);
  const own = useOwnOrder({
    // After signing in or out, the guest may have another order, which the page is about to load.
    order: () => (started.current?.isLoggedIn === root.user.isLoggedIn ? openOrder(root) : null),
    reload: (): Promise<void> => start(true),
  });

  const start = useCallback(
    async (isReload = false) => {
      const isNewest = starts.start();
      if (started.current && !isReload) forgetChoices(root);
      if (started.current?.isLoggedIn !== root.user.isLoggedIn) own.forget();
      // Signing in has loaded the profile.
      const hasSignedIn = started.current?.isLoggedIn === false;
      started.current = { isLoggedIn: root.user.isLoggedIn };
      // If another screen has used the payment store, the page is outdated.
      const isOpen = root.orderPayment?.flow === PaymentFlow.CHECKOUT;
      setState((before) => (isOpen && before === "ready" ? before : "starting"));
      const { user } = root;
      const [[unknownSession]] = await Promise.all([
        handle(user.refreshSessionDetails()),
        user.isLoggedIn && !hasSignedIn && !isReload && handle(user.fetchAndUpdateUserProfile()),
      ]);
      if (!isNewest()) return;
      // Another screen covers the page. Start when the guest comes back.
      if (!latest.current.isFocused) {
        started.current = undefined;
        return;
      }
      if (unknownSession) {
        setState((before) => (before === "ready" ? before : "failed"));
        return;
      }
      own.note();
      const [failure] = await handle(root.initComponent("Checkout", true));
      if (!isNewest()) return;
      if (!failure) startFingerprint(root, "isFraudProtectToGoEnabled");
      setState(failure || !root.checkout ? "failed" : "ready");
    },
    [root, starts, latest, own],
  );

  useEffect(() => {
    if (!isFocused) return;
    if (started.current && isOrderPlaced(root)) {
      // A table's check may still be open beneath the order's screens.
      const hasCheck = root.mobilePay?.payment.isMobilePayFlowActive;
      root.platformUtil.navigateToRoute(hasCheck ? "/MobilePay" : "/home");
      return;
    }
    const isForeign = root.orderPayment?.flow !== PaymentFlow.CHECKOUT;
    if (!started.current || isForeign || started.current.isLoggedIn !== isLoggedIn) void start();
  }, [isFocused, isLoggedIn, root, start]);

  useEffect(
    () => () => {
      starts.start();
      forgetChoices(root);
      const { orderPayment: payment } = root;
      // The next page may already be using the payment store.
      if (payment?.flow === PaymentFlow.CHECKOUT) inBackground(payment.init());
    },
    [root, starts],
  );
  return { state, start };
}
