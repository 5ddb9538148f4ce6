import { answerIn } from "vornix/api/errors/answer-in";
import { UIError } from "vornix/api/errors/ui-error";
import type { Token } from "vornix/api/services/service";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { findPlacedOrder, type PlacedOrder } from "./find-order";
import { sentOrdersOf } from "./sent-orders";

/**
 * Sends an order, which the phone remembers until its guest knows the outcome. Without a clear answer
 * it may have been placed and paid nevertheless, so the service is asked for it before anybody hears
 * of a failure.
 */
export async function sendOrder(
  root: Root,
  order: { orderId: string; emailId?: string },
  token: Token,
  send: () => Promise<PlacedOrder>,
): Promise<PlacedOrder> {
  const sentOrders = sentOrdersOf(root);
  await sentOrders.remember(order);
  const [refusal, placed] = await handle(send());
  if (placed?.orderId) return placed;
  const answer = answerIn(refusal);
  const isServiceDone = answer === "failed";
  const found =
    answer === "refused" ? null : await findPlacedOrder(root, order.orderId, token, isServiceDone);
  if (found) return found;
  await sentOrders.forget(order.orderId);
  throw refusal ?? new UIError(null);
}
