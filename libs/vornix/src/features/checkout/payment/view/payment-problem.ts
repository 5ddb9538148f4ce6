import type { CardField } from "vornix/core/account/card-errors";
import type { CreditCardModel } from "vornix/core/account/credit-card-model";
import type { Payment } from "../payment";

const cardFields: CardField[] = ["firstAndLastName", "cardNumber", "expiry", "cvv"];
const wholeAddress: CardField[] = ["addressLineOne", "zipCode", "city", "state", "country"];

/** The highest one on the screen. */
export function firstInvalidField({ errors, fullAVSEnabled }: CreditCardModel) {
  const address: CardField[] = fullAVSEnabled ? wholeAddress : ["zipCode"];
  return [...cardFields, ...address].find((field) => errors[field]);
}

/**
 * What keeps the guest from paying, as the name of the place to scroll to; nothing when the payment
 * is complete.
 */
export function paymentProblem(payment: Payment): string | undefined {
  const { selectedCreditCard, paymentCVVEnabled, activeOtherOptionTab } = payment;
  if (payment.isValid) return undefined;
  if (selectedCreditCard && paymentCVVEnabled) return "savedCardCode";
  const isEnteringCard = activeOtherOptionTab === "cc" && !payment.isCCPaymentDisabled;
  return (isEnteringCard && firstInvalidField(payment.creditCardInfo)) || "paymentMethods";
}
