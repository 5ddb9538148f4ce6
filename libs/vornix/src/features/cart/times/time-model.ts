import { action, computed, observable, observableRef } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Token } from "vornix/api/services/service";
import type { Messages } from "vornix/core/messages/messages";
import { t } from "vornix/foundation/texts";
import { handleRefusal } from "./refused-order";
import type { TimeModelInterface } from "./time-model-interface";
import { TimeTexts } from "./time-texts";

/** An element of the web pages, as React hands it over. */
export interface ElementHandle {
  current: unknown;
}

/**
 * When an order is picked up or delivered: the times that the restaurant offers, the one that the
 * order has, and what the guest chooses. The menu, the delivery and the checkout each feed and
 * read a model; none of them loads anything by itself.
 *
 * It is built up in layers, each in the file of its name: what it is told (`TimeInputs`), the
 * order's time (`OrderTime`), the slots of a day (`OfferedSlots`), the soonest time
 * (`SoonestTime`), labels and calendar (`TimeTexts`), and here the sheet in which guests choose.
 */
export class TimeModel extends TimeTexts implements TimeModelInterface {
  @observable accessor _isTimeModalShown = false;
  /** The sheet is open because the order's time has filled up. */
  @observable accessor isCapacityError = false;
  @observable accessor _isTOGODeliveryCapacityError = false;
  @observable accessor errorMessage: string | null | undefined;
  /** The guest has seen that the order's time was moved. */
  @observable accessor timeUpdatedModalAcknowledged: boolean | undefined;
  @observable accessor datePickerIsOpen = false;
  @observableRef accessor datePickerRef: ElementHandle = { current: null };
  @observableRef accessor timePickerRef: ElementHandle = { current: null };

  get isTimeModalShown() {
    return this._isTimeModalShown;
  }

  /** Opening the sheet begins at the order's own time, or if that is full, at the free one chosen. */
  @action setTimeModalShown(isShown: boolean) {
    this._isTimeModalShown = isShown;
    if (!isShown || this.isCapacityError) return;
    this.keepOrderTime();
    this.errorMessage = null;
  }

  /** Chooses the order's own time again, whatever the guest has looked at. */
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

  /** Whether to tell the guest that the order's time has moved; no value once they know. */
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

  /** Forgets what the guest has chosen; the servers' answers stay. */
  @action resetTimeModel() {
    this._selectedTimeSlot = null;
    this._selectedCalendarDate = null;
    this._isAsapOptionSelected = null;
    this._selectedTimeSlotFromDD = null;
    this._isTOGODeliveryCapacityError = false;
    this._canCheckoutWithTodaysDate = true;
  }

  // Before an order is placed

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

  // The pickers of the web pages, which light up while they are in use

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
