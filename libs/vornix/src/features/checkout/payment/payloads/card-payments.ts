import type { BillingAddress, SavedCreditCard } from "vornix/api/types/payment-types";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { AuthAndTipAmounts } from "../payment-amounts";

/**
 * A payment by card. `paymentCVV` is only for validating the security code, and must never be sent
 * with the payment.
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

/** The saved card in the edit form, for validating its security code. It pays nothing. */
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

/** Names in the billing address replace the holder's. */
const addressOf = (holder: Holder | null, address?: BillingAddress): BillingAddress => ({
  firstName: holder?.firstName,
  lastName: holder?.lastName,
  ...address,
});

/** The card's entry in the payments of an order or a check. Leaves out the security code. */
export const cardEntry = ({ paymentCVV: _, ...payment }: CardPayment) => ({
  transType: "TOG",
  creditCards: [payment],
});
