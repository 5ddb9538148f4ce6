export const APIHeaders = {
  X_Source_Channel: "X-Source-Channel",
  X_Concept_Code: "X-Concept-Code",
  Authorization: "Authorization",
} as const;

export const ApplePayAuthMethod = { SUPPORTS_3DS: "supports3DS" } as const;

export const ApplePayCardNetwork = {
  AMEX: "amex",
  DISCOVER: "discover",
  JCB: "jcb",
  MASTERCARD: "masterCard",
  VISA: "visa",
  INTERAC: "interac",
} as const;

export const PaymentMethods = {
  PAY_ONLINE: "PAY_ONLINE",
  PAY_REST: "PAY_REST",
  BOTH: "BOTH",
} as const;

export const AuthAction = {
  CREATE_ACCOUNT: "create-account",
  LOGOUT: "logout",
  LOGIN: "login",
} as const;

/** Parts of the servers' error codes and messages. */
export const TOGO_DELIVERY_FLOW_ERRORS = {
  CREATEQUOTE: "CREATEQUOTE-",
  CREATEDELIVERY: "CREATEDELIVERY-",
  USED_QUOTE: "used_quote",
  QUOTE_EXPIRED: "Quote has expired",
  KRV_100: "KRV-100",
  KRV_102: "KRV-102",
  KRV_103: "KRV-103",
  KRV_570: "KRV-570",
  CHECK_NOT_FOUND_BY_ORDER_ID: "CheckServiceCheckNotFoundByOrderID",
  CRT_448: "CRT448",
  UPDATE_DELIVERY_ERROR_NO_RETRY: "UPDATEDELIVERYERROR-NO-RETRY",
  CRT_426: "CRT426",
  DSP0007: "DSP0007",
} as const;

export const TOGO_DELIVERY_FLOW_PAYMENT_ERRORS = {
  CCPayAuthFail: "OrderService-CCPayAuth-Fail",
  GCPayAuthFail: "OrderService-GCPayAuth-Fail",
  PaymentIncomplete: "OrderService-Paymt-Incomplete",
  PaymentUnpaid: "OrderService-Paymt-Unpaid",
} as const;

export const TOGO_DELIVERY_FLOW_ERROR_MESSAGES = {
  USED_QUOTE: "Your quote might have expired, please try again.",
} as const;
