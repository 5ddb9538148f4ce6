import type { Reservation } from "../reservation";

const fields = ["firstName", "lastName", "phoneNumber", "email"] as const;

/**
 * Returns the first invalid contact field. While a reservation is being changed, the fields are
 * locked and nothing is returned.
 */
export const contactProblem = ({ isEditReservation, reservationModel: model }: Reservation) =>
  isEditReservation ? undefined : fields.find((field) => model.errors[field]);
