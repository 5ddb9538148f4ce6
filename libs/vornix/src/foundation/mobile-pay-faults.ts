/**
 * The server's error codes for loading a check. Some errors have two codes. The codes are
 * case-sensitive.
 */
export const MobilePayLoadCheckFailure = {
  TLQ_NOT_ENABLED_ERROR: "PS431",
  ERROR_PAYMENT_CODE_NOT_FOUND: "MP414",
  ERROR_CHECK_NOT_FOUND: "ERROR_CHECK_NOT_FOUND",
  checkNotFound: "PS430",
  ERROR_AVAILABLE_ON_APP: "MP415",
  ERROR_AVAILABLE_ON_WEB: "PS414",
  ERROR_CHECK_SATISFIED: "PS419",
  checkSatisfiedError: "PS420",
  ERROR_CHECK_CLOSED: "PS421",
  checkClosed: "PS422",
  ERROR_MOBILE_PAY_NOT_AVAILABLE: "MP416",
  ERROR_CHECK_TOTAL_THRESHOLD: "PS426",
  connectivityError: "PS423",
  tlqNoCheckFound: "PS424",
  tlqMultipleChecksFound: "PS428",
  tlqLargePartyChecksFound: "PS427",
  ERROR_CHECK_TOTAL_ZERO: "PS425",
  PAYMENT_CODE_BLANK: "MP414",
} as const;

/** The server's error codes for paying a check. */
export const MobilePayPaymentFailure = {
  "KRV-570": "KRV-570",
  KRV_570: "KRV_570",
  ERROR_CHECK_OVER_PAID: "ERROR_CHECK_OVER_PAID",
  ERROR_MERCHANT_ID_NOT_FOUND: "MERCHANTID_NOT_FOUND",
  paymentExceptions: "paymentExceptions",
  ERROR_GENERIC_PAYMENT_FAILURE: "ERROR_GENERIC_PAYMENT_FAILURE",
  dfpRejectType: "dfpRejectType",
  fraudPaymentToken: "fraudPaymentToken",
  ERROR_DFP_CHECK_LOCKED: "ERROR_DFP_CHECK_LOCKED",
  bamsErrorResponse: "bamsErrorResponse",
  ERROR_CHECK_NOT_FOUND: "ERROR_CHECK_NOT_FOUND",
  ERROR_CHECK_CLOSED: "ERROR_CHECK_CLOSED",
  ERROR_CHECK_VERSION_MISMATCH: "ERROR_CHECK_VERSION_MISMATCH",
  ERROR_CHECK_LOCKED: "ERROR_CHECK_LOCKED",
  sessionExpired: "sessionExpired",
  CHECK_NOT_LOADED: "CHECK_NOT_LOADED",
  ERROR_CHECK_NOT_LOADED: "ERROR_CHECK_NOT_LOADED",
  ERROR_CUSTOM_GRATUITY_THRESHOLD_EXCEEDS: "ERROR_CUSTOM_GRATUITY_THRESHOLD_EXCEEDS",
  SubmitOrderFail: "SubmitOrderFail",
} as const;

/** The server's error codes for applying a coupon to a check. */
export const MobilePayCouponErrors = {
  ERROR_KV_INVALID_COUPON: "CRT416",
  ERROR_BFAULT: "BFAULT",
  ERROR_TFAULT: "TFAULT",
  paymentExceptions: "paymentExceptions",
  ERROR_GENERIC_PAYMENT_FAILURE: "ERROR_GENERIC_PAYMENT_FAILURE",
  ERROR_GENERIC_COUPON_FAILURE: "ERROR_GENERIC_COUPON_FAILURE",
  ERROR_COUPON_MANUAL_OVERRIDE: "ERROR_COUPON_MANUAL_OVERRIDE",
  ERROR_CHECK_NOT_FOUND: "ERROR_CHECK_NOT_FOUND",
  checkNotFound: "checkNotFound",
  ERROR_CHECK_CLOSED: "ERROR_CHECK_CLOSED",
  closedCheck: "closedCheck",
  ERROR_CHECK_SATISFIED: "ERROR_CHECK_SATISFIED",
  checkSatisfiedError: "checkSatisfiedError",
  couponExceptions: "couponExceptions",
  ERROR_COUPON_NOT_APPLICABLE: "ERROR_COUPON_NOT_APPLICABLE",
  ERROR_INVALID_COUPON: "ERROR_INVALID_COUPON",
  ERROR_CHECK_LOCKED: "ERROR_CHECK_LOCKED",
  ERROR_CHECK_VERSION_MISMATCH: "ERROR_CHECK_VERSION_MISMATCH",
  lockOrderError: "lockOrderError",
} as const;
