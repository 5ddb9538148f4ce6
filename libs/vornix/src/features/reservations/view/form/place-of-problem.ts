import { contactProblem } from "../../booking/contact-problem";
import type { Reservation } from "../../reservation";

/** Where the form still needs the guest, by the names of `usePlace`. */
export function placeOfProblem(reservation: Reservation): string | undefined {
  const { reservationModel: model } = reservation;
  if (!model.reservationTime) return "reservationTime";
  if (!model.selectedSeatingOption) return "reservationSeatingOption";
  return contactProblem(reservation);
}
