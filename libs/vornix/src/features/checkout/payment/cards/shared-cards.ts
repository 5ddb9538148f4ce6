import { runInAction } from "mobx";
import type { Payment } from "../payment";
import { chooseAgain, chosenCards } from "./chosen-cards";

/** An order and a table's check are paid with the same cards, each with its own choice of them. */
export function followCards(payment: Payment, { _creditCards, _giftCards }: Payment) {
  runInAction(() => {
    const isFirst = payment._creditCards.length === 0;
    const chosen = chosenCards(payment);
    payment._giftCards = _giftCards.map((entry) => ({ ...entry, isSelected: false }));
    payment._creditCards = _creditCards.map((entry) => ({
      ...entry,
      isSelected: false,
      paymentCVV: null,
    }));
    if (isFirst) payment.setDefaultCreditCard(_creditCards.map(({ card }) => card));
    chooseAgain(payment, chosen);
  });
}

/** For a payment whose cards have just changed. */
export function shareCards(payment: Payment) {
  const { orderPayment, mobilePay } = payment.rootStore;
  const other = payment === orderPayment ? mobilePay?.payment : orderPayment;
  if (other) followCards(other, payment);
}
