import type { CheckPayment } from "vornix/api/types/check-types";
import { toCents, toDollars } from "vornix/features/checkout/payment/amounts/cents";

const wallets = ["GOOGLEPAY", "APPLEPAY", "PAYPAL"] as const;

/** A payment that has already been made on the check. */
export interface PreAppliedPayment {
  /** "OTHER" is cash, or anything else without a card. */
  type: "CREDIT_CARD" | "GIFT_CARD" | (typeof wallets)[number] | "OTHER";
  amount?: number;
  tipAmount?: number;
  cardName?: string;
  /** For credit cards, only the last four digits. */
  cardNumber?: string;
}

/** Looks for a wallet first, because a payment by wallet can also contain a card. */
function kindOf({ paymentAccount, paymentClassification }: CheckPayment) {
  const { creditCard, giftCard } = paymentAccount ?? {};
  const wallet = wallets.find((name) => name === paymentClassification);
  if (wallet) return { type: wallet };
  if (creditCard) {
    const cardNumber = creditCard.token?.value?.slice(-4);
    return { type: "CREDIT_CARD", cardName: creditCard.cardName, cardNumber } as const;
  }
  if (giftCard) {
    const { cardName, cardNumber } = giftCard;
    return { type: "GIFT_CARD", cardName, cardNumber } as const;
  }
  return { type: "OTHER" } as const;
}

const sumOf = (amounts: (number | undefined)[]) =>
  toDollars(amounts.reduce<number>((sum, amount) => sum + toCents(amount), 0));

export function preAppliedPayments(items: CheckPayment[] | undefined) {
  const payments = (items ?? []).map(
    (item): PreAppliedPayment => ({
      ...kindOf(item),
      amount: item.amount?.value,
      tipAmount: item.tipAmount?.value,
    }),
  );
  return {
    payments,
    cumulativeAmount: sumOf(payments.map(({ amount }) => amount)),
    cumulativeTip: sumOf(payments.map(({ tipAmount }) => tipAmount)),
  };
}
