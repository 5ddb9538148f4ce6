import { action, computed, observable, observableRef } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Token } from "vornix/api/services/service";
import type { Messages } from "vornix/core/messages/messages";
import { t } from "vornix/foundation/texts";
import { handleRefusal } from "./refused-order";
import type { TimeModelInterface } from "./time-model-interface";
import { TimeTexts } from "./time-texts";

/** A React ref to an element of a web page. */
export interface ElementHandle {
  current: unknown;
}

/**
 * The pickup or delivery time of an order: the slots that the restaurant offers, the order's
 * current time, and the guest's choice. The model doesn't load anything itself: the stores of the
 * menu, the delivery and the checkout set its data.
 *
 * Its base classes are in files of their own: the data from the store (`TimeInputs`), the order's
 * time (`OrderTime`), the slots of a day (`OfferedSlots`), the soonest time (`SoonestTime`), and
 * the labels and calendar (`TimeTexts`). This class adds the sheet in which guests choose a time.
 */
export class TimeModel extends TimeTexts implements TimeModelInterface {
  @observable accessor _isTimeModalShown = false;
  /** Set while the sheet is open because the order's time is full. */
  @observable accessor isCapacityError = false;
  @observable accessor _isTOGODeliveryCapacityError = false;
  @observable accessor errorMessage: string | null | undefined;
  /** Set once the guest has seen the message that the order's time was changed. */
  @observable accessor timeUpdatedModalAcknowledged: boolean | undefined;
  @observable accessor datePickerIsOpen = false;
  @observableRef accessor datePickerRef: ElementHandle = { current: null };
  @observableRef accessor timePickerRef: ElementHandle = { current: null };

  get isTimeModalShown() {
    return this._isTimeModalShown;
  }

  /** Opening the sheet selects the order's own time, or if that is full, keeps the chosen slot. */
  @action setTimeModalShown(isShown: boolean) {
    this._isTimeModalShown = isShown;
    if (!isShown || this.isCapacityError) return;
    this.keepOrderTime();
    this.errorMessage = null;
  }

  /** Discards the guest's selection, so that the order's own time is selected again. */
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

  /** Whether to show that the order's time was changed. Undefined once the guest has seen it. */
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

  /** Discards the guest's choices, and keeps the services' responses. */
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

  // Highlights the web pages' pickers while they have the focus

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
