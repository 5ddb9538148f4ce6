import type { Root } from "vornix/core/root";
import { t } from "vornix/foundation/texts";
import type { Payment } from "./payment";

/**
 * False once another payment store has replaced this one, for example after a reload of the app.
 */
const isInUse = (payment: Payment) => {
  const { orderPayment, mobilePay } = payment.rootStore;
  return payment === orderPayment || payment === mobilePay?.payment;
};

/**
 * Call this when the guest agrees to pay. The returned function checks that the payment is still
 * the same.
 */
export function snapshotPayment(payment: Payment): () => boolean {
  const read = () =>
    [
      payment.flow,
      payment.trackingIdWRTFlow,
      payment.orderTotalIncludingGratuity,
      payment.toPay,
      payment.activeOtherOptionTab,
    ].join();
  const agreed = read();
  return () => isInUse(payment) && read() === agreed;
}

/** Shows that a payment was interrupted before it was sent. */
export const showPaymentNotSent = ({ appMessages }: Root) =>
  appMessages.showError(
    t("checkout.paymentNotSent.title", "Payment Not Sent"),
    t(
      "checkout.paymentNotSent.message",
      "This payment was interrupted. Nothing has been paid or ordered with it. Please look at your total again.",
    ),
  );
