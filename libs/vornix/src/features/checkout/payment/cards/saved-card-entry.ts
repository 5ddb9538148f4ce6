import moment from "moment";
import type { SavedCreditCard } from "vornix/api/types/payment-types";

/** A card that is saved in the guest's account. */
export interface SavedCardEntry {
  /** The card's index in the service's response. */
  index: number;
  card: SavedCreditCard;
  proratedAmount: number;
  proratedTip: number;
  isDisabled: boolean;
  isSelected: boolean;
  isVisible: boolean;
  /** The security code that the guest has typed. */
  paymentCVV: string | null;
  hasExpired: boolean;
  isDefault: boolean;
}

/** A card expires at the end of its month. Returns false if its date is unreadable. */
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
