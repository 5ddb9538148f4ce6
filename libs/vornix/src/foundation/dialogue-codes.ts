import { PaymentFlow } from "./payment-flow";

/**
 * Codes that payment's error dialogs show for the help desk. Digits for the platform and the flow
 * are put before them. Several names share a code.
 */
export const DialogueCodes = {
  PAYMENT_LOCK_ORDER_ERROR: "001",
  CHECK_NOT_FOUND: "011",
  MULTIPLE_CHECKS_FOUND: "012",
  ERROR_CHECK_VERSION_MISMATCH: "013",
  LARGE_PARTY_CHECKS_FOUND: "014",
  ERROR_CHECK_TOTAL_ZERO: "015",
  CHECK_CLOSED: "111",
  PAYMENT_CLOSED_CHECK: "111",
  PAYMENT_INVALID_CODE_ERROR: "191",
  PAYMENT_CODE_REGEX_VALIDATION: "201",
  PAYMENT_CODE_INVALID_API: "202",
  PAYMENT_FAILURE_THRESHOLD_ERROR: "310",
  ERROR_SESSION_EXPIRY: "321",
  ERROR_APPLY_COUPON_FAILURE: "340",
  ERROR_REMOVE_COUPON: "341",
  ERROR_COUPON_NOT_APPLICABLE_OR_INVALID: "342",
  PAYPAL_PAYMENT_FAILED: "412",
  PAYPAL_AUTHORIZATION_FAILED: "413",
  PAYPAL_PAYMENT_CANCELLED: "414",
  APPLE_PAY_PAYMENT_FAILED: "422",
  APPLE_PAY_AUTHORIZATION_FAILED: "423",
  APPLE_PAY_PAYMENT_CANCELLED: "424",
  GOOGLE_PAY_PAYMENT_FAILED: "432",
  GOOGLE_PAY_AUTHORIZATION_FAILED: "433",
  GOOGLE_PAY_PAYMENT_CANCELLED: "434",
  PAYMENT_DFP_REJECT: "444",
  ERROR_CC_TOKENIZATION_BUSINESS_FAULT: "451",
  ERROR_CC_TOKENIZATION_TECHNICAL_FAILURE: "452",
  ERROR_ORDER_SESSION_TOKEN_FAILURE: "453",
  ERROR_PAY_AT_RESTAURANT_NOT_SUPPORTED: "454",
  ERROR_INVALID_ORDER_TOTAL: "455",
  ERROR_CHECK_NOT_LOADED: "456",
  ERROR_ERROR_CHECK_OVER_PAID: "471",
  ERROR_MERCHANT_ID_NOT_FOUND: "472",
  ERROR_GENERIC_PAYMENT_FAILURE: "473",
  ERROR_PAYMENT_EXCEPTIONS: "474",
  ERROR_FRAUD_PAYMENT_TOKEN: "475",
  ERROR_DFP_CHECK_LOCKED: "476",
  ERROR_BAMS_ERROR_RESPONSE: "477",
  ERROR_KRV_570: "478",
  CONNECTIVITY_ERROR: "501",
  PAYMENT_CONNECTIVITY_ERROR: "501",
  ERROR_AVAILABLE_ON_APP: "557",
  ERROR_AVAILABLE_ON_WEB: "558",
  ERROR_MOBILE_PAY_NOT_AVAILABLE: "559",
  CHECK_SATISFIED: "601",
  ERROR_SHORT_TOKEN_SUMMARY: "645",
  ERROR_SHORT_TOKEN_MISSING: "646",
  CHECK_ALREADY_PAID: "666",
  ERROR_CASE_MISSING: "667",
  TLQ_NOT_ENABLED_ERROR: "668",
  ERROR_FAULTS_NOT_HANDLED: "669",
  FRAUD_SUSPICION_LOCK: "701",
  PAYMENT_LOAD_CHECK_ERROR: "701",
  SEND_MAIL_RECEIPT_SUCCESS: "722",
  ERROR_SEND_MAIL_RECEIPT_FAILED: "723",
  ERROR_SUBMIT_ORDER_FAIL: "802",
  PAYMENT_CODE_BLACKLISTED_IN_APP: "810",
  CHARGE_BACK_GUEST: "901",
  ERROR_CUSTOM_GRATUITY_THRESHOLD_EXCEEDS: "979",
  MAX_THRESHOLD_ERROR: "999",
} as const;
export type DialogueCode = (typeof DialogueCodes)[keyof typeof DialogueCodes];

/** Shown for capacity errors of a submitted order that offer the guest no alternative. */
export const CheckoutDialogueCodes = { ERROR_CASE_MISSING: "001" } as const;

const flowDigits: Readonly<Record<string, string>> = {
  [PaymentFlow.CHECKOUT]: "14",
  [PaymentFlow.GC_CHECKOUT]: "3",
  [PaymentFlow.MPAY_CLQ]: "21",
  [PaymentFlow.MPAY_TLQ]: "22",
  [PaymentFlow.MPAY_OPCIO]: "23",
};

/** The code as dialogs show it: "121011" for "011" in the app while paying by pay code. */
export function getDialogueCode(dialogue: {
  errorCodeToAppend: string;
  isPlatformMobileApp: boolean;
  paymentFlow?: PaymentFlow | null;
}): string {
  const platform = dialogue.isPlatformMobileApp ? "1" : "2";
  return platform + (flowDigits[dialogue.paymentFlow ?? ""] ?? "2") + dialogue.errorCodeToAppend;
}
