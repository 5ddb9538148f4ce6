import { runInAction } from "mobx";
import {
  showPaymentNotSent,
  snapshotPayment,
} from "vornix/features/checkout/payment/agreed-payment";
import { toCents } from "vornix/features/checkout/payment/amounts/cents";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { handle } from "vornix/foundation/handle";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";
import { handleResponse } from "./handle-response";
import { showOutcomeDialog } from "./outcome-dialog";
import { type PaymentRequest, paymentRequest } from "./payment-request";
import { showPreparationError } from "./preparation-errors";
import { showRefusal } from "./refusals";
import { balanceOf, type PaymentResponse, paymentsOn, sendPayment } from "./send-payment";
import { showUnknownOutcome } from "./unclear-outcomes";

/** `ERROR` can also mean that the payment's outcome is unknown. */
export interface PayResult {
  status: "SUCCESS" | "ERROR";
}

export const notPaid: PayResult = { status: "ERROR" };

/** Pays the rest of the check as the guest has chosen, and shows the outcome. */
export async function payCheck(store: MobilePay): Promise<PayResult> {
  if (!store.validateSubmitOrder()) {
    reportFailedStep(store, "Payment", "Payment Failure");
    recordError(store, "Payment Failure");
    return notPaid;
  }
  const { formState, rootStore } = store;
  runInAction(() => {
    store.checkModel.dialogueCode = null;
    formState.apiFiredCount += 1;
    formState.isSubmitting = true;
    formState.isFailed = false;
  });
  const isAccepted = await rootStore.cover(prepareAndSend(store));
  runInAction(() => {
    formState.isSubmitting = false;
    formState.isFailed = !isAccepted;
  });
  return isAccepted ? { status: "SUCCESS" } : notPaid;
}

/** Resolves to true if the payment was accepted. */
async function prepareAndSend(store: MobilePay): Promise<boolean> {
  const { rootStore, checkModel } = store;
  const isNewest = store.checkRequests.start();
  // Also false once another store has replaced this one.
  const isHere = () => isNewest() && rootStore.mobilePay === store;
  const { order: check } = checkModel;
  const containsPayment = paymentMatcher(store);
  const isAsAgreed = snapshotPayment(store.payment);
  const [error, request] = await handle(paymentRequest(store));
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  // Don't send if the guest has left this check, or if the payment has changed.
  if (!isHere() || (request && !isAsAgreed())) {
    showPaymentNotSent(rootStore);
    return false;
  }
  if (error) {
    showFailure(store, () => showPreparationError(store, error));
    reportFailedStep(store, "Payment", error.message);
    return false;
  }
  const sending = sendPayment(request as PaymentRequest, token, check);
  // `loadCheck` waits for this payment.
  store.sending = sending.then(nothing, nothing);
  const [refusal, response] = await handle(sending);
  const isAccepted = Boolean(response && containsPayment(response));
  if (!isHere()) showOutcomeDialog(store, check, response, refusal);
  else if (response) await handleResponse(store, response, isAccepted, isHere);
  else if (refusal instanceof UnknownOutcome) showUnknownOutcome(store);
  else showFailure(store, () => showRefusal(store, refusal));
  return isAccepted;
}

const nothing = () => {};

/**
 * Shows a failure on the page or in a dialog. If the guest can't see the page, always shows a
 * dialog.
 */
function showFailure(store: MobilePay, show: () => void) {
  const { appMessages, checkModel } = store;
  const { dialogNumber } = appMessages;
  show();
  if (store.isCovered && appMessages.dialogNumber === dialogNumber) {
    showOutcomeDialog(store, checkModel.order);
  }
}

/** The till's name for each payment method. With a saved card, `NONE` is selected. */
const classifications: Record<OnlinePaymentTypes, string> = {
  [OnlinePaymentTypes.CREDIT_CARD]: "CREDIT",
  [OnlinePaymentTypes.PAYPAL]: "PAYPAL",
  [OnlinePaymentTypes.GOOGLE_PAY]: "GOOGLEPAY",
  [OnlinePaymentTypes.APPLE_PAY]: "APPLEPAY",
  [OnlinePaymentTypes.NONE]: "CREDIT",
};

/**
 * The returned function tells from a response whether the payment was accepted. The sum
 * distinguishes it from a friend's payment by the same method.
 */
function paymentMatcher({ payment, checkModel }: MobilePay) {
  const wanted = classifications[payment.activeOtherOptionTab];
  const sum = toCents(payment.toPay);
  const countIn = (check: Parameters<typeof paymentsOn>[0]) =>
    paymentsOn(check).filter(
      ({ paymentClassification, amount, tipAmount }) =>
        paymentClassification === wanted &&
        toCents(amount?.value) + toCents(tipAmount?.value) === sum,
    ).length;
  const before = countIn(checkModel.order);
  return (response: PaymentResponse) =>
    response === "settled" || (balanceOf(response) ?? 1) <= 0 || countIn(response) > before;
}
