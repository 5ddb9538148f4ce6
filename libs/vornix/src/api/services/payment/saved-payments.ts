import type { SavedCreditCard, SavedPayments } from "../../types/payment-types";
import type { Envelope } from "../service";

/* Functions that read the guest's saved cards from a response. */

type Body = Envelope<SavedPayments | undefined>;

export const readGiftCards = ({ response }: Body): SavedPayments => ({ ...response });

export const readSavedPayments = ({ response }: Body): SavedPayments => ({
  ...response,
  creditCards: response?.creditCards?.map(withName),
});

export const readCreditCards = ({ response }: Envelope<SavedPayments>): SavedPayments => ({
  ...response,
  creditCards: response.creditCards?.map(withName),
});

function withName(card: SavedCreditCard): SavedCreditCard {
  const { firstName, lastName } = card.billingAddress ?? {};
  return { ...card, nameOnCard: `${firstName ?? ""} ${lastName ?? ""}` };
}
