import { runInAction } from "mobx";
import type { Reservation } from "../reservation";

/**
 * The form is for the next reservation, not for the one that was booked last: what that one's guest
 * asked for doesn't go out again. A form that is half filled keeps its text.
 */
export function leaveBooking({ isEditReservation, reservationModel: model }: Reservation) {
  if (isEditReservation || !model.confirmationNumber) return;
  runInAction(() => {
    model.confirmationNumber = "";
    model.showSpecialRequests = false;
    model.specialRequestsText = "";
  });
}
