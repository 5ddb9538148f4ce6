import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Reservation as ReservationRecord } from "vornix/api/types/reservation-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { handle } from "vornix/foundation/handle";
import { ReservationSelectedCTA } from "./form/form-parts";
import type { Reservation } from "./reservation";

interface Numbered {
  confirmationNumber: string;
}

const notFound = "Unable to fetch your reservation.";

/**
 * Loads the guest's reservations, or only the one with the model's number, as the model's lists.
 * Returns null if that fails.
 */
export async function lookUp(store: Reservation, byNumber: boolean, isSilent = false) {
  const { reservationModel: model, rootStore } = store;
  const isNewest = store.lookUps.start();
  const found = await load(store, byNumber, isSilent);
  if (!found || !isNewest()) return found;
  runInAction(() => {
    model.activeReservations = found.activeReservations;
    model.pastReservations = found.pastReservations;
  });
  // My Account shows how many there are.
  const { isLoggedIn, userProfileModel } = rootStore.user;
  if (isLoggedIn && !byNumber) {
    userProfileModel.setNumberOfActiveReservations(found.activeReservations?.length ?? 0);
  }
  return found;
}

async function load(store: Reservation, byNumber: boolean, isSilent = false) {
  const guest = byNumber
    ? { confirmationNumber: store.reservationModel.confirmationNumber ?? "" }
    : { email: await emailOfGuest(store) };
  const [failure, found] = await handle(ApiServices.Reservation.getReservations(guest));
  if (!failure) return found;
  const reason = store.explain(failure, "Unable to fetch your reservation at the moment");
  if (!isSilent) store.rootStore.appMessages.showError("", reason);
  return null;
}

async function emailOfGuest({ reservationModel: model, rootStore }: Reservation) {
  const { platformUtil, user } = rootStore;
  if (user.isLoggedIn) return user.userProfile?.login;
  const [, stored] = await handle(platformUtil.getFromLocalStorage(storageKeys.RESERVATION_EMAIL));
  return model.email || (stored ?? undefined);
}

/** Loads a reservation into the form, to show it. */
export async function showReservation(store: Reservation, { confirmationNumber }: Numbered) {
  const found = await findReservation(store, confirmationNumber);
  if (found === "unwanted") return;
  if (found) fillForm(store, found);
  else store.showAndLeave(notFound);
}

/** Turns the form to a change, and closes what was open in it. */
export function turnToChange(store: Reservation, number: string | null | undefined) {
  store.isEditReservation = true;
  store.changedNumber = number;
  store.reservationModel.currentSelectedCTA = ReservationSelectedCTA.AVAILBALE_SLOTS;
  store.reservationModel.showTimePicker = false;
}

/**
 * Ends a change. After one that wasn't sent, the reservation has to load again before it is shown,
 * because the model holds what the guest has entered.
 */
export function endChange(store: Reservation) {
  const { changedNumber, reservationModel: model } = store;
  const isUnsent = changedNumber && model.holds(changedNumber) && !model.updateCTADisabled;
  if (isUnsent) model.awaitedNumber = changedNumber;
  store.changedNumber = undefined;
  store.isEditReservation = false;
}

/**
 * Prepares the form for changing a reservation. Loads the reservation unless the form holds it
 * already.
 */
export async function editReservation(store: Reservation, { confirmationNumber }: Numbered) {
  const { reservationModel: model } = store;
  turnToChange(store, confirmationNumber);
  if (!model.holds(confirmationNumber)) {
    const found = await findReservation(store, confirmationNumber);
    if (found === "unwanted") return;
    if (!found) return store.showAndLeave(notFound, "/home");
    fillForm(store, found);
  }
  model.setDetailsClone();
  await findTimesAgain(store);
}

/** Loads the free times again. Clears the chosen time if only other times are free. */
export async function findTimesAgain(store: Reservation) {
  store.reservationModel.isRestAvailableSlotsLoading = true;
  if (!(await store.getRestaurantTimeslots(false))) return;
  await store.getRestaurantAvailableSlots(false);
  store.resetReservationTime();
}

/**
 * Loads a reservation. Returns "unwanted" if the form is used for something else by the time the
 * response arrives.
 */
async function findReservation(store: Reservation, number: string) {
  const { isEditReservation, reservationModel: model } = store;
  model.turnTo(number);
  const found = await load(store, true);
  const isWanted =
    model.confirmationNumber === number && store.isEditReservation === isEditReservation;
  if (!isWanted) return "unwanted";
  const reservation = found?.activeReservations?.at(-1);
  return reservation?.details ? reservation : undefined;
}

/** Fills the form. Drops pending responses, which would change it. */
function fillForm(store: Reservation, found: ReservationRecord) {
  store.restaurants.settle();
  store.tables.drop();
  store.reservationModel.updatevalues(found);
}

/**
 * Mails the guest's reservations to the entered address. Returns true even after a failure: the
 * model then holds the error message.
 */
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
