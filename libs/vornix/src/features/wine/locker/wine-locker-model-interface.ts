import type {
  GuestAuthentication,
  Locker,
  Lockers,
  WineGift,
} from "vornix/api/types/wine-locker-types";
import type { ChosenWine, HistoryRow, LockerDetails } from "./wine-locker-model";

/** Members that the group's own pages use. */
export interface WineLockerModelInterface {
  // Lockers
  guestAuthDetails: GuestAuthentication | undefined;
  wineLockersByOwner: Lockers | undefined;
  hasLockerAtCurrentLocation: boolean | undefined;
  wineLockerDetails: LockerDetails | undefined;
  wineLockerLoading: boolean;
  wineLockersByLocation: Lockers | undefined;

  // History
  lockerAllHistory: HistoryRow[] | undefined;
  lockerConsumedHistory: HistoryRow[] | undefined;
  lockerPurchasedHistory: HistoryRow[] | undefined;
  lockerSentGifts: WineGift[] | undefined;
  lockerReceivedGifts: WineGift[] | undefined;
  lockerHistoryActiveTab: "ALL" | "CONSUMED" | "PURCHASED" | "GIFTS";

  // The form for a keyholder
  keyHolderFirstName: string | null | undefined;
  keyHolderLastName: string | null | undefined;
  keyHolderEmail: string | null | undefined;
  updatingKeyHolder: boolean;
  resetKeyholder: () => void;

  // The form for a gift
  selectedWinesForGift: Record<string, ChosenWine>;
  addRecipientActiveSection: "EMAIL" | "LOCKER_MEMBER";
  gifteeEmail: string | null | undefined;
  recipientLockerID: number | null | undefined;
  recipientFirstName: string | null | undefined;
  recipientLastName: string | null | undefined;
  giftMessage: string | null | undefined;
  resetGiftAWine: () => void;

  // The search for a recipient's locker
  addRecipientSearchText: string | null | undefined;
  searchedWineLockers: Locker[];
  loading: boolean;
  filterWineLockers: () => void;
  // All forms

  readonly errors: Partial<
    Record<
      | "keyHolderFirstName"
      | "keyHolderLastName"
      | "gifteeEmail"
      | "recipientFirstName"
      | "recipientLastName"
      | "recipientLockerID"
      | "giftMessage"
      | "keyHolderEmail",
      string
    >
  >;
  reset: () => Promise<void>;
}
