import moment, { type Moment } from "moment";
import {
  DATE_CONSIDERATIONS,
  type DateValue,
  getDateInSuperScriptForm,
  nearDay,
} from "vornix/foundation/dates";

/** An order's date and time as its restaurant's clock reads them; null when one is missing. */
export const clockTime = (date?: string, time?: string): Moment | null =>
  date && time ? moment(`${date} ${time}`, DATE_CONSIDERATIONS.DATE_TIME_FORMAT_WITH_SLASH) : null;

interface DayText {
  /** What the restaurant's clock shows. */
  now: DateValue;
  withTime: boolean;
  /** "March 5th", and not "March 5". */
  withOrdinal: boolean;
}

/** "Today, May 1ˢᵗ, 6:00 PM", "May 9ᵗʰ, 6:00 PM", without the time "05/09/2026" */
export const dayText = (time: DateValue, text: DayText): string =>
  getDateInSuperScriptForm(write(time, text, text.withOrdinal));

/** The same for the phone: "Today, May 1, 6:00 PM", "May 9th, 6:00 PM" */
export const dayTextForPhone = (time: DateValue, text: DayText): string => write(time, text, false);

function write(time: DateValue, { now, withTime, withOrdinal }: DayText, isNearOrdinal: boolean) {
  const date = moment(time);
  const near = nearDay(time, now);
  if (!near && !withTime) return date.format("MM/DD/YYYY");
  const day = (near ? isNearOrdinal : withOrdinal) ? "MMM Do" : "MMM D";
  return date.format(`${near ? `[${near}], ` : ""}${day}${withTime ? ", h:mm A" : ""}`);
}
