import { classifyFailure, isFromRetry } from "vornix/api/errors/classify-failure";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import type { Token } from "vornix/api/services/service";
import type { Root } from "vornix/core/root";
import { TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES } from "vornix/foundation/delivery-error-codes";
import { handle } from "vornix/foundation/handle";
import { findPlacedOrder, type PlacedOrder } from "./find-order";
import { sentOrdersOf } from "./sent-orders";

/** The code for a declined card, or for a payment that doesn't match the order's total. */
export const unpaidCode: string =
  TOGO_DELIVERY_SUBMIT_ORDER_ERROR_CODES.DELIVERY_FLOW_PAYMENT_ERROR;

/**
 * Sends an order. The device stores its id until the guest knows the result. Without a clear
 * response the order may have been placed, so it is looked up before this rejects. Callers have to
 * show the failure through `reportAndKeepLooking`.
 */
export async function sendOrder(
  root: Root,
  order: { orderId: string; emailId?: string },
  token: Token,
  send: () => Promise<PlacedOrder>,
): Promise<PlacedOrder> {
  const { orderId } = order;
  const wasInDoubt = await sentOrdersOf(root).isInDoubt(orderId);
  // A search that is still running may have found the order of an earlier try.
  if (sentOrdersOf(root).isClaimed(orderId)) return { orderId };
  await sentOrdersOf(root).remember(order);
  const [refusal, placed] = await handle(send());
  if (placed?.orderId) return placed;
  const kind = classifyFailure(refusal);
  // A clear rejection and a declined card are reported without a look-up.
  const isToldAtOnce = kind === "refused" || firstErrorOf(refusal).code === unpaidCode;
  const isServiceDone = kind === "failed";
  const found = isToldAtOnce ? null : await findPlacedOrder(root, orderId, token, isServiceDone);
  if (found) return found;
  // Get the list again: the app may have reloaded.
  const sentOrders = sentOrdersOf(root);
  // The order counts as rejected only if no earlier try can still place it.
  if (!wasInDoubt && !isFromRetry(refusal)) await sentOrders.setRefused(orderId, true);
  if (sentOrders.isClaimed(orderId)) return { orderId };
  throw refusal ?? new UIError(null);
}
