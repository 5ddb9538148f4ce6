import { handle } from "vornix/foundation/handle";
import type { MobilePay } from "../mobile-pay";
import { showPreparationError } from "./preparation-errors";

/** The ids for requesting a card's token. */
export function tokenizationAttributes(
  { appAttributes, checkModel }: MobilePay,
  checksWholeAddress: boolean,
) {
  const { fullAVSmerchantID, partialAVSmerchantID, paymentCorrelationId } = appAttributes ?? {};
  const merchantId = checksWholeAddress ? fullAVSmerchantID : partialAVSmerchantID;
  return { merchantId, paymentCorrelationId, voskCheckId: checkModel.voskCheckId };
}

/** Gets a token for the entered card, unless it has one. */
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

/** Gets a token for the card in the card form. Shows an error if that fails. */
export async function tokenizeOnCardPage(store: MobilePay) {
  const card = store.payment.creditCardInfo;
  if (card.paymentToken) return;
  const [failure] = await handle(tokenizeEnteredCard(store));
  card.resetCreditCardFormFlow();
  if (failure) showPreparationError(store, failure);
}
