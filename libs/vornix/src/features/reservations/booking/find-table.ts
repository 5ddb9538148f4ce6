import moment from "moment";
import ApiServices from "vornix/api/api-services";
import type { Reservation } from "vornix/api/types/reservation-types";
import { orFindOut } from "vornix/foundation/guards/until-known";
import type { reservationRequest } from "./reservation-request";

type Request = ReturnType<typeof reservationRequest>;

/**
 * The confirmation number of a table that was asked for. When nobody has said what came of it, it may
 * stand among the guest's reservations nevertheless.
 */
export function orFindTable(answer: Promise<string>, { reservationInfo: wished }: Request) {
  const { email } = wished.userDetail;
  return orFindOut(answer, async () => {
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
