import { myReservations } from "vornix/features/reservations/web/tab-in-address";
import { page, type Routes } from "./route";

const reservations = page(
  "Reservations",
  async () => (await import("vornix/features/reservations/web/reservations")).Reservations,
  {
    title: "Reservations",
    loadShell: async () =>
      (await import("vornix/features/reservations/web/reservations-shell")).ReservationsShell,
    props: ({ query }) => query,
    begin({ reservation }, { query }) {
      if (reservation && query.tab === myReservations) {
        reservation.reservationModel.tabReserveTable = false;
      }
    },
  },
);

export const routes: Routes = {
  "/reservations": reservations,
  "/reservations/edit-details": reservations,
  "/reservations/reservation-confirmation": page(
    "Reservations",
    async () =>
      (await import("vornix/features/reservations/web/reservation-confirmation"))
        .ReservationConfirmation,
    {
      title: "Your Reservation",
      header: { showConfirmReservationHeader: true },
      redirectTo: ({ query }) => !query.confirmationNumber && "/reservations",
      props: ({ query }) => ({ confirmationNumber: query.confirmationNumber }),
    },
  ),
};
