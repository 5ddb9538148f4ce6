import type { CreditCardModel } from "./credit-card-model";

/** Returns the form's card in the payment gateway's format. Nothing is encrypted yet. */
export function gatewayAccount(form: CreditCardModel) {
  const { cardNumber, expMonth, expYear, nameOnCard } = form.card;
  const street = {
    streetAddress: form.addressLine1,
    locality: form.city,
    region: form.state,
    country: form.country,
  };
  return {
    credit: {
      cardNumber,
      securityCode: form.cvv,
      expiryDate: { month: expMonth, year: expYear },
      cardType: form.cardType,
      nameOnCard,
      billingAddress: { ...(form.fullAVSEnabled && street), postalCode: form.zipCode },
    },
  };
}
