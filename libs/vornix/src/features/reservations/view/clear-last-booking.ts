import { runInAction } from "mobx";
import type { Reservation } from "../reservation";

/**
 * Clears the special requests of the last reservation before the form is used for a new one. A form
 * that hasn't been sent yet keeps them.
 */
export function clearLastBooking({ isEditReservation, reservationModel: model }: Reservation) {
  if (isEditReservation || !model.confirmationNumber) return;
  runInAction(() => {
    model.confirmationNumber = "";
    model.showSpecialRequests = false;
    model.specialRequestsText = "";
  });
}
