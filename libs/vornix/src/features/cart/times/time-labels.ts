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
  /** The web pages add the date to "Today" and "Tomorrow". */
  isWeb?: boolean;
}

/**
 * "Today, 5:30 PM", "Fri, Mar 15ᵗʰ, 5:30 PM"; without the time "Today", "03/15/2024". Both are read on
 * the restaurant's clock.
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

/** "06:15 PM", "Tomorrow, 11:15 AM": the time that an order has got instead of its own. */
export const newTimeLabel = (time: ClockTime, now: ClockTime): string =>
  nearDay(time, now) === "Today" ? formatAMPM(time) : timeLabel(time, now);

/** The label for narrow places: "Fri, Mar 15ᵗʰ 5:30 PM". */
export function briefLabel(label = ""): string {
  const [day, date, time = ""] = label.split(",");
  return (date ? `${day},${date}` : day) + time;
}

export const soonestTimeText = (minutes: number) => `ASAP (${minutes} min) after checkout`;

/** "Today, ASAP (25 min) after checkout": the soonest time is always today's. */
export function soonestTimeLabel(time: DateValue, minutes: number, isWeb: boolean): string {
  const day = moment(time).format(isWeb ? "[Today], MMM Do" : "[Today]");
  return `${getDateInSuperScriptForm(day)}, ${soonestTimeText(minutes)}`;
}
