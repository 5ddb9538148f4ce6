import ApiServices from "vornix/api/api-services";
import type { Manner, Token } from "vornix/api/services/service";
import { showUntilClosed } from "vornix/core/messages/until-closed";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { pollOutcome, UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { sentOrdersOf } from "./sent-orders";

export interface PlacedOrder {
  orderId: string;
  orderType?: number;
  /** The token for loading the order's check at the restaurant. */
  checkReferencePOS?: string;
}

/** For an order whose result is unknown. Asks the guest not to order again yet. */
export const unknownOutcomeDialog = () => ({
  title: t("checkout.submitOrderUnknown.title", "Not Confirmed Yet"),
  message: t(
    "checkout.submitOrderUnknown.message",
    "Your order may have gone through, but we haven't heard back yet. Please don't order again before you have looked for our email or called the restaurant.",
  ),
});

/** Shows `unknownOutcomeDialog` until the guest closes it, or until the order turns out placed. */
export function showOrderInDoubt(root: Root, orderId = "") {
  const { title, message } = unknownOutcomeDialog();
  const isOutdated = () => sentOrdersOf(root).isClaimed(orderId);
  inBackground(showUntilClosed(root.appMessages, "error", [title, message], { isOutdated }));
}

/** Loads the order from the service. Returns undefined if the request fails. */
export async function lookUpOrder(orderId: string, token: Token, manner?: Manner) {
  const [, response] = await handle(ApiServices.Confirmation.getLastOrder(orderId, token, manner));
  return response?.order;
}

/**
 * Looks up an order that may have been placed. Returns null if it wasn't, and rejects if that
 * remains unknown. With `isServiceDone`, the service isn't processing the order any more, so the
 * first successful look-up is final.
 */
export async function findPlacedOrder(
  root: Root,
  orderId: string,
  token: Token,
  isServiceDone: boolean,
) {
  const look = async () => {
    const order = await lookUpOrder(orderId, token);
    if (order?.submittedDate) return order;
    // The order can't be loaded any more, because its member's sign-in has expired.
    if (!order && token && !root.user.isLoggedIn) throw new UnknownOutcome();
    return order && isServiceDone ? null : undefined;
  };
  return root.cover(pollOutcome<PlacedOrder | null>(look));
}
