import type { GiftCardEntry } from "../cards/gift-card-entry";

/** The services expect a number, or a text if JavaScript might round the number. */
function numberOf(giftCardNumber: string): number | string {
  const digits = giftCardNumber.replaceAll("-", "");
  return Number.isSafeInteger(Number(digits)) ? Number(digits) : digits;
}

export const giftCardPayments = (applied: GiftCardEntry[]) => ({
  giftCards: applied.map(({ card, proratedAmount, proratedTip }) => ({
    giftCardNumber: numberOf(card.giftCardNumber),
    amount: proratedAmount,
    tipAmount: proratedTip,
  })),
});
