import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { Reservation } from "vornix/api/types/reservation-types";
import { resolveOutcome } from "vornix/foundation/guards/unknown-outcome";
import type { reservationRequest } from "./reservation-request";

type Request = ReturnType<typeof reservationRequest>;

/**
 * Returns the confirmation number from the response. If it is unknown whether the table is booked,
 * looks for it among the guest's reservations.
 */
export function resolveReservationNumber(
  response: Promise<string>,
  { reservationInfo: wished }: Request,
) {
  const { email } = wished.userDetail;
  return resolveOutcome(response, async () => {
    const found = await ApiServices.Reservation.getReservations({ email });
    return found?.activeReservations?.find(isTable(wished))?.confirmationNumber;
  });
}

const isTable =
  ({ restaurantNum, timeSlot, partySize }: Request["reservationInfo"]) =>
  ({ restaurantDetail, details }: Reservation) =>
    String(restaurantDetail.restaurantNumber) === String(restaurantNum) &&
    moment(details.date, "YYYY-MM-DD").format("MM/DD/YYYY") === timeSlot.reservationDate &&
    details.time === timeSlot.reservationTime &&
    details.partySize === partySize;
