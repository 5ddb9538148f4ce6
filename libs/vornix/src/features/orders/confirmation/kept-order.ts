import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { PaymentGroup } from "vornix/api/types/order-types";

/** Shortens card numbers to their last four digits, so that the device may store the order. */
export function withoutCardNumbers(placed: LastOrder): LastOrder {
  const { order } = placed;
  if (!order) return placed;
  const paymentGroup = order.paymentGroup?.map(shorten);
  const paymentDetails = order.paymentDetails?.map(shorten);
  return { ...placed, order: { ...order, paymentGroup, paymentDetails } };
}

const shorten = <Payment extends PaymentGroup>(payment: Payment): Payment => ({
  ...payment,
  paymentCardToken: payment.paymentCardToken?.slice(-4),
  giftCardNumber: payment.giftCardNumber?.slice(-4),
});
