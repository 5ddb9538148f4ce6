import moment from "moment";
import {
  type DateValue,
  formatAMPM,
  getDateInSuperScriptForm,
  isValidAndBeforeMidnight,
} from "vornix/foundation/dates";

/**
 * "Today, 5:30 PM", "Fri, Mar 15ᵗʰ, 5:30 PM"; without the time "Today", "03/15/2024". The web
 * pages add the date to "Today" and "Tomorrow".
 */
export function timeLabel(time: DateValue | undefined, withTime: boolean, isWeb: boolean): string {
  const date = moment(time);
  const dateOnWeb = isWeb ? ", MMM Do" : "";
  const day = date.isSame(moment(), "day")
    ? `[Today]${dateOnWeb}`
    : date.isSame(moment().add(1, "day"), "day")
      ? `[Tomorrow]${dateOnWeb}`
      : withTime
        ? "ddd, MMM Do"
        : "MM/DD/YYYY";
  return getDateInSuperScriptForm(date.format(withTime ? `${day}, h:mm A` : day));
}

/** "06:15 PM", "Tomorrow, 11:15 AM": the time that an order has got instead of its own. */
export const newTimeLabel = (time: DateValue): string =>
  isValidAndBeforeMidnight(time) ? formatAMPM(time) : timeLabel(time, true, false);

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
