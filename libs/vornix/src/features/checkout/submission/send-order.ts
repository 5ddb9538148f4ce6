import { classifyFailure, isFromRetry } from "vornix/api/errors/classify-failure";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import type { Token } from "vornix/api/services/service";
import type { Root } from "vornix/core/root";
import { TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES } from "vornix/foundation/delivery-error-codes";
import { handle } from "vornix/foundation/handle";
import { findPlacedOrder, type PlacedOrder } from "./find-order";
import { sentOrdersOf } from "./sent-orders";

/** The bank refuses the card, or the payment isn't what the order costs. */
export const unpaidCode: string =
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES.DELIVERY_FLOW_PAYMENT_ERROR;

/**
 * Sends an order, which the phone remembers until its guest knows the outcome. Without a clear answer
 * it may have been placed and paid nevertheless, so the service is asked for it before anybody hears
 * of a failure. Whoever tells one does so through `tellAndLookOn`.
 */
export async function sendOrder(
  root: Root,
  order: { orderId: string; emailId?: string },
  token: Token,
  send: () => Promise<PlacedOrder>,
): Promise<PlacedOrder> {
  const { orderId } = order;
  const wasInDoubt = await sentOrdersOf(root).isInDoubt(orderId);
  // The search for an earlier try goes on meanwhile, and may be the first to find the order.
  if (sentOrdersOf(root).isClaimed(orderId)) return { orderId };
  await sentOrdersOf(root).remember(order);
  const [refusal, placed] = await handle(send());
  if (placed?.orderId) return placed;
  const answer = classifyFailure(refusal);
  // A declined card waits for no look-up.
  const isToldAtOnce = answer === "refused" || firstErrorOf(refusal).code === unpaidCode;
  const isServiceDone = answer === "failed";
  const found = isToldAtOnce ? null : await findPlacedOrder(root, orderId, token, isServiceDone);
  if (found) return found;
  // The app may have reloaded since, and has new stores. An earlier try may still be under way.
  const sentOrders = sentOrdersOf(root);
  if (!wasInDoubt && !isFromRetry(refusal)) await sentOrders.setRefused(orderId, true);
  if (sentOrders.isClaimed(orderId)) return { orderId };
  throw refusal ?? new UIError(null);
}
