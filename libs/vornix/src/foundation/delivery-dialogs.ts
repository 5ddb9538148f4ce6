/** The error dialogs of to-go deliveries. `NONE` means that none is open. */
export enum TOGO_DELIVERY_ERROR_POP_UP_TYPE {
  ERROR_PAYMENT_FAILED = 0,
  ERROR_ORDER_FAILED = 1,
  ERROR_LOCATION_NOT_DELIVERABLE = 2,
  ERROR_REQUEST_FAILED = 3,
  ERROR_TIME_UPDATED = 4,
  ERROR_DELIVERY_UNAVAILABLE = 5,
  ERROR_UNABLE_TO_DELIVER = 6,
  NONE = 7,
}

/** The guest's choice after the delivery estimate has changed. */
export enum DELIVERY_TIME_UPDATED_USER_DECISION {
  /** Pick the order up instead. */
  SWITCH = 0,
  /** Keep the delivery. Closing the dialog means the same. */
  CONTINUE = 1,
}
