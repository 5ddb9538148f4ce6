import type { SavedCreditCard, SavedPayments } from "../../types/payment-types";
import type { Envelope } from "../service";

/** Reads the answers that list the guest's saved cards; the rest of each passes unchanged. */

type Answer = Envelope<SavedPayments | undefined>;

export const giftCardAnswer = ({ response }: Answer): SavedPayments => ({ ...response });

export const paymentMethodsAnswer = ({ response }: Answer): SavedPayments => ({
  ...response,
  creditCards: response?.creditCards?.map(withName),
});

export const creditCardAnswer = ({ response }: Envelope<SavedPayments>): SavedPayments => ({
  ...response,
  creditCards: response.creditCards?.map(withName),
});

function withName(card: SavedCreditCard): SavedCreditCard {
  const { firstName, lastName } = card.billingAddress ?? {};
  return { ...card, nameOnCard: `${firstName ?? ""} ${lastName ?? ""}` };
}
