import type { TableCheck } from "vornix/api/types/check-types";
import { DialogueCodes } from "vornix/foundation/dialogue-codes";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { withinTime } from "vornix/foundation/timing";
import { toCents, toDollars } from "../../checkout/payment/amounts/cents";
import type { Payment } from "../../checkout/payment/payment";
import { clearSession } from "../clear-session";
import { receiveCheck } from "../lookup/receive-check";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep, reportStep, sumsOf } from "../reports";
import { Route } from "../route";
import { balanceOf, type PaymentResponse, paymentsOn } from "./send-payment";
import { tellSettled } from "./unclear-outcomes";
import { tellWhoLeft } from "./who-left";

/** Shows what a payment has come to. Should that fail, the check is looked up again. */
export async function receiveAnswer(
  store: MobilePay,
  answer: PaymentResponse,
  isHere: () => boolean,
) {
  if (answer === "settled") return tellSettled(store);
  const isPaid = (balanceOf(answer) ?? 1) <= 0;
  if (isPaid) await handle(withinTime(clearSession(store.rootStore.platformUtil), 3_000));
  if (!isHere()) return tellWhoLeft(store, answer, answer);
  try {
    if (isPaid) confirm(store, answer);
    else leaveRest(store, answer);
  } catch (failure) {
    Logger.log(failure);
    store.checkModel.dialogueCode = DialogueCodes.ERROR_CASE_MISSING;
    store.isCheckInDoubt = true;
    store.route = Route.PAYMENT_FAILURE;
    recordError(store, "Payment Failure");
  }
}

/** What has been paid with which amounts, before the answer changes them. */
const paymentReport = (store: MobilePay) => ({
  restNum: store.checkModel.order?.restNumber,
  ...sumsOf(store),
  base: store.payment.remainingOrderTotal,
});

function confirm(store: MobilePay, answer: TableCheck) {
  const { checkModel, payment } = store;
  reportStep(store, "Payment", { success: true, ...paymentReport(store) });
  payment.spendGiftCards();
  payment.deSelectGiftCards();
  receiveCheck(store, answer);
  checkModel.paymentCode = "";
  store.route = Route.CONFIRMATION;
}

/** Something is left to pay. The code stays, for the guest pays the rest with it. */
function leaveRest(store: MobilePay, answer: TableCheck) {
  const { checkModel, payment } = store;
  const giftCardsOn = (check: TableCheck | null | undefined) =>
    paymentsOn(check).filter(({ paymentAccount }) => paymentAccount?.giftCard).length;
  if (giftCardsOn(answer) > giftCardsOn(checkModel.order)) payment.spendGiftCards();
  const wished = toCents(payment.gratuity);
  const paidBefore = toCents(payment.orderPriceInfo?.gratuityAlreadyPaid);
  receiveCheck(store, answer);
  payment.deSelectGiftCards();
  keepRestOfTip(payment, wished, toCents(payment.orderPriceInfo?.gratuityAlreadyPaid) - paidBefore);
  if (checkModel.containsSessionExpiredPaymentError) {
    store.handleSessionExpiry();
    reportFailedStep(store, "Payment", "Mobile Pay Session Expired");
    recordError(store, "Mobile Pay Session Expired");
    return;
  }
  reportStep(store, "Payment", { success: false, ...paymentReport(store) });
  recordError(store, "Payment Failure");
  if (checkModel.generalPaymentFailure) store.route = Route.PAYMENT_FAILURE;
}

/**
 * Of an own amount, a part may have been paid. A percentage is taken on what is left, and rounding it
 * for each payment must not make the whole tip larger.
 */
function keepRestOfTip(payment: Payment, wished: number, paid: number) {
  const { gratuityModel: tip } = payment;
  if (paid <= 0) return;
  const rest = Math.max(0, wished - paid);
  if (tip.showCustomAmount) tip.customAmount = toDollars(rest).toFixed(2);
  else if (Math.abs(rest - toCents(payment.gratuity)) <= 1) {
    payment.restOfTip = { percentage: tip.selectedTipPercentage, amount: rest };
  }
}
