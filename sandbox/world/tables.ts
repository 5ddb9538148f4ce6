/** One who waits for a table, or books one. */
interface Visitor {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
}

/** A party that waits at a restaurant. */
export interface Party {
  waitListId: string;
  visitId: string;
  /** Opens the check-in page without an account. */
  token: string;
  restaurant: number;
  partySize: number;
  visitor: Visitor;
  joinedAt: number;
  arrivedAt?: number;
  cancelled?: boolean;
}

/** A table that is reserved. */
export interface Booking {
  confirmationNumber: string;
  restaurant: number;
  /** The moment of the visit. */
  at: number;
  partySize: number;
  seatingType: string;
  visitor: Visitor;
  eventInfo: Record<string, unknown>;
  cancelled?: boolean;
}
