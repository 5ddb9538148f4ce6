import ApiServices from "vornix/api/api-services";
import { showUntilClosed } from "vornix/core/messages/until-closed";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { noDialog } from "../form/reservation-model";
import type { Reservation } from "../reservation";

/**
 * Cancels the reservation in the model, and returns true if that is confirmed. `redirect` and
 * `reload` determine what `closeCancelledDialog` does afterwards.
 */
export async function cancelReservation(
  store: Reservation,
  redirect: boolean,
  reload: boolean,
): Promise<boolean> {
  const { reminders, reservationModel: model } = store;
  const number = model.confirmationNumber;
  if (!number) return false;
  const [failure, isCancelled] = await handle(
    ApiServices.Reservation.deleteReservation({ confirmationNumber: number }),
  );
  if (store.showIfOutcomeUnknown(failure)) return false;
  if (!isCancelled) {
    const reason = store.explain(failure, "Unable to cancel your reservation at the moment.");
    store.showAndLeave(reason, "/home");
    return false;
  }

  inBackground(reminders.cancel(number));
  store.reloadReservations();
  store.dispatchReservationCancelEvent(number);
  // Keep the form if the guest has opened another reservation or a new form meanwhile.
  if (model.confirmationNumber !== number) {
    showOtherCancelled(store);
    return true;
  }
  store._processUserProfile();
  model.showReservationCancelSuccessModal = { showModal: true, redirect, reload };
  model.confirmationNumber = null;
  return true;
}

function showOtherCancelled({ rootStore }: Reservation) {
  const texts = [
    t("text.reservations.success_cancel_header", "Reservation Cancelled Successfully"),
    t(
      "text.reservations.success_cancel_other",
      "Your other reservation has been successfully cancelled.",
    ),
  ] as const;
  inBackground(showUntilClosed(rootStore.appMessages, "success", texts));
}

/** Called when the guest closes `CancelledDialog`. */
export async function closeCancelledDialog(store: Reservation) {
  const { isApp, reservationModel: model, rootStore } = store;
  const { redirect, reload } = model.showReservationCancelSuccessModal;
  model.showReservationCancelSuccessModal = noDialog;
  if (redirect) model.reset();
  if (isApp) {
    if (redirect) rootStore.platformUtil.navigateToRoute("/home");
    else if (reload) {
      store.validateDefaultValues();
      inBackground(store.getAllReservationRestaurants());
    }
  } else if (redirect) {
    store.isEditReservation = false;
    store.validateDefaultValues();
    rootStore.platformUtil.navigateToRoute("/reservations");
  } else if (reload) rootStore.platformUtil.goToURL("/reservations");
  store._processUserProfile();
}
