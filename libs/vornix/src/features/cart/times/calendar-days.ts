import moment from "moment";
import type { DateValue } from "vornix/foundation/dates";
import type { ClockTime } from "vornix/foundation/time-kinds";

/** Whole days left until a date; none once it has passed. */
export const daysBefore = (date: ClockTime, now: ClockTime): number =>
  Math.max(0, moment(date).diff(now, "days"));

/** The midnights from the first day on, up to the last one without it. */
export function daysBetween(from: DateValue, to: DateValue, excluded: DateValue[]): Date[] {
  const days: Date[] = [];
  const end = moment(to).startOf("day");
  // A day begins at one o'clock where clocks change at midnight, hence its start each time.
  for (let day = moment(from).startOf("day"); day < end; ) {
    if (!excluded.some((date) => day.isSame(date, "day"))) days.push(day.toDate());
    day = day.clone().add(1, "day").startOf("day");
  }
  return days;
}
