/** The order types as the server numbers them; there is no type 4. */
export const ORDER_TYPES = {
  TOGO_PICKUP: 0,
  GIFT_CARD: 1,
  CATERING_DELIVERY: 2,
  CATERING_PICKUP: 3,
  /** Dine-in, ordered before the visit. */
  ORDER_AHEAD: 5,
  TOGO_DELIVERY: 6,
} as const;
export type OrderTypeNumber = (typeof ORDER_TYPES)[keyof typeof ORDER_TYPES];
