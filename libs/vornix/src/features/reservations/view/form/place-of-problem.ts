import type { ReservationModel } from "../../form/reservation-model";

const contactFields = ["firstName", "lastName", "phoneNumber", "email"] as const;

/** Where the form still needs the guest, by the names of `usePlace`. */
export function placeOfProblem(model: ReservationModel): string | undefined {
  if (!model.reservationTime) return "reservationTime";
  if (!model.selectedSeatingOption) return "reservationSeatingOption";
  return contactFields.find((field) => model.errors[field]);
}
