import { runInAction } from "mobx";
import { UnknownOutcome } from "vornix/foundation/guards/until-known";
import { handle } from "vornix/foundation/handle";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { notePayment, tellNotSent } from "../../checkout/payment/agreed-payment";
import type { MobilePay } from "../mobile-pay";
import { recordError, reportFailedStep } from "../reports";
import { tellObstacle } from "./obstacles";
import { type PaymentRequest, paymentRequest } from "./payment-request";
import { receiveAnswer } from "./receive-answer";
import { tellRefusal } from "./refusals";
import { balanceOf, type PaymentResponse, paymentsOn, sendPayment } from "./send-payment";
import { tellUnknownOutcome } from "./unclear-outcomes";
import { tellWhoLeft } from "./who-left";

/** For the wallets: whether their payment was taken. */
export interface PayResult {
  status: "SUCCESS" | "ERROR";
}

export const notPaid: PayResult = { status: "ERROR" };

/**
 * Pays what is left of the check, as the guest has chosen. They have been told the outcome when the
 * result comes, which never rejects.
 */
export async function payCheck(store: MobilePay): Promise<PayResult> {
  if (!store.validateSubmitOrder()) {
    reportFailedStep(store, "Payment", "Payment Failure");
    recordError(store, "Payment Failure");
    return notPaid;
  }
  const { formState, rootStore } = store;
  runInAction(() => {
    formState.apiFiredCount += 1;
    formState.isSubmitting = true;
    formState.isFailed = false;
    rootStore.refreshInProgress = true;
  });
  const isTaken = await prepareAndSend(store);
  runInAction(() => {
    formState.isSubmitting = false;
    formState.isFailed = !isTaken;
    rootStore.refreshInProgress = false;
  });
  return isTaken ? { status: "SUCCESS" } : notPaid;
}

/** Answers whether the payment was taken. */
async function prepareAndSend(store: MobilePay): Promise<boolean> {
  const { rootStore, checkModel } = store;
  const isNewest = store.checkAnswers.start();
  // When the app starts anew, it has other stores.
  const isHere = () => isNewest() && rootStore.mobilePay === store;
  const { order: check } = checkModel;
  const wasTaken = takenBy(store);
  const isAsAgreed = notePayment(store.payment);
  const [obstacle, request] = await handle(paymentRequest(store));
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  // Nothing is sent for a check that the guest doesn't see any more. An order may have used up a gift
  // card, and the rest would be more than the guest has seen.
  if (!isHere() || (request && !isAsAgreed())) {
    tellNotSent(rootStore);
    return false;
  }
  if (obstacle) {
    if (store.isCovered) tellWhoLeft(store, check);
    tellObstacle(store, obstacle);
    reportFailedStep(store, "Payment", obstacle.message);
    return false;
  }
  const sending = sendPayment(request as PaymentRequest, token, check);
  // Whoever looks a check up waits for the payment that is on its way.
  store.sending = sending.then(nothing, nothing);
  const [refusal, answer] = await handle(sending);
  const isTaken = Boolean(answer && wasTaken(answer));
  // Nobody reads a page that is covered. Where the outcome has a dialog of its own, that replaces this.
  if (!isHere() || store.isCovered) tellWhoLeft(store, check, answer, refusal);
  if (!isHere()) return isTaken;
  if (answer) await receiveAnswer(store, answer, isHere);
  else if (refusal instanceof UnknownOutcome) tellUnknownOutcome(store);
  else tellRefusal(store, refusal);
  return isTaken;
}

const nothing = () => {};

/** How the till names each way to pay. Without a choice, a saved card pays. */
const classifications: Record<OnlinePaymentTypes, string> = {
  [OnlinePaymentTypes.CREDIT_CARD]: "CREDIT",
  [OnlinePaymentTypes.PAYPAL]: "PAYPAL",
  [OnlinePaymentTypes.GOOGLE_PAY]: "GOOGLEPAY",
  [OnlinePaymentTypes.APPLE_PAY]: "APPLEPAY",
  [OnlinePaymentTypes.NONE]: "CREDIT",
};

/**
 * An answer with something left to pay may still hold the payment: of a gift card and a wallet, one
 * may have been refused.
 */
function takenBy({ payment, checkModel }: MobilePay) {
  const wanted = classifications[payment.activeOtherOptionTab];
  const countIn = (check: Parameters<typeof paymentsOn>[0]) =>
    paymentsOn(check).filter(({ paymentClassification }) => paymentClassification === wanted)
      .length;
  const before = countIn(checkModel.order);
  return (answer: PaymentResponse) =>
    answer === "settled" || (balanceOf(answer) ?? 1) <= 0 || countIn(answer) > before;
}
