/*
 * Describes a guest's place on a restaurant's waitlist and the waits it quotes. `WaitlistEntry`
 * joins the party's position and quote with the guest and the restaurant, while `WaitTimes` lists
 * quotes by party size for one restaurant. `Visit` is a separate shape for a party, with its own
 * field names, so its data must be mapped before it can serve as an entry.
 */
import type { ContactDetail } from "./restaurant-types";

export interface WaitlistRestaurant {
  restaurantNumber: number | string;
  restaurantName: string;
  atgRestaurantId?: string;
  waitlistEnabled?: boolean;
  waitlistUnavailableMessage?: string;
  /**
   * Sits on the restaurant itself, whereas `RestaurantRecord` keeps the flag of this name inside
   * `features`.
   */
  orderAheadEnabled?: boolean;
  overrideNoWaitTime?: boolean;
  disableQualityStore?: boolean;
  partySizeInfo?: {
    restMinPartySize?: number;
    restMaxPartySize?: number;
    restDefaultPartySize?: number;
  };
  promoInfo?: {
    enableWebaheadPromo?: boolean;
    webAheadPromoThreshold?: number;
    webAheadPromoMessage?: string;
    webaheadPromoHomeMessage?: string;
  };
  contactDetail: ContactDetail;
}

export interface WaitlistUser {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
}

export interface WaitlistEntry {
  /** "cancelled" after the guest has left the waitlist. */
  status?: string;
  waitListDetail?: {
    waitListId?: string;
    visitId?: string;
    partySize?: number;
    waitListPositionValue?: number;
    /** Minutes. */
    lowQuote?: number;
    highQuote?: number;
    exactWaitTime?: number;
  };
  userDetail?: WaitlistUser;
  restaurantDetail?: WaitlistRestaurant;
}

export interface WaitTimes {
  restaurantDetail?: WaitlistRestaurant;
  estimatedTime?: { waitListAutoRemoveMinutes?: number };
  waitListTimeDetails?: WaitTimeRow[];
}

/** How long parties of one size wait, in minutes. */
export interface WaitTimeRow {
  partySize: number;
  lowQuote?: number;
  highQuote?: number;
  /** One of `WAITLIST_STATUS_TYPES`. */
  waitTimeStatus?: string;
}

/** A party on a waitlist. */
export interface Visit {
  id: string;
  status?: string;
  placeInWaitlist?: number;
  partySize?: number;
  /**
   * The counterparts in `waitListDetail` are named `lowQuote`, `highQuote` and `exactWaitTime`.
   */
  quote?: { lowTime?: number; highTime?: number; exactTime?: number };
  guest?: { guestID?: string; lastName?: string };
  location?: { corporationID?: string; number?: string };
  kind?: string;
}

export interface VisitResponse {
  visit?: Visit;
  /**
   * The inner `visit` is an array despite its singular name, unlike the single `visit` above.
   */
  waitlist?: { visits?: { visit?: Visit[] } };
}
