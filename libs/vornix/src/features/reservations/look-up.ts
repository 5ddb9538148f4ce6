import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Reservation as ReservationRecord } from "vornix/api/types/reservation-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { handle } from "vornix/foundation/handle";
import type { Reservation } from "./reservation";

interface Numbered {
  confirmationNumber: string;
}

const notFound = "Unable to fetch your reservation.";

/** The guest's reservations, or the one of the confirmation number; nothing when that fails. */
export async function lookUp(store: Reservation, byNumber: boolean, noSpinner = false) {
  const { reservationModel: model, rootStore } = store;
  const isNewest = store.lookUps.start();
  const guest = byNumber
    ? { confirmationNumber: model.confirmationNumber ?? "" }
    : { email: await emailOfGuest(store) };
  const [failure, found] = await handle(ApiServices.Reservation.getReservations(guest));
  if (failure) {
    const reason = store.explain(failure, "Unable to fetch your reservation at the moment");
    if (!noSpinner) rootStore.appMessages.showError("", reason);
    return null;
  }
  if (isNewest()) {
    runInAction(() => {
      model.activeReservations = found.activeReservations;
      model.pastReservations = found.pastReservations;
    });
  }
  return found;
}

async function emailOfGuest({ reservationModel: model, rootStore }: Reservation) {
  const { platformUtil, user } = rootStore;
  if (user.isLoggedIn) return user.userProfile?.login;
  const [, stored] = await handle(platformUtil.getFromLocalStorage(storageKeys.RESERVATION_EMAIL));
  return model.email || (stored ?? undefined);
}

/** Fills the form from a reservation that the guest wants to see. */
export async function showReservation(store: Reservation, { confirmationNumber }: Numbered) {
  const found = await findReservation(store, confirmationNumber);
  if (found === "unwanted") return;
  if (found) fillForm(store, found);
  else store.showAndLeave(notFound);
}

/** Opens a reservation to change it, unless the form holds it already. */
export async function editReservation(store: Reservation, { confirmationNumber }: Numbered) {
  const { reservationModel: model } = store;
  store.isEditReservation = true;
  store.changedNumber = confirmationNumber;
  if (!model.holds(confirmationNumber)) {
    const found = await findReservation(store, confirmationNumber);
    if (found === "unwanted") return;
    if (!found) return store.showAndLeave(notFound, "/home");
    fillForm(store, found);
  }
  model.setDetailsClone();
  await findTimesAgain(store);
}

/** The form has its time already, and keeps it as long as that is free. */
export async function findTimesAgain(store: Reservation) {
  store.reservationModel.isRestAvailableSlotsLoading = true;
  if (!(await store.getRestaurantTimeslots(false))) return;
  await store.getRestaurantAvailableSlots(false);
  store.resetReservationTime();
}

/** Meanwhile the guest may open another reservation, or begin or give up a change. */
async function findReservation(store: Reservation, number: string) {
  const { isEditReservation, reservationModel: model } = store;
  model.turnTo(number);
  const found = await lookUp(store, true);
  const isWanted =
    model.confirmationNumber === number && store.isEditReservation === isEditReservation;
  if (!isWanted) return "unwanted";
  const reservation = found?.activeReservations?.at(-1);
  return reservation?.details ? reservation : undefined;
}

/** What is still on its way for a new table must not move this one. */
function fillForm(store: Reservation, found: ReservationRecord) {
  store.restaurants.settle();
  store.tables.drop();
  store.reservationModel.updatevalues(found);
}

/** Has the guest's list sent to an address. Answers whether the form shows how that ended. */
export async function mailReservations(store: Reservation) {
  const { reservationModel: model } = store;
  const address = model.reviewReservationsEmail;
  model.lookupReservationErrorResp = "";
  const [failure] = await handle(
    ApiServices.Reservation.createNotification({
      guestEmailAddresses: address,
      notificationType: "email",
    }),
  );
  if (model.reviewReservationsEmail === address) model.reviewReservationsEmail = "";
  if (failure) {
    model.lookupReservationErrorResp = store.explain(
      failure,
      "Unable to look up your reservation at the moment.",
    );
  }
  return true;
}
