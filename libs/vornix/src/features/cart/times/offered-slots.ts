import { action, computed, observableRef } from "mobx";
import moment from "moment";
import type { CapacitySlot } from "vornix/api/types/times-types";
import { actionWrite } from "vornix/core/action-write";
import { toInteger } from "vornix/foundation/conversions";
import { DATE_CONSIDERATIONS, type DateValue } from "vornix/foundation/dates";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { timeOnDay } from "vornix/foundation/time-on-day";
import { OrderTime } from "./order-time";
import { holds, overlap, type TimeSlot } from "./time-slot";
import {
  cateringWindows,
  earliestDelivery,
  mealWindows,
  safeWindows,
  type TimeWindow,
} from "./time-windows";

const { CATERING_DELIVERY, TOGO_DELIVERY } = ORDER_TYPES;

/** The time slots that the restaurant offers on the selected day, and the selected slot. */
export class OfferedSlots extends OrderTime {
  /** Only the group's own pages set a slot here. */
  @observableRef accessor _selectedTimeSlot: TimeSlot | null | undefined;

  @computed get isRestaurantClosedToday(): boolean {
    const { restaurantClosed, times } = this._capacitySlotsResponse ?? {};
    return restaurantClosed === true || (times?.lunch === false && times.dinner === false);
  }

  @computed get availableSlots(): TimeSlot[] {
    if (this.isRestaurantClosedToday) return [];
    if (this._fetchTimeOrderType === CATERING_DELIVERY) return this.cateringSlots;
    const isScheduled = this.extDeliveryScheduledEnabled && this.deliveryMode === "later";
    if (this._fetchTimeOrderType === TOGO_DELIVERY && isScheduled) return this.scheduledSlots;
    return this.filterSlotsIfOverlap(
      this.generateKVSlots(mealWindows(this._capacitySlotsResponse?.times)),
      this.fullSlots,
    );
  }

  get areSlotsAvailable() {
    return this.availableSlots.length > 0;
  }

  get firstAvailableSlot(): TimeSlot | null {
    return this.availableSlots[0] ?? null;
  }

  // The selected slot

  /** The slot that contains the order's time, or else the day's first one. */
  @computed get currentAPITimeSlot(): TimeSlot | null {
    return this._getKVSlot(this.serverTime);
  }

  @computed get currentTimeSlot(): TimeSlot | null {
    return this._selectedTimeSlotFromDD ?? this.currentAPITimeSlot;
  }

  get selectedTimeSlotFromDD() {
    return this.currentTimeSlot;
  }

  @actionWrite set selectedTimeSlotFromDD(slot: TimeSlot | null | undefined) {
    this._selectedTimeSlotFromDD = slot;
  }

  get selectedTimeSlot() {
    return this._selectedTimeSlot ?? this.currentTimeSlot;
  }

  @actionWrite set selectedTimeSlot(slot: TimeSlot | null | undefined) {
    this._selectedTimeSlot = slot;
  }

  @action onTimeSlotSelection(label?: string | null) {
    this._selectedTimeSlotFromDD = this._getSlotByStartTimeStr(label);
  }

  // Look-ups

  _getKVSlot(time: ClockTime<number> = Number.NaN): TimeSlot | null {
    return this.availableSlots.find((slot) => holds(slot, time)) ?? this.firstAvailableSlot;
  }

  /** Returns the first slot that ends at the time or later. */
  getNextAvailableKVSlot(time: ClockTime<number>): TimeSlot | null {
    return this.availableSlots.find(({ endTimeInMs }) => endTimeInMs >= time) ?? null;
  }

  _getCapSlot(time: ClockTime<number>): TimeSlot | null {
    return this._sortedSlots.find((slot) => holds(slot, time)) ?? null;
  }

  _getSlotByStartTimeStr(label?: string | null): TimeSlot | null {
    return this.availableSlots.find(({ startTime }) => startTime === label) ?? null;
  }

  isTimeWithinSlot(time: ClockTime<number>, { startTimeInMs, endTimeInMs }: TimeSlot) {
    return startTimeInMs <= time && time <= endTimeInMs;
  }

  // Creating the slots

