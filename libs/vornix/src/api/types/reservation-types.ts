import type { RestaurantRecord } from "./restaurant-types";

/** The hours of one day for which guests can reserve a table. The interval is in minutes. */
export interface ReservationHours {
  startTime: string;
  endTime: string;
  interval: number;
}

export interface AvailableSlot {
  /** "HH:mm:ss". */
  time: string;
  seatingTypes: string[];
}

export interface Reservation {
  confirmationNumber: string;
  restaurantDetail: RestaurantRecord;
  /** "YYYY-MM-DD" and "hh:mm A". */
  details: { date: string; time: string; partySize: number };
  seatingType?: string;
  userDetail?: { firstName?: string; lastName?: string; phone?: string; email?: string };
  eventInfo?: {
    specialRequests?: string;
    isFirstTime?: boolean;
    isFirstTimeAtLocation?: boolean;
    isBusiness?: boolean;
  };
}

export interface Reservations {
  activeReservations?: Reservation[];
  pastReservations?: Reservation[];
}
