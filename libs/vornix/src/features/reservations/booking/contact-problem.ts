import type { Reservation } from "../reservation";

const fields = ["firstName", "lastName", "phoneNumber", "email"] as const;

/** The first field of the contact that the guest has to put right; a booked reservation's is locked. */
export const contactProblem = ({ isEditReservation, reservationModel: model }: Reservation) =>
  isEditReservation ? undefined : fields.find((field) => model.errors[field]);
