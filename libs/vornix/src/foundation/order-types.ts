/** The server's numbers for the order types. There is no type 4. */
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

const names = Object.entries(ORDER_TYPES).map(([name, number]) => [number, name]);
/** For the group's own pages. Also maps numbers to names. */
export const ORDER_TYPE: typeof ORDER_TYPES & Readonly<Record<number, string>> = {
  ...ORDER_TYPES,
  ...Object.fromEntries(names),
};

/** The names of order types. To-go deliveries have none. */
export const DecodedOrderType = {
  TOGO_PICKUP: "VoZe Pickup",
  GIFT_CARD: "Gift Card",
  CATERING_DELIVERY: "Catering Delivery",
  CATERING_PICKUP: "Catering Pickup",
  ORDER_AHEAD: "Order Ahead",
} as const;
export type DecodedOrderType = (typeof DecodedOrderType)[keyof typeof DecodedOrderType];

const decodedOrderTypes: Readonly<Record<number, DecodedOrderType>> = {
  [ORDER_TYPES.TOGO_PICKUP]: DecodedOrderType.TOGO_PICKUP,
  [ORDER_TYPES.GIFT_CARD]: DecodedOrderType.GIFT_CARD,
  [ORDER_TYPES.CATERING_DELIVERY]: DecodedOrderType.CATERING_DELIVERY,
  [ORDER_TYPES.CATERING_PICKUP]: DecodedOrderType.CATERING_PICKUP,
  [ORDER_TYPES.ORDER_AHEAD]: DecodedOrderType.ORDER_AHEAD,
};

export const decodeOrderType = (orderType: number): DecodedOrderType | null =>
  decodedOrderTypes[orderType] ?? null;

/**
 * Returns the type of the current order: the one that a store has set, or else the session's.
 * To-go pickup (0) counts as not set, so the session's type overrides it.
 */
export const resolveOrderType = (
  setByStore: number | null | undefined,
  session: { orderContext?: { orderTypeValue?: number } | null } | null | undefined,
): number | undefined => setByStore || session?.orderContext?.orderTypeValue;
