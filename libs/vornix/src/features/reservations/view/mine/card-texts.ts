import moment from "moment";
import type { Reservation as ReservationRecord } from "vornix/api/types/reservation-types";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";

/** Returns the address in one line, such as "1 Main Street, Orlando, FL, USA, 32839". */
export function addressText(restaurant: RestaurantRecord | undefined): string {
  const { street1, street2, city, stateCode, country, zipCode } =
    restaurant?.contactDetail?.address ?? {};
  const parts = [street1, street2, city, stateCode, country].filter(Boolean);
  return parts.map((part) => `${part}, `).join("") + String(zipCode ?? "").slice(0, 5);
}

/** Returns the text for sharing a reservation from the guest's list. */
export function cardShareText(brandName: string, reservation: ReservationRecord): string {
  const { restaurantDetail: restaurant, details } = reservation;
  const time = moment(details.time, "hh:mm A").format("h:mm A");
  return [
    `Reservation at ${brandName} - \n`,
    `${restaurant?.restaurantName}.\n`,
    `${moment(details.date, "YYYY-MM-DD").format("ddd, MMM D, YYYY")} \n`,
    `${time} for ${details.partySize} people. \n`,
    `${addressText(restaurant)} \n`,
  ].join("");
}
