import moment from "moment";
import type { SavedCreditCard } from "vornix/api/types/payment-types";

/** A card of the guest's account that can be chosen to pay with. */
export interface SavedCardEntry {
  /** Its place in the list that the service gave. */
  index: number;
  card: SavedCreditCard;
  proratedAmount: number;
  proratedTip: number;
  isDisabled: boolean;
  isSelected: boolean;
  isVisible: boolean;
  /** What the guest types to prove that the card is at hand. */
  paymentCVV: string | null;
  hasExpired: boolean;
  isDefault: boolean;
}

/** A card is good until its month is over. A date that can't be read is left to the bank. */
export function hasExpired({ expirationYear, expirationMonth }: SavedCreditCard): boolean {
  const month = moment(`${expirationYear}${expirationMonth}`, "YYMM");
  return month.isValid() && moment().isSameOrAfter(month.add(1, "month"));
}

/** The default card comes first. */
export function savedCardEntries(cards: SavedCreditCard[]): SavedCardEntry[] {
  const entries = cards.map((card, index) => ({
    index,
    card,
    proratedAmount: 0,
    proratedTip: 0,
    isDisabled: false,
    isSelected: false,
    isVisible: true,
    paymentCVV: null,
    hasExpired: hasExpired(card),
    isDefault: Boolean(card.isDefault),
  }));
  return entries.sort((a, b) => Number(b.isDefault) - Number(a.isDefault));
}
