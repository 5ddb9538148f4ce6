import { when } from "mobx";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { ordersUnderWay } from "../submission/sent-orders";

/** Loads session and order again after a change in another tab. What the guest has typed stays. */
export async function renewCheckout(root: Root) {
  await when(() => !ordersUnderWay(root).size);
  const { checkout, user } = root;
  const isPlaced = checkout?.orderGate.resultOf(checkout.cartOrder?.orderId);
  // The confirmation is about to open.
  if (isPlaced) return;
  await handle(user.refreshSessionDetails());
  await handle(root.initComponent("Checkout", true));
}
