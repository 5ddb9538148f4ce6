/** What the one screen of Mobile Pay shows. Analytics and the web pages know the numbers. */
export const Route = {
  /** The payment page. */
  CHECK: 0,
  /** Entering a pay code, with the error of the last one. */
  CODE: 1,
  CONFIRMATION: 2,
  /** "SITE" is the whole brand, "LOCATION" the restaurant of the check. */
  SITE_APP_ONLY: 3,
  LOCATION_APP_ONLY: 4,
  SITE_MOBILE_PAY_UNAVAIALABLE: 5,
  LOCATION_MOBILE_PAY_UNAVAIALABLE: 6,
  CHECK_CLOSED: 7,
  /** Something has changed at the table; the check is to be looked at again. */
  CHECK_UPDATED: 8,
  GENERAL_FAILURE: 9,
  PAYMENT_FAILURE: 10,
  SITE_WEB_ONLY: 11,
  LOCATION_WEB_ONLY: 12,
  /** A check that a scanned code or a link was to open; `callInError` says what is wrong. */
  CALL_IN_FLOW_ERROR: 13,
  /** The check's items, before its payment. */
  VIEW_CHECK: 14,
  NO_CHECK_FOUND: 15,
  /** The table has several checks. */
  CHECK_ERROR: 16,
  /** On the way to the payment page, and to the check's items. */
  CHECKOUT_LOADING: 17,
  DIGITAL_CHECK_LOADING: 18,
  LARGE_PARTY_CHECKS_FOUND: 19,
} as const;
export type Route = (typeof Route)[keyof typeof Route];
