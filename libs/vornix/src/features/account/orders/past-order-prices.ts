import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { OrderPrices } from "vornix/features/cart/view/order-summary/order-total-section";
import { priceInfo } from "vornix/features/orders/confirmation/order-views";

/** Returns the prices of a submitted order. `orderTotal` is undefined if the order has no total. */
export function pastOrderPrices(order: CommerceOrder): OrderPrices {
  const { total } = order.priceInfo ?? {};
  return {
    ...priceInfo(order),
    couponCode: order.couponCode || order.couponDescription,
    orderTotal: total === undefined ? undefined : sumOfAmounts(total, order.totalTipAmount),
  };
}
