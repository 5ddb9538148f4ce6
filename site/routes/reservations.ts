import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/reservations": toCome("Reservations"),
  "/reservations/edit-details": toCome("Reservations"),
  "/reservations/reservation-confirmation": toCome("Reservations", {
    showConfirmReservationHeader: true,
  }),
};
