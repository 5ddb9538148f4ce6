import moment, { type Moment } from "moment";
import {
  DATE_CONSIDERATIONS,
  type DateValue,
  getDateInSuperScriptForm,
  nearDay,
} from "vornix/foundation/dates";

/** Joins an order's date and time. Returns null if one of them is missing. */
export const clockTime = (date?: string, time?: string): Moment | null =>
  date && time ? moment(`${date} ${time}`, DATE_CONSIDERATIONS.DATE_TIME_FORMAT_WITH_SLASH) : null;

interface DayText {
  /** The present time on the restaurant's clock. */
  now: DateValue;
  withTime: boolean;
  /** True if the brand writes "Mar 5th", not "Mar 5". */
  withOrdinal: boolean;
}

/** Formats a time, for example as "Today, May 1ˢᵗ, 6:00 PM". */
export const dayText = (time: DateValue, text: DayText): string =>
  getDateInSuperScriptForm(write(time, text, text.withOrdinal));

/** Formats a time, for example as "Today, May 1, 6:00 PM". */
export const dayTextForPhone = (time: DateValue, text: DayText): string => write(time, text, false);

function write(time: DateValue, { now, withTime, withOrdinal }: DayText, isNearOrdinal: boolean) {
  const date = moment(time);
  const near = nearDay(time, now);
  if (!near && !withTime) return date.format("MM/DD/YYYY");
  const day = (near ? isNearOrdinal : withOrdinal) ? "MMM Do" : "MMM D";
  return date.format(`${near ? `[${near}], ` : ""}${day}${withTime ? ", h:mm A" : ""}`);
}
