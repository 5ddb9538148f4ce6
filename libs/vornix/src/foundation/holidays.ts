import moment from "moment";
import type { ClockTime } from "./time-kinds";
import { getAdjustedRestaurantLocalTime } from "./time-zones";

/**
 * Parses a list of days "DD/MM/YYYY" separated by "@". Returns an empty list if it isn't a string.
 */
export const holidaysOf = (list?: unknown): ClockTime<Date>[] =>
  (typeof list === "string" ? list : "")
    .split("@")
    .map((day) => moment(day, "DD/MM/YYYY"))
    .filter((day) => day.isValid())
    .map((day) => day.toDate());

/**
 * Whether a restaurant is closed for a holiday in `daysFromToday` days, by its local date. Holidays
 * are written "MM/DD/YYYY". Returns false without a time zone.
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

/** Whether a restaurant is closed for a holiday today and on each of the next six days. */
export const holidaysOfThisWeek = (
  timeZone: string | null | undefined,
  holidays: readonly string[] | null | undefined,
): boolean[] =>
  [0, 1, 2, 3, 4, 5, 6].map((daysFromToday) =>
    isClosedForHoliday(timeZone, holidays, daysFromToday),
  );
