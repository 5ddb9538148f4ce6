import type { CardField } from "vornix/core/account/card-errors";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { Payment } from "../payment";

const cardFields: CardField[] = ["firstAndLastName", "cardNumber", "expiry", "cvv"];
const wholeAddress: CardField[] = ["addressLineOne", "zipCode", "city", "state", "country"];

/** Returns the topmost invalid field of the card form. */
export function firstInvalidField({ errors, fullAVSEnabled }: CreditCardModel) {
  const address: CardField[] = fullAVSEnabled ? wholeAddress : ["zipCode"];
  return [...cardFields, ...address].find((field) => errors[field]);
}

/** Returns the scroll target for the first missing detail, or undefined if the payment is valid. */
export function paymentProblem(payment: Payment): string | undefined {
  const { selectedCreditCard, paymentCVVEnabled, activeOtherOptionTab } = payment;
  if (payment.isValid) return undefined;
  if (selectedCreditCard && paymentCVVEnabled) return "savedCardCode";
  const isEnteringCard = activeOtherOptionTab === "cc" && !payment.isCCPaymentDisabled;
  return (isEnteringCard && firstInvalidField(payment.creditCardInfo)) || "paymentMethods";
}
