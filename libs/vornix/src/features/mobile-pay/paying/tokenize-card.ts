import { handle } from "vornix/foundation/handle";
import type { MobilePay } from "../mobile-pay";
import { tellObstacle } from "./obstacles";

/** By these the gateway knows for whom it makes a card's token. */
export function tokenizationAttributes(
  { appAttributes, checkModel }: MobilePay,
  checksWholeAddress: boolean,
) {
  const { fullAVSmerchantID, partialAVSmerchantID, paymentCorrelationId } = appAttributes ?? {};
  const merchantId = checksWholeAddress ? fullAVSmerchantID : partialAVSmerchantID;
  return { merchantId, paymentCorrelationId, voskCheckId: checkModel.voskCheckId };
}

/** Turns the entered card into a token, unless it has one. Rejects with one of the `ERRORS`. */
export async function tokenizeEnteredCard(store: MobilePay) {
  const { payment } = store;
  const card = payment.creditCardInfo;
  if (card.paymentToken) return;
  const { merchantId, paymentCorrelationId, voskCheckId } = tokenizationAttributes(
    store,
    card.fullAVSEnabled,
  );
  const check = voskCheckId ?? "";
  await payment.tokenizeCreditCardPayment(merchantId, paymentCorrelationId, check, "MOBILE_PAY");
}

/** For the page on which the guest adds a card: it closes when this is done. */
export async function tokenizeOnCardPage(store: MobilePay) {
  const card = store.payment.creditCardInfo;
  if (card.paymentToken) return;
  const [failure] = await handle(tokenizeEnteredCard(store));
  card.resetCreditCardFormFlow();
  if (failure) tellObstacle(store, failure);
}
