import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { mayLeave } from "../after-order/leave-checkout";
import { hasOrderChanged } from "../start/moved-order";
import { ordersUnderWay } from "../submission/sent-orders";

/** Reloads the session and the order after a change in another tab. */
export async function renewCheckout(root: Root) {
  await when(() => !ordersUnderWay(root).size);
  const { checkout, platformUtil, user } = root;
  const isPlaced = checkout?.orderGate.resultOf(checkout.cartOrder?.orderId);
  // The order's confirmation is about to open.
  if (isPlaced) return;
  await ignoreFailure(user.refreshSessionDetails());
  if (!checkout || !hasOrderChanged(checkout, user.sessionDetails)) {
    await ignoreFailure(root.initComponent("Checkout", true));
    return;
  }
  // The payment step doesn't show where the order goes, so the checkout starts again. Until then,
  // its old restaurant keeps the order from being sent.
  if (await mayLeave(root)) platformUtil.redirectToURL("/commerce/checkout");
}

/** Waits until an order that is being sent has its result. Returns false if it was placed. */
export const mayReload = async (root: Root) => !ordersUnderWay(root).size || mayLeave(root);
