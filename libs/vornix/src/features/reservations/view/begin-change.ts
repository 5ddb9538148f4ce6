import type { Reservation as ReservationRecord } from "vornix/api/types/reservation-types";
import { findTimesAgain } from "../look-up";
import type { Reservation } from "../reservation";

const page = "/reservations/edit-details";

/**
 * Opens the form to change a reservation: the given one, or the one that the form holds already. It
 * shows at once, and the free times follow.
 */
export async function beginChange(store: Reservation, booked?: ReservationRecord) {
  const { isApp, reservationModel: model, rootStore, tables } = store;
  const { platformUtil } = rootStore;
  store.isEditReservation = true;
  store.changedNumber = (booked ?? model).confirmationNumber;
  if (isApp) platformUtil.navigateToRoute(page);
  if (booked) {
    tables.drop();
    model.updatevalues(booked);
  }
  if (!isApp) {
    model.tabReserveTable = true;
    const number = encodeURIComponent(model.confirmationNumber ?? "");
    platformUtil.navigateToRoute(`${page}?confirmationNumber=${number}`);
    return;
  }
  // The form loads it then.
  if (model.isAwaited) return;
  await findTimesAgain(store);
}
