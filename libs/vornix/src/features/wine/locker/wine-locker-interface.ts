import type {
  GiftWine,
  LockerHistory,
  Lockers,
  LockerWine,
} from "vornix/api/types/wine-locker-types";
import type { Messages } from "vornix/core/messages/messages";
import type { RequestedWine, WineRequest } from "./locker-requests";
import type { GiftRow, HistoryRow, WineLockerModel } from "./wine-locker-model";

/** Members that the group's own pages use. */
export interface WineLockerInterface {
  readonly appMessages: Messages;
  readonly wineLockerModel: WineLockerModel;

  // The guest
  haveGuestDesignations: () => string | undefined;
  shouldShowWineLockerOnboarding: () => Promise<boolean>;
  setWineLockerFirstVisit: (isFirst: boolean) => Promise<void>;
  guestAuthentication: () => Promise<void>;

  // Lockers
  getCurrentUserCurrentLocationWineLockers: () => Promise<void>;
  getLockersByLocation: (restaurantNumber: string | number) => Promise<void>;
  getLockersByOwner: (userID: string) => Promise<void>;
  cacheLockersByOwner: (lockers: Lockers) => Promise<void>;
  getWineLockerDetails: (lockerID: number) => Promise<void>;
  addWineToLocker: (request: WineRequest, wine: RequestedWine) => Promise<unknown>;
  changeLockerVisibility: () => Promise<unknown>;
  getWineLockerHistory: () => Promise<void>;
  processWineLockerHistory: (history: LockerHistory) => void;
  generateHistoryArray: (rows: HistoryRow[], entry: LockerWine) => HistoryRow[];

  // Keyholders
  addKeyholder: (invitation?: { message?: string }) => Promise<unknown>;
  updateKeyholder: (keyholder: { userID: string; message?: string }) => Promise<unknown>;
  removeKeyholder: (keyholder: { userID: string }) => Promise<unknown>;

  // Gifts
  addWineToGift: (wine: LockerWine) => void;
  updateNoOfBottles: (lockerWineID: string, change: 1 | -1) => void;
  removeWineFromGift: (lockerWineID: string) => void;
  createGift: () => Promise<unknown>;
  acceptGift: (giftID: string) => Promise<unknown>;
  generateWinesArrayInWineGift: (giftWines?: GiftWine[] | null) => GiftRow[];
  generateGiftWinesArray: (rows: GiftRow[], wine: GiftWine) => GiftRow[];
}
