import { ReservationBoxRefs, ReservationSelectedCTA } from "../form/form-parts";
import type { Reservation } from "../reservation";
import { contactProblem } from "./contact-problem";

/** A scroll position, or the name of a section. */
export type ScrollTarget = number | ReservationBoxRefs | null;

const seatingPosition = 300;

/** Sets the error for a missing time or seating option. Returns where to scroll, or null. */
export function markFirstProblem(store: Reservation): ScrollTarget {
  const { reservationModel: model, isApp } = store;
  const positions = model.errorsYPosition;
  model.errObj = null;
  if (!model.reservationTime) {
    model.currentSelectedCTA = ReservationSelectedCTA.AVAILBALE_SLOTS;
    model.errObj = {
      errKey: ReservationSelectedCTA.AVAILBALE_SLOTS,
      errMsg: "Select the time for your reservation from the available slots.",
    };
    if (!isApp) return ReservationBoxRefs.RESERVATION_TIME_REF;
  }
  if (!model.selectedSeatingOption) {
    model.errObj = {
      errKey: ReservationSelectedCTA.SEATING_OPTION,
      errMsg: "Select the Seating Options",
    };
    return isApp ? seatingPosition : ReservationBoxRefs.RESERVATION_SEATING_OPTION_REF;
  }
  const wrong = contactProblem(store);
  const position = wrong
    ? (positions[wrong] ?? 0) + 30
    : model.reservationTime
      ? undefined
      : positions.reservationTime;
  return position === undefined ? null : position + heightAbove(store);
}

/** Returns the height to add to a field's position, which is relative to its parent. */
function heightAbove(store: Reservation) {
  const { currentSelectedCTA, errorsYPosition, seatingOptions } = store.reservationModel;
  const details =
    currentSelectedCTA === ReservationSelectedCTA.DATE
      ? 0
      : (errorsYPosition.reservationDetailsError ?? 0);
  if (!seatingOptions?.length) return details;
  return details + (store.isBottomTabsContainReservations() ? 580 : 550);
}
