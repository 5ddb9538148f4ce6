import { computed, observableRef } from "mobx";
import type { Moment } from "moment";
import moment from "moment-timezone/builds/moment-timezone-with-data-10-year-range";
import { actionWrite } from "vornix/core/action-write";
import { DATE_CONSIDERATIONS } from "vornix/foundation/dates";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import {
  applyTimezone,
  getAdjustedRestaurantLocalTime,
  onDeviceClock,
  onNewYorkClock,
} from "vornix/foundation/time-zones";
import { TimeInputs } from "./time-inputs";

const { DATE_TIME_FORMAT_WITH_SLASH, DATE_TIME_FORMAT_WITH_TIME } = DATE_CONSIDERATIONS;

/**
 * The order's time, and the selected day. A `ClockTime` is the restaurant's local time, expressed
 * in the device's time zone.
 */
export class OrderTime extends TimeInputs {
  @observableRef accessor _selectedCalendarDate: ClockTime<Date> | null | undefined;

  @computed get isDeliveryOrder() {
    const type = this.sessionOrderType;
    return type === ORDER_TYPES.CATERING_DELIVERY || type === ORDER_TYPES.TOGO_DELIVERY;
  }

  @computed get isDineInOrder() {
    return this.sessionOrderType === ORDER_TYPES.ORDER_AHEAD;
  }

  /**
   * The restaurant's local time from the response with the slots, or else the start of its current
   * day.
   */
  @computed get restaurantLocalTime(): ClockTime<number> {
    const time = this._capacitySlotsResponse?.currentTime?.time;
    return time ? onNewYorkClock(time) : moment(this.restaurantNow).startOf("day").valueOf();
  }

  // These getters depend on the current time, so they aren't `@computed`.

  get dateTimeAtRestaurantLocationTimezone(): Moment {
    const { timeZone, dayLightSavingTime } = this._sessionDetails?.restaurantDetails ?? {};
    return getAdjustedRestaurantLocalTime(timeZone, dayLightSavingTime);
  }

  /** The restaurant's current local time, expressed in the device's time zone. */
  get restaurantNow(): ClockTime<Date> {
    return onDeviceClock(this.dateTimeAtRestaurantLocationTimezone);
  }

  get isValidDeliveryDate(): boolean {
    const { deliveryDate, deliveryTime } = this.sessionDelivery ?? {};
    return !(this.isDeliveryOrder && this.hasPassed(deliveryDate, deliveryTime));
  }

  get validPickupTime(): boolean {
    const { actualPickupDate, actualPickupTime } = this._sessionDetails?.orderContext ?? {};
    const type = this.sessionOrderType;
    const isPickup = type === ORDER_TYPES.TOGO_PICKUP || type === ORDER_TYPES.CATERING_PICKUP;
    return !(isPickup && this.hasPassed(actualPickupDate, actualPickupTime));
  }

  // The order's time

  @computed get selectedTimeOnPageLoad(): ClockTime<number> | undefined {
    const time = this.isDeliveryOrder
      ? this.isValidDeliveryDate && this.sessionDelivery?.actualDeliveryDateTime
      : this.validPickupTime && this._sessionDetails?.orderContext?.actualPickupDateTime;
    return time ? time.getTime() : undefined;
  }

  @computed get currentAPIPickupTime(): ClockTime<number> {
    if (!this.hasOrder && this._localdateTimeSelection) {
      return this._localdateTimeSelection.valueOf();
    }
    return this.serverTime ?? (this._currentRequestedDate || this.restaurantNow.getTime());
  }

  /** The order's time from the response that set it, or else from the session. */
  @computed protected get serverTime(): ClockTime<number> | undefined {
    return this.setPickupTime?.valueOf() ?? this.selectedTimeOnPageLoad;
  }

  @computed get isFreshSession(): boolean {
    return !this._sessionDetails?.orderContext?.actualPickupTime && !this._setPickupTimeResponse;
  }

  @computed get doesCartHaveItemWithNoPickupTime(): boolean {
    const itemCount = this._sessionDetails?.orderContext?.itemCount ?? 0;
    return itemCount > 0 && !this.setPickupTime && !this.selectedTimeOnPageLoad;
  }

  /** The pickup time for a delivery order that is changed to a pickup. */
  @computed get deliveryDateForPickupSwitch(): Moment {
    const delivery = this.isValidDeliveryDate && this.sessionDelivery?.actualDeliveryDateTime;
    return this.setPickupTime ?? moment(delivery || this.restaurantNow);
  }

  @computed get needMoreCookTime() {
    return this._setPickupTimeResponse?.moreCookTimeFlag;
  }

  // The day whose slots are offered

  @computed get selectedCalendarDate(): ClockTime<Date> {
    if (this._selectedCalendarDate) return this._selectedCalendarDate;
    const time = this.currentAPIPickupTime || this._currentRequestedDate || undefined;
    return moment(time).startOf("day").toDate();
  }

  /** Accepts a date in any time zone, and keeps its day and time of day. */
  @actionWrite set selectedCalendarDate(date: ClockTime | null | undefined) {
    this._selectedCalendarDate = date ? onDeviceClock(moment(date)) : null;
  }

  protected get hasOrder() {
    return Boolean(this._orderID || this._sessionDetails?.orderContext?.orderId);
  }

  private get sessionOrderType() {
    return this._sessionDetails?.orderContext?.orderTypeValue;
  }

  private get sessionDelivery() {
    return this._sessionDetails?.deliveryGroup?.deliveryServiceDateTime;
  }

  private get setPickupTime(): Moment | undefined {
    const time = this._setPickupTimeResponse?.actualPickupDateTime;
    return time ? moment(time, DATE_TIME_FORMAT_WITH_TIME) : undefined;
  }

  /**
   * Whether the restaurant's local time is past the given time. The current minute counts as
   * passed.
   */
  private hasPassed(date?: string, time?: string): boolean {
    if (!date || !time) return false;
    const zone = this._sessionDetails?.restaurantDetails?.timeZone;
    const now = this.dateTimeAtRestaurantLocationTimezone.clone().startOf("minute");
    return applyTimezone(`${date} ${time}`, DATE_TIME_FORMAT_WITH_SLASH, zone) <= now;
  }
}
