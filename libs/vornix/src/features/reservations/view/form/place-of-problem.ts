import { contactProblem } from "../../booking/contact-problem";
import type { Reservation } from "../../reservation";

/** Returns the first missing or invalid part of the form, by the name that `usePlace` registers. */
export function placeOfProblem(reservation: Reservation): string | undefined {
  const { reservationModel: model } = reservation;
  if (!model.reservationTime) return "reservationTime";
  if (!model.selectedSeatingOption) return "reservationSeatingOption";
  return contactProblem(reservation);
}