  /** Creates a slot for each step in the windows. A slot can still begin when a window ends. */
  generateKVSlots(
    windows: TimeWindow[],
    step: number | undefined = this._capacitySlotsResponse?.interval,
  ): TimeSlot[] {
    const length = Number(step) * 60_000;
    const slots: TimeSlot[] = [];
    if (!(length > 0)) return slots;
    for (const { startTime, endTime } of windows) {
      const last = this._getTimeOfSelectedDay(endTime, "HH:mm");
      let start = this._getTimeOfSelectedDay(startTime, "HH:mm");
      for (; start <= last; start += length) {
        const end = start + length;
        slots.push({
          startTime: moment(start).format(DATE_CONSIDERATIONS.TIME_FORMAT),
          startTimeInMs: start,
          endTime: moment(end).format("hh:mm A"),
          endTimeInMs: end,
          isAvailable: true,
        });
      }
    }
    return slots;
  }

  _overlap = overlap;

  filterSlotsIfOverlap(slots: TimeSlot[], blocked: TimeSlot[]): TimeSlot[] {
    return slots.filter((slot) => !blocked.some((full) => overlap(slot, full)));
  }

  filterBySafeSlotsForDay(day: DateValue, slots: TimeSlot[]): TimeSlot[] {
    const windows = safeWindows(this._capacitySlotsResponse?.safeTimeSlot);
    if (!windows.length) return slots;
    const spans = windows.map(({ startTime, endTime }) => [
      timeOnDay(day, startTime, "HH:mm").getTime(),
      timeOnDay(day, endTime, "HH:mm").getTime(),
    ]);
    return slots.filter(({ startTimeInMs }) =>
      spans.some(([start, end]) => start <= startTimeInMs && startTimeInMs <= end),
    );
  }

  /** The kitchen's slots, both free and full ones, sorted by their start. */
  @computed get _sortedSlots(): TimeSlot[] {
    const { availableSlots, unavailableSlots } = this._capacitySlotsResponse?.capacitySlots ?? {};
    return [
      ...this._convertToUCPSlots(availableSlots, true),
      ...this._convertToUCPSlots(unavailableSlots, false),
    ].sort((a, b) => a.startTimeInMs - b.startTimeInMs);
  }

  /** Leaves out slots with invalid times. */
  _convertToUCPSlots(slots: CapacitySlot[] | null | undefined, isAvailable: boolean): TimeSlot[] {
    return (slots ?? []).flatMap(({ startTime = "", endTime = "" }) => {
      const startTimeInMs = this._getTimeOfSelectedDay(startTime, "hh:mm A");
      let endTimeInMs = this._getTimeOfSelectedDay(endTime, "hh:mm A");
      // The day's last slot may end at midnight, which belongs to the next day.
      if (endTimeInMs <= startTimeInMs) endTimeInMs = moment(endTimeInMs).add(1, "day").valueOf();
      const isReadable = startTimeInMs < endTimeInMs;
      return isReadable ? [{ startTime, startTimeInMs, endTime, endTimeInMs, isAvailable }] : [];
    });
  }

  _getTimeOfSelectedDay(time: string, pattern: string): ClockTime<number> {
    return timeOnDay(this.selectedCalendarDate, time, pattern).getTime();
  }

  get extDeliveryScheduledEnabled(): boolean {
    return String(this._appAttributes?.configs?.extDeliveryScheduledEnabled) === "true";
  }

  @computed private get fullSlots() {
    return this._sortedSlots.filter(({ isAvailable }) => !isAvailable);
  }

  private get cateringSlots(): TimeSlot[] {
    const response = this._capacitySlotsResponse;
    if (!response?.requestedDate) return [];
    const slots = this.generateKVSlots(cateringWindows(response));
    const safe = this.filterBySafeSlotsForDay(response.requestedDate, slots);
    return this.filterSlotsIfOverlap(safe, this.fullSlots);
  }

  /** The slots for scheduled deliveries, even if the kitchen is full then. */
  private get scheduledSlots(): TimeSlot[] {
    const { extDeliveryInterval, extScheduledDeliveryThreshold } =
      this._appAttributes?.configs ?? {};
    const step = toInteger(extDeliveryInterval, 0);
    const threshold = toInteger(extScheduledDeliveryThreshold, 0);
    const slots = this.generateKVSlots(mealWindows(this._capacitySlotsResponse?.times), step);
    const isToday = moment(this.selectedCalendarDate).isSame(this.restaurantLocalTime, "day");
    if (!isToday || !(threshold > 0)) return slots;
    const earliest = earliestDelivery(this.restaurantLocalTime, threshold, step);
    return slots.filter(({ startTimeInMs }) => startTimeInMs >= earliest);
  }
}
