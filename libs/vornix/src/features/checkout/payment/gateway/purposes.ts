/**
 * What an encryption key is requested for: an order, the account, a check, or buying gift cards.
 */
export type PaymentPurpose = "TOGO" | "PROFILE" | "MOBILE_PAY" | "GIFTCARD";
