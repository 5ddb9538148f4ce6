import type { CommerceOrder } from "../../types/order-types";
import { paymentDetails } from "../payment-details";
import { addressSummary } from "../restaurant/restaurant-records";

interface OrderSummaryEntry {
  order: CommerceOrder;
}

/** Adds the restaurant's address and the payments to the guest's past orders. */
export const orderSummaries = ({
  orderHistory,
}: {
  orderHistory?: { orderSummary?: OrderSummaryEntry[] };
}) =>
  orderHistory?.orderSummary?.map((entry) => ({
    ...entry,
    order: {
      ...entry.order,
      restaurantAddress: addressSummary(entry.order.restaurantAddres?.address),
      paymentDetails: paymentDetails(entry.order.paymentGroup),
    },
  }));
