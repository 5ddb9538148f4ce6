import moment from "moment";
import type { DateValue } from "vornix/foundation/dates";
import type { ClockTime } from "vornix/foundation/time-kinds";

/** Returns the number of whole days until a date, or 0 if it has passed. */
export const daysBefore = (date: ClockTime, now: ClockTime): number =>
  Math.max(0, moment(date).diff(now, "days"));

/** Returns the start of each day from `from` to the day before `to`, without the excluded days. */
export function daysBetween(from: DateValue, to: DateValue, excluded: DateValue[]): Date[] {
  const days: Date[] = [];
  const end = moment(to).startOf("day");
  // Where clocks change at midnight, a day can begin at 1:00, so find each day's start anew.
  for (let day = moment(from).startOf("day"); day < end; ) {
    if (!excluded.some((date) => day.isSame(date, "day"))) days.push(day.toDate());
    day = day.clone().add(1, "day").startOf("day");
  }
  return days;
}
