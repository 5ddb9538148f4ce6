/** The reasons for loading an order's times. */
export const FETCH_TIME_TYPE = {
  /** Loads the times for pickup, whatever the order's type is. */
  PICKUP_FLOW: "pickup-flow",
  NEW_LOCATION: "new-location",
  /** The guest is choosing a time, so the order's own time must not change automatically. */
  USER_ACTION: "user-action",
  /** For a dine-in order placed ahead. */
  DINE_IN_FLOW: "dine-in-flow",
  /** The order is being switched to pickup. */
  PICKUP_SWITCH: "delivery-or-dipo-to-pickup",
} as const;
export type FETCH_TIME_TYPE = (typeof FETCH_TIME_TYPE)[keyof typeof FETCH_TIME_TYPE];
