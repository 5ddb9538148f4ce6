import { runInAction } from "mobx";
import type { Reservation } from "../reservation";

/**
 * Clears the number, the special requests and the answers of the last reservation before the form
 * is used for a new one.
 */
export function clearLastBooking({ isEditReservation, reservationModel: model }: Reservation) {
  if (isEditReservation || !model.confirmationNumber) return;
  runInAction(() => {
    model.confirmationNumber = "";
    model.showSpecialRequests = false;
    model.specialRequestsText = "";
    model.reservationTypeIsBusiness = undefined;
    model.isFirstTime = false;
    model.isFirstTimeAtLocation = false;
  });
}
