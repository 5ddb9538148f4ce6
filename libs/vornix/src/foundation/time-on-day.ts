import moment from "moment";
import type { DateValue } from "./dates";
import type { ClockTime } from "./time-kinds";

/** Minutes since midnight by pattern and text. */
const parsedTimes = new Map<string, number>();

/**
 * Returns the given time on a day, as in `timeOnDay(day, "5:30 PM", "h:mm A")`. Returns an invalid
 * date if the text is no time. Caches parsed times, because parsing is slow.
 */
export function timeOnDay(day: DateValue, time: string, pattern: string): ClockTime<Date> {
  const key = `${pattern} ${time}`;
  let minutes = parsedTimes.get(key);
  if (minutes === undefined) {
    const clock = moment.utc(time, pattern);
    const isTime = /\d/.test(time) && clock.isValid();
    minutes = isTime ? clock.hours() * 60 + clock.minutes() : Number.NaN;
    parsedTimes.set(key, minutes);
  }
  const date = new Date(day.valueOf());
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, minutes);
}
