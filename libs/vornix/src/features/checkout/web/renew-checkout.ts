import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { ordersUnderWay } from "../submission/sent-orders";

/** Reloads the session and the order after a change in another tab. */
export async function renewCheckout(root: Root) {
  await when(() => !ordersUnderWay(root).size);
  const { checkout, user } = root;
  const isPlaced = checkout?.orderGate.resultOf(checkout.cartOrder?.orderId);
  // The order's confirmation is about to open.
  if (isPlaced) return;
  await handle(user.refreshSessionDetails());
  await handle(root.initComponent("Checkout", true));
}
