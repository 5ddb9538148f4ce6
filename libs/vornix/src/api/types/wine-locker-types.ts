/**
 * Models wine lockers with their owners and bottles, gifts of wine, and the history of both. A
 * `GuestAuthentication` supplies the token for later calls; a `Locker` then holds its people and
 * its wines, and `LockerHistory` reuses the wine and gift shapes for past entries. The constant
 * objects name known states, but the status fields are plain texts, so the compiler accepts other
 * values too.
 */
export const Visibility = { Private: "Private", Public: "Public" } as const;

export const ConsumeStatus = { Confirmed: "Confirmed", None: "None" } as const;

/** The states of a gift of wine. */
export const Status = {
  Accepted: "Accepted",
  Declined: "Declined",
  Originated: "Originated",
  RedeemedPartial: "RedeemedPartial",
  RedeemedFull: "RedeemedFull",
  Voided: "Voided",
  None: "None",
} as const;

export const Add = { Confirmed: "Confirmed", Pending: "Pending", Denied: "Denied" } as const;

export const ConsumeFrom = { None: "None", Pending: "Pending" } as const;

export interface GuestAuthentication {
  /** Needed by most later calls of the wine locker. */
  token?: string;
  userID?: string;
}

interface LockerOwner {
  userID: string;
  /** "Primary" for the owner, else a keyholder. */
  lockerOwnerType: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  consumeCount?: number;
}

export interface LockerWine {
  id?: string | number;
  /**
   * The only identifier that is required and certain to be a number; `id` and `venueWineID` can be
   * missing or be texts.
   */
  lockerWineID: number;
  venueWineID?: string | number;
  /** The wine list's `wineID`. */
  genomeWineID?: string;
  addStatus?: string;
  consumeStatus?: string;
  createDate?: string;
  isStealth?: boolean;
  name?: string;
  vintage?: string;
  varietalName?: string;
  bottleSize?: number;
  imageUrl?: string;
}

export interface Locker {
  lockerID: number;
  name?: string;
  visibility?: string;
  locationID?: string;
  venueNameForUI?: string;
  wineCount?: number;
  /**
   * Can hold keyholders as well as the owner, so find the owner by `lockerOwnerType` and not by
   * position.
   */
  lockerOwners?: LockerOwner[];
  lockerWines?: LockerWine[];
}

export interface Lockers {
  lockers?: Locker[];
}

export interface WineGift {
  giftID: string | number;
  status?: string;
  createDate?: string;
  giftMessage?: string;
  bottleCount?: number;
  gifterFirstName?: string;
  gifterLastName?: string;
  recipientFirstName?: string;
  recipientLastName?: string;
  giftWines?: GiftWine[];
}

/**
 * Uses `region` and `varietal`, where a `Wine` has `regionName` and `varietalName`.
 */
export interface GiftWine {
  genomeWineID?: string;
  name?: string;
  region?: string;
  vintage?: string;
  varietal?: string;
  bottleSize?: number;
}

export interface LockerHistory {
  wineHistory?: LockerWine[];
  giftHistory?: WineGift[];
  receivedGiftHistory?: WineGift[];
}
