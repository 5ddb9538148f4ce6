import { handle } from "vornix/foundation/handle";
import type { Checkout } from "../checkout";
import { showPaymentFailure } from "./payment-failures";

/** By these the gateway knows for whom it makes a card's token. */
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

/** Turns the entered card into a token, unless it has one. Rejects with one of the `ERRORS`. */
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

/** For the page on which the guest adds a card: it closes when this is done. */
export async function tokenizeOnCardPage(store: Checkout) {
  const card = store.payment.creditCardInfo;
  if (card.paymentToken) return;
  const [failure] = await handle(tokenizeEnteredCard(store));
  card.resetCreditCardFormFlow();
  if (failure) showPaymentFailure(store, failure);
}
