import { handle } from "vornix/foundation/handle";
import type { Checkout } from "../checkout";
import { showPaymentFailure } from "./payment-failures";

/** The ids for requesting a card's token. */
export function tokenizationAttributes(
  { appAttributes, cartOrder }: Checkout,
  checksWholeAddress: boolean,
) {
  const { fullAVSmerchantID, partialAVSmerchantID, paymentCorrelationId } = appAttributes ?? {};
  return {
    merchantId: checksWholeAddress ? fullAVSmerchantID : partialAVSmerchantID,
    paymentCorrelationId,
    orderId: cartOrder?.orderId ?? "",
  };
}

/** Requests a token for the entered card, unless it has one. */
export async function tokenizeEnteredCard(store: Checkout) {
  const { payment } = store;
  const card = payment.creditCardInfo;
  if (card.paymentToken) return;
  const { merchantId, paymentCorrelationId, orderId } = tokenizationAttributes(
    store,
    card.fullAVSEnabled,
  );
  await payment.tokenizeCreditCardPayment(merchantId, paymentCorrelationId, orderId, "TOGO");
}

/** Called by the card form. Shows an error if the card gets no token. */
export async function tokenizeOnCardPage(store: Checkout) {
  const card = store.payment.creditCardInfo;
  if (card.paymentToken) return;
  const [failure] = await handle(tokenizeEnteredCard(store));
  card.resetCreditCardFormFlow();
  if (failure) showPaymentFailure(store, failure);
}
