import type { Reservation as ReservationRecord } from "vornix/api/types/reservation-types";
import { findTimesAgain, turnToChange } from "../look-up";
import type { Reservation } from "../reservation";

const page = "/reservations/edit-details";

/** Opens the form for changing a reservation: the given one, or else the one in the model. */
export async function beginChange(store: Reservation, booked?: ReservationRecord) {
  const { isApp, reservationModel: model, rootStore, tables } = store;
  const { platformUtil } = rootStore;
  turnToChange(store, (booked ?? model).confirmationNumber);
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
  // If the reservation hasn't loaded yet, the form's screen loads it.
  if (model.isAwaited) return;
  await findTimesAgain(store);
}
