import moment from "moment";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { numberToCall } from "vornix/foundation/phone";

interface ReservedTable {
  reservationDateinTimestamp?: Date | number | null;
  /** In the format "HH:mm:ss". */
  reservationTime?: string | null;
  noOfGuests?: number | string | null;
  restDetails?: Pick<RestaurantRecord, "restaurantName" | "contactDetail"> | null;
}

/** Returns the text with which a guest shares a reservation. */
export function reservationShareText(brandName: string, reservation: ReservedTable) {
  const { reservationDateinTimestamp, reservationTime, noOfGuests, restDetails } = reservation;
  const { address, phoneDetail } = restDetails?.contactDetail ?? {};
  const { street1, street2, city, stateName, zipCode } = address ?? {};
  return [
    `Reservation at ${brandName} - \n`,
    `${restDetails?.restaurantName}.\n`,
    `${moment(reservationDateinTimestamp).format("ddd, MMM D, YYYY")} \n`,
    `${moment(reservationTime, "HH:mm:ss").format("h:mm A")} for ${noOfGuests} people. \n`,
    `${street1 || street2} \n`,
    `${city}, ${stateName} ${zipCode} \n `,
    numberToCall(phoneDetail),
  ].join("");
}
