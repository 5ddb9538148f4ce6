interface SavedGiftCard {
  card?: {
    giftCardInfoId?: number | string | null;
    giftCardBalance?: number | string | null;
    giftCardNumber?: string | null;
  } | null;
}

/** What the tiles of the account's gift cards show. */
export function getGiftCardDataObjForUI({ card }: SavedGiftCard) {
  return {
    id: String(card?.giftCardInfoId ?? ""),
    availBalance: String(card?.giftCardBalance ?? ""),
    cardNo: card?.giftCardNumber ?? "",
  };
}
