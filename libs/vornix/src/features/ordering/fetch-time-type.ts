/** Why an order's times are fetched; a fetch without a reason is an automatic one. */
export const FETCH_TIME_TYPE = {
  /** For a pickup, whatever type the order has. */
  PICKUP_FLOW: "pickup-flow",
  NEW_LOCATION: "new-location",
  /** The guest is choosing: nothing may change by itself. */
  USER_ACTION: "user-action",
  /** For a dine-in order placed ahead. */
  DINE_IN_FLOW: "dine-in-flow",
  /** The order is about to become a pickup. */
  PICKUP_SWITCH: "delivery-or-dipo-to-pickup",
} as const;
export type FETCH_TIME_TYPE = (typeof FETCH_TIME_TYPE)[keyof typeof FETCH_TIME_TYPE];
