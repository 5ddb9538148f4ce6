import type { AvailableSlot, ReservationHours, Reservations } from "../types/reservation-types";
import type { RestaurantRecord } from "../types/restaurant-types";
import { refuseErrors, Service } from "./service";

interface SlotSearch {
  reservationDate: string;
  reservationTime: string;
  restaurantNum: string | number;
  partySize: string | number;
}

export class ReservationService extends Service {
  getReservationRestaurants() {
    return this.call("GET RESERVATION_RESTAURANTS", {
      locale: true,
      read: (body: Body<{ restaurants: RestaurantRecord[] }>) => accepted(body).restaurants,
    });
  }

  getRestaurantTimeslots(day: { restaurantNum: string | number; requestDate: string }) {
    return this.call("GET RESERVATION_RESTAURANT_TIMESLOTS", {
      locale: true,
      query: day,
      read: (body: Body<{ restaurantTimeslot: ReservationHours }>) =>
        accepted(body).restaurantTimeslot,
    });
  }

  getRestaurantAvailableslots(search: SlotSearch) {
    return this.call("GET RESERVATION_AVAILABLE_TIMESLOTS", {
      locale: true,
      query: { ...search },
      read: (body: Body<{ availableSlots: AvailableSlot[] }>) => accepted(body).availableSlots,
    });
  }

  createReservation(reservation: object) {
    return this.call("POST RESERVATIONS", {
      notIdempotent: true,
      locale: true,
      body: reservation,
      read: confirmationNumber,
    });
  }

  updateReservation(reservation: object) {
    return this.call("PUT RESERVATIONS", {
      notIdempotent: true,
      locale: true,
      body: reservation,
      read: confirmationNumber,
    });
  }

  /** Resolves with true if the reservation is cancelled. */
  deleteReservation({ confirmationNumber }: { confirmationNumber: string }) {
    return this.call("DELETE RESERVATIONS", {
      notIdempotent: true,
      locale: true,
      query: { confirmationNumber },
      read: (body: Body<object>) => {
        const { statusCode, statusMessage } = accepted(body);
        return Number(statusCode) === 200 && statusMessage === "Success";
      },
    });
  }

  getReservations(guest: { email?: string; confirmationNumber?: string }) {
    return this.call("POST GET_RESERVATIONS", {
      locale: true,
      body: guest,
      read: (body: Body<Reservations>): Reservations => {
        const { activeReservations, pastReservations } = accepted(body);
        return { activeReservations, pastReservations };
      },
    });
  }

  /** Sends the list of a guest's reservations by e-mail. */
  createNotification(request: object) {
    return this.call("POST RESERVATION_NOTIFICATION", {
      locale: true,
      body: request,
      read: (body: Body<object>) => Boolean(accepted(body)),
    });
  }
}

type Body<Content> = Content & {
  statusCode?: number | string;
  statusMessage?: string;
  errors?: unknown;
};

/** Throws if the response has status code 204 or lists errors. */
function accepted<Content>(body: Body<Content>) {
  if (Number(body.statusCode) === 204) throw new Error(body.statusMessage);
  refuseErrors(body);
  return body;
}

const confirmationNumber = (body: Body<{ confirmationNumber: string }>) =>
  accepted(body).confirmationNumber;
