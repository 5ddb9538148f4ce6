/** Where the form for a card was opened from. */
export const CreditCardFlowSource = { USER_PROFILE: "USER_PROFILE", PAYMENT: "PAYMENT" } as const;
export type CreditCardFlowSource = (typeof CreditCardFlowSource)[keyof typeof CreditCardFlowSource];

/** What the form does with the card. */
export enum CREDIT_CARD_FORM_FLOW {
  ADD = 0,
  UPDATE = 1,
  DELETE = 2,
}

/** The maximum number of digits of a credit card or gift card number. */
export const DEFAULT_MAX_CC_NUMBER_LENGTH = 16;
