import type { ReservationHours } from "vornix/api/types/reservation-types";
import { convertHours, formatTimeString } from "vornix/foundation/clock-times";

/*
 * Times are calculated in minutes after midnight, so that time zones and daylight saving time can't
 * shift them.
 */

const usualInterval = 15;
const usualTime = "6:30 PM";

/**
 * Parses a time such as "17:00", "17:00:00" or "5:00 PM" into minutes after midnight, or returns
 * NaN.
 */
function minutesOf(time: string | undefined) {
  const [, hourText, minuteText, half] =
    /^(\d{1,2}):(\d{2})(?::\d{2})?\s*([AP]M)?/i.exec(time ?? "") ?? [];
  const [hour, minute] = [Number(hourText), Number(minuteText)];
  if (!(hour < 24 && minute < 60)) return Number.NaN;
  const isAfternoon = /p/i.test(half ?? "");
  const hourOfDay = half && hour <= 12 ? (hour % 12) + (isAfternoon ? 12 : 0) : hour;
  return hourOfDay * 60 + minute;
}

/** Returns the times that a guest can choose as preferred time, such as "6:30 PM". */
export function preferredTimes(hours: Partial<ReservationHours> | null | undefined): string[] {
  const end = minutesOf(hours?.endTime);
  const interval = Number(hours?.interval);
  const times: string[] = [];
  let time = Math.ceil(minutesOf(hours?.startTime) / 5) * 5;
  while (time <= end) {
    times.push(formatTimeString(convertHours(time)));
    time += interval > 0 ? interval : usualInterval;
  }
  return times;
}

/** Returns the preferred time to preselect, or "No Slots" for an empty list. */
export function likelyTime(times: string[]): string {
  if (!times.length) return "No Slots";
  const [first, wanted, last] = [times[0], usualTime, times[times.length - 1]].map(minutesOf);
  return first <= wanted && wanted <= last ? usualTime : times[0];
}

/**
 * Returns the last time in the list that is not after the preferred one, or else the first time.
 */
export function timeNear(times: string[], preferred: string | undefined): string {
  const wanted = minutesOf(preferred);
  return times.findLast((time) => minutesOf(time) <= wanted) ?? times[0] ?? "";
}
