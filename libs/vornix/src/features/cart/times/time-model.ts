import { action, computed, observable, observableRef } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Token } from "vornix/api/services/service";
import type { Messages } from "vornix/core/messages/messages";
import { t } from "vornix/foundation/texts";
import { handleRefusal } from "./refused-order";
import type { TimeModelInterface } from "./time-model-interface";
import { TimeTexts } from "./time-texts";

/** A React ref to a picker of a web page. */
export interface ElementHandle {
  current: unknown;
}

/**
 * The pickup or delivery time of an order: the slots that the restaurant offers, the order's
 * current time, and the guest's choice.
 *
 * The base classes contain the texts and the days for calendars (`TimeTexts`), the soonest time
 * (`SoonestTime`), the slots (`OfferedSlots`), the order's time (`OrderTime`) and the data that
 * stores set (`TimeInputs`).
 */
export class TimeModel extends TimeTexts implements TimeModelInterface {
  @observable accessor _isTimeModalShown = false;
  /**
   * Set if the order's time is full. Closing the sheet doesn't reset it, only the checkout's
   * `cancelCapacityError()` and `reset()` do.
   */
  @observable accessor isCapacityError = false;
  @observable accessor _isTOGODeliveryCapacityError = false;
  @observable accessor errorMessage: string | null | undefined;
  /** Hides the message of `shouldShowAutomaticTimeUpdateMessage`. */
  @observable accessor timeUpdatedModalAcknowledged: boolean | undefined;
  @observable accessor datePickerIsOpen = false;
  @observableRef accessor datePickerRef: ElementHandle = { current: null };
  @observableRef accessor timePickerRef: ElementHandle = { current: null };

  get isTimeModalShown() {
    return this._isTimeModalShown;
  }

  /** Opening the sheet selects the order's own time, unless that is full. */
  @action setTimeModalShown(isShown: boolean) {
    this._isTimeModalShown = isShown;
    if (!isShown || this.isCapacityError) return;
    this.keepOrderTime();
    this.errorMessage = null;
  }

  /** Discards the guest's selection. */
  @action keepOrderTime() {
    this._selectedCalendarDate = null;
    this._selectedTimeSlotFromDD = null;
    this._isAsapOptionSelected = null;
  }

  get isTOGODeliveryCapacityError() {
    return this._isTOGODeliveryCapacityError;
  }

  @action setIsTOGODeliveryCapacityError(isFull: boolean) {
    this._isTOGODeliveryCapacityError = isFull;
  }

  /**
   * Whether to show that the order's time is no longer offered. Only the group's own pages use
   * this.
   */
  @computed get shouldShowAutomaticTimeUpdateMessage(): boolean | undefined {
    if (!this._capacitySlotsResponse && this.isAsapSelectedFromAPI) return false;
    if (this._isTimeModalShown) return false;
    if (this.timeUpdatedModalAcknowledged) return undefined;
    if (this.isAsapSelectedFromAPI) return this.isAsapCutOffReached;
    const slot = this.currentAPITimeSlot;
    return Boolean(
      slot &&
        this.isSelectedDateDayOfPickup &&
        !this.isTimeWithinSlot(this.currentAPIPickupTime, slot),
    );
  }

  /**
   * Clears the selection of a day and a time, and enables today again in calendars. Keeps the
   * services' responses.
   */
  @action resetTimeModel() {
    this._selectedTimeSlot = null;
    this._selectedCalendarDate = null;
    this._isAsapOptionSelected = null;
    this._selectedTimeSlotFromDD = null;
    this._isTOGODeliveryCapacityError = false;
    this._canCheckoutWithTodaysDate = true;
  }

  // Validation and errors

  get isValid() {
    return Boolean(this.currentTimeSlot);
  }

  get isSelectedTimeSlotValid() {
    return Boolean(this.currentTimeSlot?.startTimeInMs && this.areSlotsAvailable);
  }

  handleInvalidModel(messages: Messages) {
    messages.showError(
      t("checkout.timeModel.currentTimeInvalid.title", "Missing Details"),
      t("checkout.timeModel.currentTimeInvalid.message", "Please enter all highlighted fields."),
    );
  }

  submitErrorHandler(messages: Messages, error: unknown, token?: Token): boolean {
    return handleRefusal(error, this.platformUtil, messages, {
      closeTimeSheet: () => this.setTimeModalShown(false),
      setTimeAgain: () => {
        const start = this.currentTimeSlot?.startTimeInMs;
        return ApiServices.Times.setOrderPickupTime(
          start ?? this.restaurantNow,
          this._orderID || this._sessionDetails?.orderContext?.orderId,
          token,
          start === undefined && Boolean(this.isAsapSelected),
        );
      },
    });
  }

  // For the pickers of the group's own pages

  @action onDatepickerFocus() {
    const picker = this.datePickerRef.current as { input?: Element } | null;
    picker?.input?.classList?.toggle("delivery-date-selected");
    this.datePickerIsOpen = !this.datePickerIsOpen;
  }

  onTimeSlotFocus() {
    const picker = this.timePickerRef.current as Element | null;
    picker?.classList?.toggle("delivery-date-wrapper-selected");
  }
}
