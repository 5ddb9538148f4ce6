import type { PaymentDetail, PaymentGroup } from "../types/order-types";

/** Returns the payments of a placed order. `amount` includes the tips. */
export const paymentDetails = (groups?: PaymentGroup[] | null): PaymentDetail[] =>
  (groups ?? []).map((group) => ({
    creditCardType: group.creditCardType,
    amount: sumOfAmounts(group.amount, group.tipAmount, group.paygrpTipAmount),
    paygrpTipAmount: group.paygrpTipAmount,
    tipAmount: group.tipAmount,
    paymentMethod: group.paymentMethod,
    paymentCardToken: group.paymentCardToken,
    giftCardNumber: group.giftCardNumber,
    giftCardType: group.giftCardType,
    walletType: group.walletType,
  }));

/** Adds the amounts in cents to avoid rounding errors. */
export const sumOfAmounts = (...amounts: (number | null | undefined)[]) =>
  amounts.reduce<number>((cents, amount) => cents + Math.round(Number(amount ?? 0) * 100), 0) / 100;
