/**
 * Turns a saved gift card into three texts for display. Missing values become empty, but a balance
 * of 0 stays "0".
 */
interface SavedGiftCard {
  card?: {
    giftCardInfoId?: number | string | null;
    giftCardBalance?: number | string | null;
    giftCardNumber?: string | null;
  } | null;
}

export function getGiftCardDataObjForUI({ card }: SavedGiftCard) {
  return {
    id: String(card?.giftCardInfoId ?? ""),
    availBalance: String(card?.giftCardBalance ?? ""),
    cardNo: card?.giftCardNumber ?? "",
  };
}
