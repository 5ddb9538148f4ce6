/** The statuses of a placed order in the services' responses. */
export const ORDER_STATUS = {
  CHECK_OPEN: "CHECK_OPEN",
  OPEN: "OPEN",
  FIREDTOKITCHEN: "FIREDTOKITCHEN",
  PREPARED: "PREPARED",
  CHECK_CLOSED: "CHECK_CLOSED",
  CLOSED: "CLOSED",
  CHECK_CANCELLED: "CHECK_CANCELLED",
  CANCEL: "CANCEL",
} as const;
