interface SavedGiftCard {
  card?: {
    giftCardInfoId?: number | string | null;
    giftCardBalance?: number | string | null;
    giftCardNumber?: string | null;
  } | null;
}

/** Returns what the account shows of a saved gift card. */
export function getGiftCardDataObjForUI({ card }: SavedGiftCard) {
  return {
    id: String(card?.giftCardInfoId ?? ""),
    availBalance: String(card?.giftCardBalance ?? ""),
    cardNo: card?.giftCardNumber ?? "",
  };
}
