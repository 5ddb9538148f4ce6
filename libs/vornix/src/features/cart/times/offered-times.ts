import { action, computed, observable, observableRef } from "mobx";
import moment from "moment-timezone/builds/moment-timezone-with-data-10-year-range";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { PickupTimes, TimedMeal } from "vornix/api/types/times-types";
import { toInteger } from "vornix/foundation/conversions";
import { holidaysOf } from "vornix/foundation/holidays";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { onNewYorkClock } from "vornix/foundation/time-zones";
import { daysBefore } from "./calendar-days";
import type { CurrentOrder } from "./current-order";
import { holds, kitchenSlots, slotsIn, slotsWithin, type TimeSlot, without } from "./time-slots";
import { cateringWindows, earliestDelivery, mealWindows, safeWindows } from "./time-windows";

const { CATERING_DELIVERY, TOGO_DELIVERY } = ORDER_TYPES;
const MINUTE = 60_000;

/** False if the restaurant doesn't serve the meal. */
type MealWindow = Partial<TimedMeal> | false | null;

/** The response that says when a restaurant takes orders on a day. */
export interface CapacitySlotsResponse extends Omit<Partial<PickupTimes>, "times"> {
  times?: { lunch?: MealWindow; dinner?: MealWindow } | null;
}

/** The days and times that the restaurant offers. The slots are those of the selected day. */
export class OfferedTimes {
  @observableRef accessor attributes: AppAttributes | null | undefined;
  @observableRef accessor response: CapacitySlotsResponse | null | undefined;
  /** The day that the response is for. */
  @observable accessor requestedDay: ClockTime<number> | null | undefined;
  /** The restaurant that the response is from. */
  restaurantNumber: string | number | undefined;
  /** Whether the latest request has failed. The response is an earlier one's. */
  @observable accessor hasFailed = false;
  /** The order type that the response is for. */
  @observable accessor orderType: number | undefined;
  /** "later" for a scheduled to-go delivery. */
  @observable accessor deliveryMode: string | null | undefined = null;
  /** The order's lead time in minutes. */
  @observable accessor cartLeadTime: number | null | undefined;
  /** False after the services have rejected today for the order. */
  @observable accessor isTodayPossible = true;

  constructor(
    private readonly order: CurrentOrder,
    private readonly selectedDay: () => ClockTime<Date>,
  ) {}

  /** Notes that a restaurant's times couldn't be loaded, and drops those of another one. */
  @action keepFailure(restaurantNumber?: string | number) {
    this.hasFailed = true;
    if (String(this.restaurantNumber) !== String(restaurantNumber)) this.response = null;
  }

  // The slots

  @computed get isClosed(): boolean {
    const { restaurantClosed, times } = this.response ?? {};
    return restaurantClosed === true || (times?.lunch === false && times.dinner === false);
  }

  /** True if the response is for another day, because the selected one's has failed. */
  private get isMissing() {
    const { hasFailed, requestedDay } = this;
    return hasFailed && requestedDay && !moment(requestedDay).isSame(this.selectedDay(), "day");
  }

  @computed get slots(): TimeSlot[] {
    if (this.isClosed || this.isMissing) return [];
    if (this.orderType === CATERING_DELIVERY) return this.cateringSlots;
    const isScheduled = this.isScheduledDeliveryOn && this.deliveryMode === "later";
    if (this.orderType === TOGO_DELIVERY && isScheduled) return this.scheduledSlots;
    const { interval, times } = this.response ?? {};
    return without(slotsIn(mealWindows(times), interval, this.selectedDay()), this.fullSlots);
  }

  /** The kitchen's slots, both free and full ones, sorted by their start. */
  @computed get kitchenSlots(): TimeSlot[] {
    const { availableSlots, unavailableSlots } = this.response?.capacitySlots ?? {};
    const day = this.selectedDay();
    return [
      ...kitchenSlots(availableSlots, true, day),
      ...kitchenSlots(unavailableSlots, false, day),
    ].sort((a, b) => a.startTimeInMs - b.startTimeInMs);
  }

