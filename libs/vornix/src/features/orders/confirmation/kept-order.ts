import type { LastOrder } from "vornix/api/services/confirmation-service";
import type { PaymentGroup } from "vornix/api/types/order-types";

/**
 * An order as the phone may keep it. Of the numbers of cards it holds the last four digits, which
 * are all that a screen shows.
 */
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
