import { observable } from "mobx";
import moment from "moment";
import { firstErrorOf } from "vornix/api/errors/first-error";
import { UIError } from "vornix/api/errors/ui-error";
import type { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { Base } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { bookedDay, bookedTime } from "./booking/table-times";
import { ReservationModel } from "./form/reservation-model";

/** What analytics hears of a guest's way to a table. */
export abstract class ReservationEvents extends Base {
  readonly reservationModel = new ReservationModel();
  readonly analyticsModel: AnalyticsModel;
  /** The form changes a reservation instead of making one. */
  @observable accessor isEditReservation = false;
  /** The guest has touched the form, which analytics wants to know once. */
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

  /** As a text; empty while no restaurant is chosen. */
  get restaurantNumber() {
    return String(this.reservationModel.restDetails?.restaurantNumber ?? "");
  }

  private numbered(event: number) {
    return { "&&events": `event${event}:${this.rootStore.menuList?.userUniqueId ?? ""}` };
  }

  // The form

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

  /** The search for a free time around this one has failed. */
  dispatchReservationTimeNotAvailableEvent(reservationTime: string | undefined) {
    this.analyticsModel.dispatchReservationTimeNotAvailableEvent({
      ...this.getAnalyticsPayload(),
      reservationTime,
      ...this.numbered(194),
    });
  }

  /** There is no free time, and nobody at the restaurant to call. */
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

  // The reservation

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

  /** Reports what a service has refused, and gives its words for the guest, or else the given ones. */
  explain(failure: unknown, otherwise: string): string {
    const { code, message } = firstErrorOf(failure);
    if (failure instanceof UIError) {
      this.analyticsModel.dispatchReservationErrorEvent(code, message);
    }
    return message || otherwise;
  }
}
