import ApiServices from "vornix/api/api-services";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { noDialog } from "../form/reservation-model";
import type { Reservation } from "../reservation";
import { contactProblem } from "./contact-problem";
import { resolveReservationNumber } from "./find-table";
import { markFirstProblem, type ScrollTarget } from "./first-problem";
import { reminderOf } from "./reminders";
import { reservationRequest } from "./reservation-request";

const confirmationPage = "/reservations/reservation-confirmation";

const notReserved = "Unable to reserve your table at the moment.";

/**
 * In milliseconds. For this long after a booking, the confirmation may still be sliding over the
 * form.
 */
const slideTime = 1_000;

/** Called by the reserve button. Returns where to scroll to show a problem, or null. */
export async function reserve(store: Reservation): Promise<ScrollTarget> {
  const { reservationModel: model } = store;
  const isSliding = Math.abs(Date.now() - store.bookedAt) < slideTime;
  if (isSliding && !store.isEditReservation) return null;
  store.isReserveClicked += 1;
  const isMeasured = Object.keys(model.errorsYPosition).length > 0;
  const problem = isMeasured ? markFirstProblem(store) : null;
  const isTableChosen = model.reservationTime && model.restDetails && !model.errors.noOfGuests;
  const isComplete = isTableChosen && !contactProblem(store);
  if (problem === null && isComplete) await send(store);
  return problem;
}

async function send(store: Reservation) {
  const { isApp, reminders, reservationModel: model, rootStore } = store;
  store.restaurants.settle();
  // Read now, because the form may change during the request.
  const reminder = reminderOf(store);
  const isChange = store.isEditReservation;
  const changed = model.confirmationNumber ?? "";
  const isBooked = await (isChange ? store.updateReservation() : store.createReservation());
  if (!isBooked) return;

  store.bookedAt = Date.now();
  // Closes a dialog about a cancelled reservation, which would cover the confirmation.
  model.showReservationCancelSuccessModal = noDialog;
  store.isReserveClicked = 0;
  const { confirmationNumber } = model;
  store.bookedNumber = confirmationNumber;
  store.changedNumber = undefined;
  if (!isApp) {
    const number = encodeURIComponent(confirmationNumber ?? "");
    const query = `confirmationNumber=${number}&action=confirm`;
    rootStore.platformUtil.navigateToRoute(`${confirmationPage}?${query}`);
    return;
  }
  if (isChange) inBackground(reminders.cancel(changed));
  inBackground(store.handleReservationsAppNotification(reminder));
  rootStore.platformUtil.navigateToRoute(confirmationPage);
  store.isEditReservation = false;
}

/** Returns true if the booking is confirmed. */
export async function createReservation(store: Reservation): Promise<boolean> {
  const { reservationModel: model, rootStore } = store;
  const request = reservationRequest(store);
  store.dispatchReservationFormStartEvent();
  if (!model.isModelValid) return false;
  await rememberEmail(store);
  model.isReservationLoading = true;
  const [failure, confirmationNumber] = await handle(
    resolveReservationNumber(ApiServices.Reservation.createReservation(request), request),
  );
  model.isReservationLoading = false;
  if (store.showIfOutcomeUnknown(failure)) return false;
  if (failure) {
    showRefusal(store, store.explain(failure, "Unable to reserve your table at the moment"));
    return false;
  }

  // If the guest has opened another reservation meanwhile, the model has its data. Mark the one
  // just booked as not loaded yet.
  if (confirmationNumber && model.confirmationNumber) model.turnTo(confirmationNumber);
  else model.confirmationNumber = confirmationNumber;
  store.reloadReservations();
  const { eclubOptin, subscription } = request.reservationInfo;
  if (eclubOptin) {
    rootStore.platformUtil.dispatchEvent("AnalyticsForm", "eClubOptinComplete", {
      brands: subscription.secondarySubscriptions,
      signupChannel: subscription.signupSource,
    });
  }
  store.dispatchReservationSubmitEvent();
  store.dispatchReservationFormSubmitEvent();
  if (confirmationNumber) store.dispatchReservationCompleteEvent();
  else rootStore.appMessages.showError("", notReserved);
  return Boolean(confirmationNumber);
}

/** Returns true if the change is confirmed. */
export async function updateReservation(store: Reservation): Promise<boolean> {
  const { reservationModel: model, rootStore } = store;
  const changed = model.confirmationNumber;
  const request = reservationRequest(store, changed);
  if (!model.isTableChosen) return false;
  await rememberEmail(store);
  model.isReservationLoading = true;
  const [failure, confirmationNumber] = await handle(
    ApiServices.Reservation.updateReservation(request),
  );
  model.isReservationLoading = false;
  if (store.showIfOutcomeUnknown(failure)) return false;
  if (!confirmationNumber) {
    const reason = failure
      ? store.explain(failure, "Unable to update your reservation at the moment")
      : notReserved;
    rootStore.appMessages.showError("", reason);
    return false;
  }
  if (model.holds(changed)) model.confirmationNumber = confirmationNumber;
  else model.turnTo(confirmationNumber);
  store.reloadReservations();
  store.dispatchEditReservationConfirmationEvent();
  return true;
}

/** Stores the e-mail address of a guest who isn't signed in, to find their reservations later. */
async function rememberEmail({ reservationModel: model, rootStore }: Reservation) {
  const { platformUtil, user } = rootStore;
  if (!user.isLoggedIn) {
    await ignoreFailure(
      platformUtil.saveInLocalStorage(storageKeys.RESERVATION_EMAIL, model.email),
    );
  }
}

function showRefusal({ rootStore }: Reservation, reason: string) {
  // The services refuse a second table within 2.5 hours of the first.
  const isTooClose = reason.includes("2.5");
  const title = isTooClose
    ? t("text.reservation.error_hourRestriction", "Unable to complete your request")
    : "";
  const options = { undismissible: true, okBtnText: "Edit Reservation" };
  rootStore.appMessages.showError(title, reason, null, options);
}
