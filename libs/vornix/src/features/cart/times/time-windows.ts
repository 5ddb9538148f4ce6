import moment from "moment";
import { ensureTimeLength } from "vornix/foundation/clock-times";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { CapacitySlotsResponse } from "./offered-times";

/** The earliest and the latest start of a slot, as "HH:mm". */
export interface TimeWindow {
  startTime: string;
  endTime: string;
}

/** Returns the windows for lunch and dinner, if the restaurant serves them. */
export const mealWindows = (times: CapacitySlotsResponse["times"]): TimeWindow[] =>
  [times?.lunch, times?.dinner].flatMap((meal) => {
    const { startTime, endTime } = meal || {};
    return startTime
      ? [{ startTime: ensureTimeLength(startTime), endTime: ensureTimeLength(endTime) }]
      : [];
  });

/** Returns the windows in which catering can be delivered on the requested day. */
export function cateringWindows(response?: CapacitySlotsResponse | null): TimeWindow[] {
  const { requestedDate, restaurantAvailableDate, firstTimeSlot } = response ?? {};
  if (!requestedDate || !restaurantAvailableDate || !firstTimeSlot) return [];
  const [laterDayStart, firstDayStart, endTime] = firstTimeSlot.split("#").map(ensureTimeLength);
  if (moment(requestedDate).isAfter(restaurantAvailableDate, "day")) {
    return [{ startTime: laterDayStart, endTime }];
  }
  if (!moment(requestedDate).isSame(restaurantAvailableDate, "day")) return [];
  const hour = ensureTimeLength(`${response?.restCurrenthoursForDeliveryDate ?? 0}:00`);
  const [, startTime] = [firstDayStart, hour].sort();
  return [{ startTime, endTime }];
}

/** Returns the windows outside the restaurant's rush hours, or none if all times are allowed. */
export const safeWindows = (safeTimeSlot?: string | null): TimeWindow[] =>
  (safeTimeSlot ?? "")
    .split(",")
    .filter((window) => window.length > 1)
    .map((window) => {
      const [startTime, endTime] = window.split("#").map(ensureTimeLength);
      return { startTime, endTime };
    });

/** Returns the earliest time for a delivery, rounded up to a multiple of `step` minutes. */
export function earliestDelivery(
  now: ClockTime<number>,
  threshold: number,
  step: number,
): ClockTime<number> {
  const earliest = moment(now).add(threshold, "minutes").startOf("minute");
  const overhang = earliest.minute() % step;
  return earliest.add(overhang && step - overhang, "minutes").valueOf();
}