  private get fullSlots() {
    return this.kitchenSlots.filter(({ isAvailable }) => !isAvailable);
  }

  private get cateringSlots(): TimeSlot[] {
    const { requestedDate, interval, safeTimeSlot } = this.response ?? {};
    if (!requestedDate) return [];
    const slots = slotsIn(cateringWindows(this.response), interval, this.selectedDay());
    return without(slotsWithin(safeWindows(safeTimeSlot), slots, requestedDate), this.fullSlots);
  }

  get isScheduledDeliveryOn(): boolean {
    return String(this.attributes?.configs?.extDeliveryScheduledEnabled) === "true";
  }

  /** The slots for scheduled deliveries, even if the kitchen is full then. */
  private get scheduledSlots(): TimeSlot[] {
    const { extDeliveryInterval, extScheduledDeliveryThreshold } = this.attributes?.configs ?? {};
    const step = toInteger(extDeliveryInterval, 0);
    const threshold = toInteger(extScheduledDeliveryThreshold, 0);
    const day = this.selectedDay();
    const slots = slotsIn(mealWindows(this.response?.times), step, day);
    if (!moment(day).isSame(this.now, "day") || !(threshold > 0)) return slots;
    const earliest = earliestDelivery(this.now, threshold, step);
    return slots.filter(({ startTimeInMs }) => startTimeInMs >= earliest);
  }

  // The soonest time

  /** The restaurant's local time when it sent the times, or else the start of its current day. */
  @computed get now(): ClockTime<number> {
    const time = this.response?.currentTime?.time;
    return time ? onNewYorkClock(time) : moment(this.order.now).startOf("day").valueOf();
  }

  @computed get leadTime(): number | undefined {
    return this.cartLeadTime || this.response?.leadTime;
  }

  /** The kitchen's slot after the lead time. */
  @computed get soonestKitchenSlot() {
    const time = this.now + (this.response?.leadTime ?? 0) * MINUTE;
    return this.kitchenSlots.find((slot) => holds(slot, time)) ?? null;
  }

  /** The minutes until the soonest time, or -1 if there is none. */
  @computed get minutesToSoonest(): number {
    const { leadTime, now } = this;
    if (leadTime == null) return -1;
    if (this.soonestKitchenSlot?.isAvailable) return leadTime;
    const slot = this.firstSlotTo(now + leadTime * MINUTE);
    return slot ? (slot.startTimeInMs - now) / MINUTE : -1;
  }

  /** Whether the kitchen can prepare an order "as soon as possible" in time. */
  @computed get isSoonestPossible(): boolean {
    const { minutesToSoonest } = this;
    return minutesToSoonest !== -1 && minutesToSoonest <= (this.response?.asapCutoffTime ?? 0);
  }

  /** Returns the first slot that ends at the time or later. */
  firstSlotTo(time: ClockTime<number>): TimeSlot | null {
    return this.slots.find(({ endTimeInMs }) => endTimeInMs >= time) ?? null;
  }

  // The days

  get lastDay(): ClockTime<Date> {
    const { futureDaysThreshold, cateringDeliveryFutureDaysThreshold } = this.attributes ?? {};
    const { isDelivery, now } = this.order;
    const days = isDelivery ? cateringDeliveryFutureDaysThreshold : futureDaysThreshold;
    const closingDate = this.response?.restPermClosedDate;
    const limit = closingDate ? daysBefore(closingDate, now) : Number.POSITIVE_INFINITY;
    return moment(now)
      .add(Math.min(days || 30, limit), "days")
      .toDate();
  }

  get excludedDays(): ClockTime<Date>[] {
    const { restaurantClosed, restaurantHolidays } = this.response ?? {};
    const isTodayOut = restaurantClosed || !this.isTodayPossible;
    return [...(isTodayOut ? [new Date(this.now)] : []), ...holidaysOf(restaurantHolidays)];
  }

  /** Tomorrow for deliveries, and otherwise today. */
  get firstDay(): ClockTime<Date> {
    const today = moment(this.now);
    return (this.order.isDelivery ? today.add(1, "day") : today).toDate();
  }
}
