import type { Payment } from "../payment";

/** Returns the selected cards, for `chooseAgain`. */
export const chosenCards = ({ _creditCards, _giftCards }: Payment) => ({
  creditCard: _creditCards
    .filter((entry) => entry.isSelected)
    .map((entry) => ({ ...entry }))
    .at(0),
  giftCards: _giftCards
    .filter((entry) => entry.isSelected)
    .sort((a, b) => a.selectionOrder - b.selectionOrder),
});

/** Selects the cards again, except removed ones and gift cards without a balance. */
export function chooseAgain(payment: Payment, chosen: ReturnType<typeof chosenCards>) {
  const { creditCard, giftCards } = chosen;
  payment.deSelectGiftCards();
  for (const earlier of giftCards) {
    const { giftCardNumber } = earlier.card;
    let entry = payment._giftCards.find(({ card }) => card.giftCardNumber === giftCardNumber);
    // The account's list doesn't include a card that the guest has entered without saving it.
    if (!entry && !earlier.isSavedCard) {
      payment._giftCards.push(earlier);
      entry = earlier;
    }
    if (entry && entry.card.giftCardBalance > 0) payment.selectGiftCard(entry, true);
  }
  const token = creditCard?.card.paymentCardToken;
  const entry = payment._creditCards.find(({ card }) => card.paymentCardToken === token);
  if (!creditCard || !entry) return;
  payment.selectCreditCard(entry);
  entry.paymentCVV = creditCard.paymentCVV;
}
