import { action, computed, observable } from "mobx";
import moment from "moment";
import type { DateValue } from "vornix/foundation/dates";
import { holidaysOf } from "vornix/foundation/holidays";
import { PlatformType } from "vornix/foundation/platform-type";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { daysBefore, daysBetween } from "./calendar-days";
import { SoonestTime } from "./soonest-time";
import { soonestTimeLabel, timeLabel } from "./time-labels";
import { holds } from "./time-slot";

/** The texts for the order's time, and the days that can be selected in calendars. */
export class TimeTexts extends SoonestTime {
  // Texts for the order's time

  @computed get displayDate(): string | undefined {
    if (this.isRestaurantClosedToday) return "Restaurant Closed Today";
    if (!this._capacitySlotsResponse) return this.ownTime;
    if (!this.areSlotsAvailable) return "No Slots Available";
    const time = this.currentAPIPickupTime;
    const slotStart = this.currentAPITimeSlot?.startTimeInMs;
    const isSoonest = this.hasOrder ? this.isAsapSelectedFromAPI : this.isAsapSelected;
    if (isSoonest && !this.isAsapCutOffReached) {
      return this._formatAsapTime(time, this._effectiveLeadTime);
    }
    if (!this.hasOrder) {
      return this._getFormattedDate(this._localdateTimeSelection ? time : slotStart);
    }
    if (isSoonest) {
      const next = this._ensureSlotOrAdvance(time);
      return next ? this._getFormattedDate(next) : undefined;
    }
    if (!time) return "-";
    const shown = (this.isSelectedDateDayOfPickup && slotStart) || time;
    if (this.doesApiPickupTimeHasSlot) return this._getFormattedDate(shown);
    // If the guest looks at a day before the order's, no slot follows the order's time.
    return this._getFormattedDate(this._ensureSlotOrAdvance(shown) ?? shown);
  }

  /** Shown until the slots have loaded. */
  private get ownTime(): string | undefined {
    const isKnown = this.serverTime && !this.isAsapSelectedFromAPI;
    return isKnown ? this._getFormattedDate(this.serverTime) : undefined;
  }

  get calendarDisplayDate() {
    return this._getFormattedDate(this.selectedCalendarDate, false);
  }

  _getFormattedDate(time?: DateValue, withTime = true) {
    const now = this.restaurantNow;
    return timeLabel(time ?? now, now, { withTime, isWeb: this.isWeb });
  }

  _formatAsapTime(time: DateValue, minutes: number) {
    return soonestTimeLabel(time, minutes, this.isWeb);
  }

  protected get isWeb() {
    return this.platformUtil.PLATFORM_TYPE === PlatformType.WEB;
  }

  // The order's time and the slots

  @computed get isSelectedDateDayOfPickup(): boolean {
    return moment(this.currentAPIPickupTime).isSame(this.currentTimeSlot?.startTimeInMs, "day");
  }

  /**
   * Whether a slot contains the order's time. Also true for the soonest time and for a new session.
   */
  @computed get doesApiPickupTimeHasSlot(): boolean {
    if (this.isFreshSession || this.isAsapSelected) return true;
    return this.availableSlots.some((slot) => holds(slot, this.currentAPIPickupTime));
  }

  _ensureSlotOrAdvance(time: ClockTime<number>): ClockTime<number> | undefined {
    return this.getNextAvailableKVSlot(time)?.startTimeInMs;
  }

  // Calendar

  /** False after the services have rejected today for the order. Calendars then disable today. */
  @observable accessor _canCheckoutWithTodaysDate = true;

  get canCheckoutWithTodaysDate() {
    return this._canCheckoutWithTodaysDate;
  }

  @action setCanCheckoutWithTodaysDate(canCheckout: boolean) {
    this._canCheckoutWithTodaysDate = canCheckout;
  }

  /** The start of `_selectedTimeSlot` on the selected day, or else the order's time. */
  get selectedCalendarTime(): ClockTime<Date> {
    if (!this._selectedTimeSlot) return new Date(this.currentAPIPickupTime);
    const day = moment(this._selectedCalendarDate ?? this.restaurantNow).format("MM/DD/YYYY");
    return moment(`${day} ${this._selectedTimeSlot.startTime}`, "MM/DD/YYYY h:mm A").toDate();
  }

  get maxFutureDate(): ClockTime<Date> {
    const { futureDaysThreshold, cateringDeliveryFutureDaysThreshold } = this._appAttributes ?? {};
    const days = this.isDeliveryOrder ? cateringDeliveryFutureDaysThreshold : futureDaysThreshold;
    const closingDate = this._capacitySlotsResponse?.restPermClosedDate;
    const now = this.restaurantNow;
    const limit = closingDate ? daysBefore(closingDate, now) : Number.POSITIVE_INFINITY;
    return moment(now)
      .add(Math.min(days || 30, limit), "days")
      .toDate();
  }

  getHolidayList(): ClockTime<Date>[] {
    const { restaurantClosed, restaurantHolidays } = this._capacitySlotsResponse ?? {};
    const isTodayOut = restaurantClosed || !this._canCheckoutWithTodaysDate;
    const today = new Date(this.restaurantLocalTime);
    return [...(isTodayOut ? [today] : []), ...holidaysOf(restaurantHolidays)];
  }

  /**
   * The limits between which days can be selected, and the disabled days. For deliveries, the first
   * day is tomorrow.
   */
  get calendarConfig() {
    const today = moment(this.restaurantLocalTime);
    return {
      minDate: (this.isDeliveryOrder ? today.add(1, "day") : today).toDate(),
      maxDate: this.maxFutureDate,
      excludeDates: this.getHolidayList(),
    };
  }

  getDatesBetween(from: DateValue, to: DateValue, excluded: DateValue[]): Date[] {
    return daysBetween(from, to, excluded);
  }

  get calendarDates(): Date[] {
    const { minDate, maxDate, excludeDates } = this.calendarConfig;
    return this.getDatesBetween(minDate, maxDate, excludeDates);
  }
}
