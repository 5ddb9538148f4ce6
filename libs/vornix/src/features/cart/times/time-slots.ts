import moment from "moment";
import type { CapacitySlot } from "vornix/api/types/times-types";
import { DATE_CONSIDERATIONS } from "vornix/foundation/dates";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { timeOnDay } from "vornix/foundation/time-on-day";
import type { TimeWindow } from "./time-windows";

/** A time slot for an order. */
export interface TimeSlot {
  /** The start as text, such as "5:30 PM". Lists identify the slot by this text. */
  startTime: string;
  startTimeInMs: ClockTime<number>;
  /** The end as text, such as "05:45 PM". */
  endTime: string;
  endTimeInMs: ClockTime<number>;
  isAvailable: boolean;
}

/** Whether two slots overlap. Slots that only touch don't. */
export const overlap = (a: TimeSlot, b: TimeSlot) =>
  a.startTimeInMs < b.endTimeInMs && b.startTimeInMs < a.endTimeInMs;

/** Whether the slot contains the time. The slot's end doesn't count. */
export const holds = (slot: TimeSlot, time: ClockTime<number>) =>
  slot.startTimeInMs <= time && time < slot.endTimeInMs;

/** Returns the slots that overlap none of the others. */
export const without = (slots: TimeSlot[], others: TimeSlot[]) =>
  slots.filter((slot) => !others.some((other) => overlap(slot, other)));

/**
 * Creates a slot for each step in the day's windows. A slot can still begin when a window ends.
 * `step` is in minutes.
 */
export function slotsIn(windows: TimeWindow[], step: number | undefined, day: ClockTime) {
  const length = Number(step) * 60_000;
  const slots: TimeSlot[] = [];
  if (!(length > 0)) return slots;
  for (const { startTime, endTime } of windows) {
    const last = timeOnDay(day, endTime, "HH:mm").getTime();
    let start: ClockTime<number> = timeOnDay(day, startTime, "HH:mm").getTime();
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

/** Returns the slots that begin in one of the day's windows, or all slots without any windows. */
export function slotsWithin(windows: TimeWindow[], slots: TimeSlot[], day: ClockTime) {
  if (!windows.length) return slots;
  const spans = windows.map(({ startTime, endTime }) => [
    timeOnDay(day, startTime, "HH:mm").getTime(),
    timeOnDay(day, endTime, "HH:mm").getTime(),
  ]);
  return slots.filter(({ startTimeInMs }) =>
    spans.some(([start, end]) => start <= startTimeInMs && startTimeInMs <= end),
  );
}

/** Decodes the kitchen's slots. Leaves out those with invalid times. */
export const kitchenSlots = (
  slots: CapacitySlot[] | null | undefined,
  isAvailable: boolean,
  day: ClockTime,
): TimeSlot[] =>
  (slots ?? []).flatMap(({ startTime = "", endTime = "" }) => {
    const startTimeInMs = timeOnDay(day, startTime, "hh:mm A").getTime();
    let endTimeInMs: ClockTime<number> = timeOnDay(day, endTime, "hh:mm A").getTime();
    // The day's last slot may end at midnight, which belongs to the next day.
    if (endTimeInMs <= startTimeInMs) endTimeInMs = moment(endTimeInMs).add(1, "day").valueOf();
    const isReadable = startTimeInMs < endTimeInMs;
    return isReadable ? [{ startTime, startTimeInMs, endTime, endTimeInMs, isAvailable }] : [];
  });
