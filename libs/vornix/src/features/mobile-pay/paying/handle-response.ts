import type { TableCheck } from "vornix/api/types/check-types";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";
import type { Payment } from "vornix/features/checkout/payment/payment";
import { DialogueCodes } from "vornix/foundation/dialogue-codes";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { Logger } from "vornix/foundation/logger";
import { withinTime } from "vornix/foundation/timing";
import { clearSession } from "../clear-session";
import { receiveCheck } from "../lookup/receive-check";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep, reportStep, sumsOf } from "../reports";
import { Route } from "../route";
import { showOutcomeDialog } from "./outcome-dialog";
import { balanceOf, type PaymentResponse, paymentsOn } from "./send-payment";
import { showSettled } from "./unclear-outcomes";

/** Shows the result of a payment. `isAccepted` is about the card or wallet, not the gift cards. */
export async function handleResponse(
  store: MobilePay,
  response: PaymentResponse,
  isAccepted: boolean,
  isHere: () => boolean,
) {
  if (response === "settled") return showSettled(store);
  const { order: check } = store.checkModel;
  const isPaid = (balanceOf(response) ?? 1) <= 0;
  if (isPaid) await ignoreFailure(withinTime(clearSession(store.rootStore.platformUtil), 3_000));
  if (!isHere() || store.isCovered) showOutcomeDialog(store, check, response);
  if (!isHere()) return;
  try {
    if (isPaid) confirm(store, response);
    else showUnpaidRest(store, response, isAccepted);
  } catch (failure) {
    Logger.log(failure);
    store.checkModel.dialogueCode = DialogueCodes.ERROR_CASE_MISSING;
    store.isCheckInDoubt = true;
    store.route = Route.PAYMENT_FAILURE;
    recordError(store, "Payment Failure");
  }
}

/** The amounts and the payment method, for analytics. */
const paymentReport = (store: MobilePay) => ({
  restNum: store.checkModel.order?.restNumber,
  ...sumsOf(store),
  base: store.payment.remainingOrderTotal,
});

function confirm(store: MobilePay, response: TableCheck) {
  const { checkModel, payment } = store;
  reportStep(store, "Payment", { success: true, ...paymentReport(store) });
  payment.spendGiftCards();
  payment.deSelectGiftCards();
  receiveCheck(store, response);
  checkModel.paymentCode = "";
  store.route = Route.CONFIRMATION;
}

/** Shows what is left to pay. Keeps the check's code, which the next payment needs. */
function showUnpaidRest(store: MobilePay, response: TableCheck, isAccepted: boolean) {
  const { checkModel, payment } = store;
  // Another guest may have paid a part meanwhile, even with a gift card.
  const own = payment.appliedGiftCards.map(({ card }) => card.giftCardNumber.slice(-4));
  const ownCardsOn = (check: TableCheck | null | undefined) =>
    paymentsOn(check).filter(({ paymentAccount }) =>
      own.includes(paymentAccount?.giftCard?.cardNumber?.slice(-4) ?? ""),
    ).length;
  const hasUsedGiftCards = ownCardsOn(response) > ownCardsOn(checkModel.order);
  if (hasUsedGiftCards) payment.spendGiftCards();
  const wished = toCents(payment.gratuity);
  const paidBefore = toCents(payment.orderPriceInfo?.gratuityAlreadyPaid);
  receiveCheck(store, response);
  payment.deSelectGiftCards();
  const paid = toCents(payment.orderPriceInfo?.gratuityAlreadyPaid) - paidBefore;
  if (isAccepted || hasUsedGiftCards) keepRestOfTip(payment, wished, paid);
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
 * Reduces the tip to its unpaid part. A tip in percent is calculated from the unpaid part of the
 * check, so only its rounding is corrected.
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
