import type { ReservationHours } from "vornix/api/types/reservation-types";
import { convertHours, formatTimeString } from "vornix/foundation/clock-times";

/* Times of day as minutes, so that neither a time zone nor a change of clocks can move them. */

const usualInterval = 15;
const usualTime = "6:30 PM";

/** Reads "17:00", "17:00:00" and "5:00 PM"; not a number for anything else. */
function minutesOf(time: string | undefined) {
  const [, hourText, minuteText, half] =
    /^(\d{1,2}):(\d{2})(?::\d{2})?\s*([AP]M)?/i.exec(time ?? "") ?? [];
  const [hour, minute] = [Number(hourText), Number(minuteText)];
  if (!(hour < 24 && minute < 60)) return Number.NaN;
  const isAfternoon = /p/i.test(half ?? "");
  const hourOfDay = half && hour <= 12 ? (hour % 12) + (isAfternoon ? 12 : 0) : hour;
  return hourOfDay * 60 + minute;
}

/** The times that a guest may prefer on a day, such as "6:30 PM". */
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

/** What most guests want, where the restaurant is open by then. */
export function likelyTime(times: string[]): string {
  if (!times.length) return "No Slots";
  const [first, wanted, last] = [times[0], usualTime, times[times.length - 1]].map(minutesOf);
  return first <= wanted && wanted <= last ? usualTime : times[0];
}

/** The one of these times that the guest prefers, or the last before it. */
export function timeNear(times: string[], preferred: string | undefined): string {
  const wanted = minutesOf(preferred);
  return times.findLast((time) => minutesOf(time) <= wanted) ?? times[0] ?? "";
}
