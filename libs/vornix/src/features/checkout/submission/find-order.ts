import ApiServices from "vornix/api/api-services";
import type { Manner, Token } from "vornix/api/services/service";
import type { Root } from "vornix/core/root";
import { UnknownOutcome, untilKnown } from "vornix/foundation/guards/until-known";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";

export interface PlacedOrder {
  orderId: string;
  orderType?: number;
  /** The order's token at the restaurant's till. */
  checkReferencePOS?: string;
}

/** Says so, and keeps the guest from ordering twice. */
export const unknownOutcomeDialog = () => ({
  title: t("checkout.submitOrderUnknown.title", "Not Confirmed Yet"),
  message: t(
    "checkout.submitOrderUnknown.message",
    "Your order may have gone through, but we haven't heard back yet. Please don't order again before you have looked for our email or called the restaurant.",
  ),
});

/** The order as the service knows it; nothing when nobody answers. */
export async function lookUpOrder(orderId: string, token: Token, manner?: Manner) {
  const [, answer] = await handle(ApiServices.Confirmation.getLastOrder(orderId, token, manner));
  return answer?.order;
}

/**
 * Looks for an order that may have been placed, and rejects when that is still unknown in the end. A
 * service that isn't at work on it any more has said all with its first answer. The app is busy all
 * the while, also between the questions: the guest waits for nothing else.
 */
export async function findPlacedOrder(
  root: Root,
  orderId: string,
  token: Token,
  isServiceDone: boolean,
) {
  root.refreshInProgress = true;
  const [failure, placed] = await handle(
    untilKnown<PlacedOrder | null>(async () => {
      const order = await lookUpOrder(orderId, token);
      if (order?.submittedDate) return order;
      // Nobody but its guest may see an account's order, and their sign-in has run out.
      if (!order && token && !root.user.isLoggedIn) throw new UnknownOutcome();
      return order && isServiceDone ? null : undefined;
    }),
  );
  root.refreshInProgress = false;
  if (failure) throw failure;
  return placed;
}
