import type { PaymentDetail, PaymentGroup } from "../types/order-types";

/** The payments of a placed order, with the tips included in the amount. */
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
