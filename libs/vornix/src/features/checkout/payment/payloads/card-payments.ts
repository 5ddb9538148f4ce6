import type { BillingAddress, SavedCreditCard } from "vornix/api/types/payment-types";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { AuthAndTipAmounts } from "../payment-amounts";

/**
 * A card as an order or a check is paid with it. `paymentCVV` is there for the check of the
 * security code only: whoever sends the record to an order or a check takes it out.
 */
export interface CardPayment {
  amount: number;
  tipAmount: number;
  paymentCardToken: string | undefined;
  creditCardType: string | undefined;
  expirationMonth: number;
  expirationYear: number;
  cardAlias: string;
  billingAddress: BillingAddress;
  acceptClientType: string;
  cardOnFile: boolean;
  isDefault: boolean;
  saveCardToProfile: boolean;
  paymentCVV?: string | null;
}

export const lastFour = (text: string | undefined) => text?.slice(-4) ?? "";

interface Holder {
  firstName?: string;
  lastName?: string;
}

export const savedCardPayment = (
  card: SavedCreditCard,
  paymentCVV: string | null,
  { authAmount, tipAmount }: AuthAndTipAmounts,
  holder: Holder | null,
  acceptClientType: string,
): CardPayment => ({
  amount: authAmount,
  tipAmount,
  paymentCardToken: card.paymentCardToken,
  creditCardType: card.creditCardType,
  expirationMonth: Number(card.expirationMonth),
  expirationYear: Number(card.expirationYear),
  cardAlias: lastFour(card.paymentCardToken),
  billingAddress: addressOf(holder, card.billingAddress),
  acceptClientType,
  cardOnFile: true,
  isDefault: Boolean(card.isDefault),
  saveCardToProfile: false,
  paymentCVV,
});

export const enteredCardPayment = (
  form: CreditCardModel,
  { authAmount, tipAmount }: AuthAndTipAmounts,
  acceptClientType: string,
): CardPayment => ({
  amount: authAmount,
  tipAmount,
  paymentCardToken: form.paymentToken?.paymentToken,
  creditCardType: form.paymentToken?.cardType,
  expirationMonth: Number(form.card.expMonth),
  expirationYear: Number(form.card.expYear),
  cardAlias: lastFour(form.card.cardNumber),
  billingAddress: form.billingAddress,
  acceptClientType,
  paymentCVV: form.cvv,
  cardOnFile: form.saveCreditCard,
  isDefault: form.isDefault,
  saveCardToProfile: form.saveCreditCard,
});

/** A saved card in the edit form, whose security code is to be checked: nothing is paid. */
export const editedCard = (form: CreditCardModel, acceptClientType: string): CardPayment => ({
  amount: 0,
  tipAmount: 0,
  paymentCardToken: form.savedCardPaymentToken,
  creditCardType: form.savedCardType,
  expirationMonth: Number(form.card.expMonth),
  expirationYear: Number(form.card.expYear),
  cardAlias: lastFour(form.savedCardPaymentToken),
  billingAddress: addressOf(form, form.billingAddress),
  paymentCVV: form.cvv,
  acceptClientType,
  cardOnFile: true,
  isDefault: form.isDefault,
  saveCardToProfile: true,
});

/** The names on the card count before those of the account. */
const addressOf = (holder: Holder | null, address?: BillingAddress): BillingAddress => ({
  firstName: holder?.firstName,
  lastName: holder?.lastName,
  ...address,
});

/** For an order or a check: the security code goes no further than its own check. */
export const cardEntry = ({ paymentCVV: _, ...payment }: CardPayment) => ({
  transType: "TOG",
  creditCards: [payment],
});
