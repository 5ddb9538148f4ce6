import type { Root } from "vornix/core/root";
import { t } from "vornix/foundation/texts";
import type { Payment } from "./payment";

/** False after the app has restarted, and for a check's payment after the guest has left Mobile Pay. */
const isInUse = (payment: Payment) => {
  const { orderPayment, mobilePay } = payment.rootStore;
  return payment === orderPayment || payment === mobilePay?.payment;
};

/**
 * For the moment in which the guest agrees to pay. The answer tells whether the store still holds what
 * they have agreed to: a link can bring another check at any time, and a new start other stores.
 */
export function notePayment(payment: Payment): () => boolean {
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

/** For a guest who has agreed to a payment that doesn't go out. */
export const tellNotSent = ({ appMessages }: Root) =>
  appMessages.showError(
    t("checkout.paymentNotSent.title", "Payment Not Sent"),
    t(
      "checkout.paymentNotSent.message",
      "This payment was interrupted. Nothing has been paid or ordered with it. Please look at your total again.",
    ),
  );
