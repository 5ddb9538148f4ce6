/*
 * Turns the state of a card form into messages by pairing each field's text with a check. The
 * checks read the model's own validity getters, and the model exposes the result as its `errors`
 * and derives `isValid` from it.
 */
import type { FieldErrors } from "../forms/field-errors";
import type { CreditCardModel } from "./credit-card-model";

/**
 * The keys define `CardField`, so a new message doesn't compile until it has a check below. Their
 * order is also the order of the reported errors.
 */
const messages = {
  firstAndLastName: "Please enter the name on your card",
  cardNumber: "Please enter a valid card number",
  expiry: "Please enter a valid expiry date",
  cvv: "Please enter a valid security code",
  zipCode: "Please enter a valid zip or postal code",
  addressLineOne: "Please enter a valid address",
  city: "Please enter a valid city",
  state: "Please select a state or province",
  country: "Please select a country",
};

export type CardField = keyof typeof messages;

/** Returns an error message for each invalid field. A saved card's number isn't checked. */
export function cardErrors(card: CreditCardModel): FieldErrors<CardField> {
  // Without the full address check, the street, city, state and country count as valid even when
  // empty; the zip code is checked in either case.
  const isValid: Record<CardField, boolean> = {
    firstAndLastName: card.firstAndLastName.trim() !== "",
    cardNumber: card.isEditingCreditCard || card.isCardNumberValid,
    expiry: card.isCardExpiryValid,
    cvv: card.isCardCVVValid,
    zipCode: card.checkIfZipValid,
    addressLineOne: !card.fullAVSEnabled || card.isAddressLine1Valid,
    city: !card.fullAVSEnabled || card.isCityValid,
    state: !card.fullAVSEnabled || card.state !== "",
    country: !card.fullAVSEnabled || card.country !== "",
  };
  const fields = Object.entries(messages) as [CardField, string][];
  // A valid field gets no key at all, so a complete card gives an empty object.
  return Object.fromEntries(fields.filter(([field]) => !isValid[field]));
}
