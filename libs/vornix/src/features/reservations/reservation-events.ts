import { observable } from "mobx";
import moment from "moment";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { bookedDay, bookedTime } from "./booking/table-times";
import { ReservationModel } from "./form/reservation-model";

/** The base of the reservation store: holds the model, and reports events to analytics. */
export abstract class ReservationEvents extends Base {
  readonly reservationModel = new ReservationModel();
  readonly analyticsModel: AnalyticsModel;
  /** True if the form is for changing a reservation, false if it is for a new one. */
  @observable accessor isEditReservation = false;
  /** The start of the form is reported to analytics only while this is false. */
  @observable accessor isReservationFormDirty = false;

  constructor(readonly rootStore: Root) {
    super();
    this.analyticsModel = rootStore.user.analyticsModel;
  }

  getAnalyticsPayload() {
    const { reservationModel: model } = this;
    return {
      reservationType: "",
      reservationLocation: this.restaurantNumber,
      reservationTime: bookedTime(model),
      reservationGuests: model.noOfGuests,
      reservationOccasion: "",
      reservationDate: bookedDay(model),
      dayOfWeek: String(moment(model.reservationDateinTimestamp).day()),
      reservationPurpose: model.reservationTypeIsBusiness ? "business" : "casual",
      reservationSeatingType: model.selectedSeatingOption,
      reservationConfirmationNumber: model.confirmationNumber,
    };
  }

  /** The chosen restaurant's number as a string. Empty while none is chosen. */
  get restaurantNumber() {
    return String(this.reservationModel.restDetails?.restaurantNumber ?? "");
  }

  private numbered(event: number) {
    return { "&&events": `event${event}:${this.rootStore.menuList?.userUniqueId ?? ""}` };
  }

  // Events of the form

  dispatchReservationStartEvent() {
    this.analyticsModel.dispatchReservationStartEvent(this.numbered(191));
  }

  dispatchReservationFormStartEvent() {
    if (!this.isReservationFormDirty && !this.isEditReservation) {
      this.analyticsModel.dispatchFormStartEvent({ formType: "Reservation Form" });
    }
    this.isReservationFormDirty = true;
  }

  dispatchReservationChangeLocationEvent() {
    this.analyticsModel.dispatchReservationChangeLocationEvent(this.getAnalyticsPayload());
  }

  /** Reports that the search for free times around `reservationTime` has failed. */
  dispatchReservationTimeNotAvailableEvent(reservationTime: string | undefined) {
    this.analyticsModel.dispatchReservationTimeNotAvailableEvent({
      ...this.getAnalyticsPayload(),
      reservationTime,
      ...this.numbered(194),
    });
  }

  /** Reports that no free time was found and that the restaurant can't be called now. */
  reservationTimeNotAvailableEvent() {
    const { reservationModel: model } = this;
    this.analyticsModel.dispatchReservationTimeNotAvailable(
      model.restDetails?.atgRestaurantId,
      bookedTime(model),
      bookedDay(model),
      model.noOfGuests,
      this.rootStore.user.userProfile?.userId,
    );
  }

  // Events of a reservation

  dispatchReservationFormSubmitEvent() {
    this.analyticsModel.dispatchFormSubmitEvent({ formType: "Reservation Form" });
  }

  dispatchReservationSubmitEvent() {
    this.analyticsModel.dispatchReservationSubmitEvent(this.getAnalyticsPayload());
  }

  dispatchReservationCompleteEvent() {
    const payload = this.getAnalyticsPayload();
    this.analyticsModel.dispatchReservationCompleteEvent({ ...payload, ...this.numbered(192) });
    this.analyticsModel.dispatchReservations(
      payload.reservationType,
      this.reservationModel.restDetails?.atgRestaurantId,
      payload.reservationTime,
      payload.reservationGuests,
      payload.reservationOccasion,
      payload.reservationDate,
      payload.dayOfWeek,
      payload.reservationPurpose,
    );
  }

  dispatchReservationConfirmationEvent() {
    this.analyticsModel.dispatchReservationConfirmationEvent(this.getAnalyticsPayload());
  }

  dispatchEditReservationConfirmationEvent() {
    this.analyticsModel.dispatchEditReservationConfirmationEvent({
      reservationId: this.reservationModel.confirmationNumber,
      reservationLocation: this.restaurantNumber,
      profileId: this.rootStore.user.userProfile?.userId,
    });
  }

  dispatchReservationCancelEvent(reservationConfirmationNumber?: string) {
    this.analyticsModel.dispatchReservationCancelEvent({
      ...this.getAnalyticsPayload(),
      ...(reservationConfirmationNumber && { reservationConfirmationNumber }),
      ...this.numbered(193),
    });
  }

  // Failures

  /**
   * Returns the service's message for the guest, or else `otherwise`. Also reports the service's
   * error to analytics.
   */
  explain(failure: unknown, otherwise: string): string {
    const { code, message } = firstErrorOf(failure);
    if (failure instanceof UIError) {
      this.analyticsModel.dispatchReservationErrorEvent(code, message);
    }
    return message || otherwise;
  }
}
