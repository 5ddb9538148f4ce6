import moment from "moment";
import type { ClockTime } from "./time-kinds";
import { getAdjustedRestaurantLocalTime } from "./time-zones";

/** The days of a list "DD/MM/YYYY", joined by "@"; none where that is no text. */
export const holidaysOf = (list?: unknown): ClockTime<Date>[] =>
  (typeof list === "string" ? list : "")
    .split("@")
    .map((day) => moment(day, "DD/MM/YYYY"))
    .filter((day) => day.isValid())
    .map((day) => day.toDate());

/**
 * Whether a restaurant stays closed for a holiday so many days from today, by the calendar on its
 * own wall. Holidays read "MM/DD/YYYY"; without a time zone no day counts as closed.
 */
export function isClosedForHoliday(
  timeZone: string | null | undefined,
  holidays: readonly string[] | null | undefined,
  daysFromToday = 0,
): boolean {
  if (!timeZone || !holidays?.length) return false;
  const day = getAdjustedRestaurantLocalTime(timeZone, true).add(daysFromToday, "days");
  return holidays.some(
    (holiday) => moment(holiday, "MM/DD/YYYY").format("YYYY-MM-DD") === day.format("YYYY-MM-DD"),
  );
}

/** The same for today and the six days after it. */
export const holidaysOfThisWeek = (
  timeZone: string | null | undefined,
  holidays: readonly string[] | null | undefined,
): boolean[] =>
  [0, 1, 2, 3, 4, 5, 6].map((daysFromToday) =>
    isClosedForHoliday(timeZone, holidays, daysFromToday),
  );
