import moment from "moment";
import {
  type DateValue,
  formatAMPM,
  getDateInSuperScriptForm,
  nearDay,
} from "vornix/foundation/dates";
import type { ClockTime } from "vornix/foundation/time-kinds";

interface LabelOptions {
  withTime?: boolean;
  /** Adds the date after "Today" and "Tomorrow". */
  isWeb?: boolean;
}

/**
 * Formats a time as "Today, 5:30 PM" or "Fri, Mar 15ᵗʰ, 5:30 PM", and without the time of day as
 * "Today" or "03/15/2024". `time` and `now` are the restaurant's local times.
 */
export function timeLabel(
  time: ClockTime,
  now: ClockTime,
  { withTime = true, isWeb = false }: LabelOptions = {},
): string {
  const near = nearDay(time, now);
  const otherDay = withTime ? "ddd, MMM Do" : "MM/DD/YYYY";
  const day = near ? `[${near}]${isWeb ? ", MMM Do" : ""}` : otherDay;
  return getDateInSuperScriptForm(moment(time).format(withTime ? `${day}, h:mm A` : day));
}

/** Formats a time as "06:15 PM" if it is today, and otherwise like "Tomorrow, 11:15 AM". */
export const newTimeLabel = (time: ClockTime, now: ClockTime): string =>
  nearDay(time, now) === "Today" ? formatAMPM(time) : timeLabel(time, now);

/** Shortens a label, for example to "Fri, Mar 15ᵗʰ 5:30 PM". */
export function briefLabel(label = ""): string {
  const [day, date, time = ""] = label.split(",");
  return (date ? `${day},${date}` : day) + time;
}

export const soonestTimeText = (minutes: number) => `ASAP (${minutes} min) after checkout`;

/** Returns a label such as "Today, ASAP (25 min) after checkout". */
export function soonestTimeLabel(time: DateValue, minutes: number, isWeb: boolean): string {
  const day = moment(time).format(isWeb ? "[Today], MMM Do" : "[Today]");
  return `${getDateInSuperScriptForm(day)}, ${soonestTimeText(minutes)}`;
}
