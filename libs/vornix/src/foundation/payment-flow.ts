/** What the payment store is currently used for. */
export const PaymentFlow = {
  CHECKOUT: "CHECKOUT",
  GC_CHECKOUT: "GC_CHECKOUT",
  /** Paying a check at the table, found by the pay code printed on it. */
  MPAY_CLQ: "CLQ",
  /** Paying a check at the table, found by the table's code. */
  MPAY_TLQ: "TLQ",
  /** Paying a to-go order's check, found by the order's code. */
  MPAY_OPCIO: "OPCIO",
  /** Showing and changing the account's cards. */
  PROFILE: "PROFILE",
} as const;
export type PaymentFlow = (typeof PaymentFlow)[keyof typeof PaymentFlow];

export const PaymentMethods = { PAY_AT_RESTAURANT: "payatrest", ONLINE: "online" } as const;
export type PaymentMethods = (typeof PaymentMethods)[keyof typeof PaymentMethods];

export const OnlinePaymentTypes = {
  CREDIT_CARD: "cc",
  PAYPAL: "paypal",
  GOOGLE_PAY: "gp",
  APPLE_PAY: "ap",
  NONE: "none",
} as const;
export type OnlinePaymentTypes = (typeof OnlinePaymentTypes)[keyof typeof OnlinePaymentTypes];

/** Whether a to-go order is brought to the car (lotside) or picked up inside. */
export const PickupMethod = { LOTSIDE: "LOTSIDE", IN_RESTAURANT: "IN_RESTAURANT" } as const;
export type PickupMethod = (typeof PickupMethod)[keyof typeof PickupMethod];

/** Why an online payment has failed. */
export const FallbackReasonCode = {
  CC_TOKENIZATION_FAILURE: "CC_TOKENIZATION_FAILURE",
  ERROR_SESSION_TOKEN_FAILURE: "ERROR_SESSION_TOKEN_FAILURE",
  GOOGLEPAY_INIT_FAILURE: "GOOGLEPAY_INIT_FAILURE",
  APPLEPAY_INIT_FAILURE: "APPLEPAY_INIT_FAILURE",
  PAYPAL_INIT_FAILURE: "PAYPAL_INIT_FAILURE",
  GOOGLEPAY_KV_FAILURE: "GOOGLEPAY_KV_FAILURE",
  APPLEPAY_KV_FAILURE: "APPLEPAY_KV_FAILURE",
  PAYPAL_KV_FAILURE: "PAYPAL_KV_FAILURE",
} as const;
export type FallbackReasonCode = keyof typeof FallbackReasonCode;

/** Names of payment methods in analytics, by the server's payment class. */
export const MPAnalyticsPaymentMethod = {
  GIFT: "giftCard",
  CREDIT: "creditCard",
  PAYPAL: "PayPal",
  APPLEPAY: "ApplePay",
  GOOGLEPAY: "GooglePay",
} as const;
export type MPAnalyticsPaymentMethod =
  (typeof MPAnalyticsPaymentMethod)[keyof typeof MPAnalyticsPaymentMethod];

export const MOBILE_PAY_PAYMENT_CODE_LENGTH = 13;
