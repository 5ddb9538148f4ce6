/*
 * Describes the card form as pages see it: writable fields, values derived from them, and a few
 * actions. Assigning the number, expiry or security code normalises the text and drops the payment
 * token, so a token has to be requested after the last of these changes. The derived members
 * follow the fields without a separate validation step.
 */
import type { BillingAddress } from "vornix/api/types/payment-types";
import type { CREDIT_CARD_FORM_FLOW } from "vornix/foundation/card-form";
import type { CardField } from "./card-errors";
import type { CardToken } from "./credit-card-model";

/** The group's own pages use these members. */
export interface CreditCardModelInterface {
  firstAndLastName: string;
  zipCode: string;
  addressLine1: string;
  addressLine2: string;
  city: string;
  state: string;
  country: string;
  saveCreditCard: boolean;
  agreeDisclaimer: boolean;
  isDefault: boolean;
  saveCardMandateEnabled: boolean;
  fullAVSEnabled: boolean;
  fullAVSEnabledMandate: boolean;
  isEditingCreditCard: boolean;
  savedCardPaymentToken: string;
  savedCardType: string;
  cardIndexToLoadDetails: number | null;
  creditCardFormFlow: CREDIT_CARD_FORM_FLOW | null;
  paymentToken: CardToken | null;
  errorsYPosition: Partial<Record<CardField, number>>;
  /**
   * Reads back with hyphens; `card.cardNumber` has the bare digits.
   */
  cNumber: string;
  expiry: string;
  cvv: string;
  /**
   * A view of the six address fields: assigning it overwrites them all, with an empty string for
   * each missing part.
   */
  billingAddress: BillingAddress;
  readonly firstName: string;
  readonly lastName: string;
  readonly numberValidationInfo: { card: { type: string } };
  /**
   * The saved type while a saved card is edited, otherwise the type recognised from the number, or
   * an empty string.
   */
  readonly cardType: string;
  /**
   * Counts the hyphens too: 15 digits and 2 hyphens give 17 for American Express.
   */
  readonly maxLength: number;
  readonly cardCVVLabel: string;
  /**
   * Falls back to 3 while the card type is unknown.
   */
  readonly cardCVVLength: number;
  readonly card: { cardNumber: string; expMonth: string; expYear: string; nameOnCard: string };
  readonly cardAccount: object;
  readonly cardAccountRSA: object;
  readonly isCardNumberValid: boolean;
  readonly isCardExpiryValid: boolean;
  readonly isCardCVVValid: boolean;
  readonly checkIfZipValid: boolean;
  readonly isAddressLine1Valid: boolean;
  readonly isCityValid: boolean;
  readonly errors: Partial<
    Record<
      | "zipCode"
      | "state"
      | "country"
      | "city"
      | "firstAndLastName"
      | "cardNumber"
      | "expiry"
      | "cvv"
      | "addressLineOne",
      string
    >
  >;
  readonly isValid: boolean;
  readonly isCreditCardFormDetailsEmpty: boolean;
  readonly isCCError: boolean;
  setErrorsYPosition: (field: CardField, position: number) => void;
  /**
   * Takes no argument and can't switch editing off; `resetCreditCardModel` does that.
   */
  setIsEditingCreditCard: () => void;
  setPaymentTokenToNull: () => void;
  resetCreditCardFormFlow: () => void;
  /**
   * Holds one handler: a second registration replaces the first.
   */
  registerOnCCNameChangeHandler: (handler: (firstName: string, lastName: string) => void) => void;
  /**
   * Pages must call this themselves, as a change of the name doesn't notify the handler.
   */
  onUpdateCCName: () => void;
  /**
   * Keeps the name handler, `cardIndexToLoadDetails` and `saveCardMandateEnabled`.
   */
  resetCreditCardModel: () => void;
}
