import type { Payment } from "../payment";

/** The cards that the guest has chosen to pay with, whatever becomes of the lists. */
export const chosenCards = ({ _creditCards, _giftCards }: Payment) => ({
  creditCard: _creditCards.filter((entry) => entry.isSelected).map((entry) => ({ ...entry }))[0],
  giftCards: _giftCards
    .filter((entry) => entry.isSelected)
    .sort((a, b) => a.selectionOrder - b.selectionOrder),
});

/** Chooses them again, as far as they are still there and hold something. */
export function chooseAgain(payment: Payment, chosen: ReturnType<typeof chosenCards>) {
  const { creditCard, giftCards } = chosen;
  payment.deSelectGiftCards();
  for (const { card } of giftCards) {
    const isOpen = payment._giftCards.some(
      (entry) =>
        entry.card.giftCardNumber === card.giftCardNumber && entry.card.giftCardBalance > 0,
    );
    if (isOpen) payment.selectGiftCard({ card }, true);
  }
  if (!creditCard) return;
  payment.selectCreditCard(creditCard);
  const entry = payment._creditCards.find(({ isSelected }) => isSelected);
  if (entry) entry.paymentCVV = creditCard.paymentCVV;
}
