import moment from "moment";
import type { ReservationSummary } from "vornix/core/feature-hooks";
import { phoneOfType } from "vornix/features/restaurants/phone-of-type";
import { formatPhoneNumber } from "vornix/foundation/phone";

const phoneTypes = ["Primary", "Secondary", "Third"];

/** What friends read of a reservation that a guest shares. */
export function reservationShareText(brandName: string, reservation: ReservationSummary) {
  const { reservationDateinTimestamp, reservationTime, noOfGuests, restDetails } = reservation;
  const { address, phoneDetail } = restDetails?.contactDetail ?? {};
  const { street1, street2, city, stateName, zipCode } = address ?? {};
  const phone = phoneTypes.map((type) => phoneOfType(phoneDetail, type)).find(Boolean);
  return [
    `Reservation at ${brandName} - \n`,
    `${restDetails?.restaurantName}.\n`,
    `${moment(reservationDateinTimestamp).format("ddd, MMM D, YYYY")} \n`,
    `${moment(reservationTime, "HH:mm:ss").format("h:mm A")} for ${noOfGuests} people. \n`,
    `${street1 || street2} \n`,
    `${city}, ${stateName} ${zipCode} \n `,
    formatPhoneNumber(phone?.phoneNumber) ?? "",
  ].join("");
}
