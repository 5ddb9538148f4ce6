import { showUntilClosed } from "vornix/core/messages/until-closed";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import type { Payment } from "./payment";

/** False once the root store has dropped this payment store, for example in a reload of the app. */
const isInUse = (payment: Payment) => {
  const { orderPayment, mobilePay } = payment.rootStore;
  return payment === orderPayment || payment === mobilePay?.payment;
};

/**
 * Call this before paying. The returned function returns false if the payment has changed, for
 * example its sum.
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

export const showPaymentNotSent = ({ appMessages }: Root) =>
  inBackground(
    showUntilClosed(appMessages, "error", [
      t("checkout.paymentNotSent.title", "Payment Not Sent"),
      t(
        "checkout.paymentNotSent.message",
        "This payment was interrupted. Nothing has been paid or ordered with it. Please look at your total again.",
      ),
    ]),
  );
