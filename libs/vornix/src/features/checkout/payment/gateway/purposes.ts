/** What a card operation is for: an order, the account, a table's check, or buying gift cards. */
export type PaymentPurpose = "TOGO" | "PROFILE" | "MOBILE_PAY" | "GIFTCARD";
