/** The guest of a waitlist entry or a reservation. */
interface Visitor {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
}

/** A party on a restaurant's waitlist. */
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

export interface Booking {
  confirmationNumber: string;
  restaurant: number;
  /** The reserved time. */
  at: number;
  partySize: number;
  seatingType: string;
  visitor: Visitor;
  eventInfo: Record<string, unknown>;
  cancelled?: boolean;
}
