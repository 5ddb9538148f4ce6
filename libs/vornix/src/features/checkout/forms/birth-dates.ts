import moment from "moment";
import { getMaxDobDate } from "vornix/foundation/dates";

/* Options for date-of-birth pickers, up to the latest allowed birthday. Months count from 1. */

const numbers = (first: number, last: number): number[] =>
  Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => first + index);

export const birthYears = (first: number, last: number): number[] =>
  numbers(first, Math.min(last, getMaxDobDate().year));

export function birthMonths(year: number): number[] {
  const latest = getMaxDobDate();
  return numbers(1, year === latest.year ? latest.month + 1 : 12);
}

/** Returns no days for a month that isn't offered for the year. */
export function birthDays(year: number, month: number): number[] {
  const latest = getMaxDobDate();
  if (!birthMonths(year).includes(month)) return [];
  const isLatestMonth = year === latest.year && month === latest.month + 1;
  return numbers(1, isLatestMonth ? latest.date : moment([year, month - 1]).daysInMonth());
}
