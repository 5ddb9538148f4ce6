/** How a payment on a table check was made. */
export const PaymentMethod = {
  GIFT_CARD: "GIFT_CARD",
  CREDIT_CARD: "CREDIT_CARD",
  APPLE_PAY: "APPLE_PAY",
  GOOGLE_PAY: "GOOGLE_PAY",
} as const;
