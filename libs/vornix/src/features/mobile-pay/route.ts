/** What the screen of Mobile Pay shows. Keep the numbers: the group's own pages use them. */
export const Route = {
  /** The payment page. */
  CHECK: 0,
  /** The field for a pay code. */
  CODE: 1,
  CONFIRMATION: 2,
  // In these names, `SITE` stands for the whole brand, and `LOCATION` for the check's restaurant.
  SITE_APP_ONLY: 3,
  LOCATION_APP_ONLY: 4,
  SITE_MOBILE_PAY_UNAVAIALABLE: 5,
  LOCATION_MOBILE_PAY_UNAVAIALABLE: 6,
  CHECK_CLOSED: 7,
  /** The check has changed, and the guest must review it. */
  CHECK_UPDATED: 8,
  GENERAL_FAILURE: 9,
  PAYMENT_FAILURE: 10,
  SITE_WEB_ONLY: 11,
  LOCATION_WEB_ONLY: 12,
  /** The check can't be opened. `callInError` says why. */
  CALL_IN_FLOW_ERROR: 13,
  /** The check's items, before its payment. */
  VIEW_CHECK: 14,
  NO_CHECK_FOUND: 15,
  /** The table has several checks. */
  CHECK_ERROR: 16,
  /** The payment page is loading. */
  CHECKOUT_LOADING: 17,
  /** The check's items are loading. */
  DIGITAL_CHECK_LOADING: 18,
  LARGE_PARTY_CHECKS_FOUND: 19,
} as const;
export type Route = (typeof Route)[keyof typeof Route];
