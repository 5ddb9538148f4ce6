import { runInAction } from "mobx";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import type { Payment } from "../payment";
import { chooseAgain, chosenCards } from "./chosen-cards";
import type { GiftCardEntry } from "./gift-card-entry";

/* Orders and Mobile Pay have separate payment stores, each with its own selection of cards. */

/**
 * Copies the card lists without the selection. `to` also keeps the gift cards that were entered
 * only there.
 */
export function copyCards(from: Payment, to: Payment) {
  const isListed = ({ card }: GiftCardEntry) =>
    from._giftCards.some((entry) => entry.card.giftCardNumber === card.giftCardNumber);
  runInAction(() => {
    const isFirstList = to._creditCards.length === 0;
    const chosen = chosenCards(to);
    const typed = to._giftCards.filter((entry) => !entry.isSavedCard && !isListed(entry));
    const giftCards = from._giftCards.map((entry) => ({ ...entry, isSelected: false }));
    to._giftCards = [...giftCards, ...typed];
    to._creditCards = from._creditCards.map((entry) => ({
      ...entry,
      isSelected: false,
      paymentCVV: null,
    }));
    if (isFirstList) to.setDefaultCreditCard(from._creditCards.map(({ card }) => card));
    chooseAgain(to, chosen);
  });
}

/** Copies a payment's cards to the other payment store. */
export function shareCards(payment: Payment) {
  const { orderPayment, mobilePay } = payment.rootStore;
  const other = payment === orderPayment ? mobilePay?.payment : orderPayment;
  if (other) copyCards(payment, other);
}

const requests = new WeakMap<object, { giftCards: LatestRequest; creditCards: LatestRequest }>();

/**
 * Both payment stores share these guards, so that neither replaces the lists with an older
 * response.
 */
export function cardRequestsOf({ user }: Root) {
  const known = requests.get(user);
  if (known) return known;
  const created = { giftCards: new LatestRequest(), creditCards: new LatestRequest() };
  requests.set(user, created);
  return created;
}
