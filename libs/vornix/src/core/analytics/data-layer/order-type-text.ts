import { ORDER_TYPES } from "vornix/foundation/order-types";

const texts: Readonly<Record<number, string>> = {
  [ORDER_TYPES.TOGO_PICKUP]: "togo",
  [ORDER_TYPES.GIFT_CARD]: "gift card",
  [ORDER_TYPES.CATERING_DELIVERY]: "catering delivery",
  [ORDER_TYPES.CATERING_PICKUP]: "catering pickup",
  [ORDER_TYPES.ORDER_AHEAD]: "order ahead",
  [ORDER_TYPES.TOGO_DELIVERY]: "togo delivery",
};

/** Returns the analytics name of an order type. Empty if it has none. */
export const orderTypeText = (orderType?: number | null): string => texts[orderType ?? -1] ?? "";
