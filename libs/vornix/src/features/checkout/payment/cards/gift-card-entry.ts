import type { SavedGiftCard } from "vornix/api/types/payment-types";
import type { GiftCardModel } from "../../forms/gift-card-model";

/** A gift card in a payment's list: a saved one, or one that the guest has entered. */
export interface GiftCardEntry {
  card: SavedGiftCard;
  /** This and the next two amounts are in dollars. Only `appliedGiftCards` sets them. */
  amountUsed: number;
  proratedAmount: number;
  proratedTip: number;
  /** Selected cards pay in this order, the lowest first. */
  selectionOrder: number;
  isVisible: boolean;
  isSelected: boolean;
  isDisabled: boolean;
  isSavedCard: boolean;
}

const isEmpty = ({ giftCardBalance }: SavedGiftCard) => giftCardBalance <= 0;

const entryOf = (card: SavedGiftCard, isSavedCard: boolean): GiftCardEntry => ({
  card,
  amountUsed: 0,
  proratedAmount: 0,
  proratedTip: 0,
  selectionOrder: 0,
  isVisible: true,
  isSelected: false,
  isDisabled: isSavedCard && isEmpty(card),
  isSavedCard,
});

export const savedGiftCard = (card: SavedGiftCard) => entryOf(card, true);

export function enteredGiftCard(form: GiftCardModel, isSavedCard: boolean): GiftCardEntry {
  const card = {
    giftCardBalance: form.gcBalance ?? 0,
    giftCardInfoId: form.giftCardID ?? String(Date.now()),
    giftCardName: form.rawGCNumber,
    giftCardNumber: form.rawGCNumber,
  };
  return { ...entryOf(card, isSavedCard), isDisabled: false };
}

/** Updates a card that is entered again: its balance may have changed, and it may be saved now. */
export function renewGiftCard(known: GiftCardEntry, form: GiftCardModel, isSavedCard: boolean) {
  known.card = {
    ...known.card,
    giftCardBalance: form.gcBalance ?? 0,
    giftCardInfoId: form.giftCardID ?? known.card.giftCardInfoId,
  };
  known.isSavedCard ||= isSavedCard;
  known.isDisabled = known.isSavedCard && isEmpty(known.card);
}
