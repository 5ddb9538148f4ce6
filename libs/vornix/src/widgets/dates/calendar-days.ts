import moment, { type Moment } from "moment";

type Unit = "day" | "month" | "year";

/** The first and the last day on offer; either may be open. */
export interface DayRange {
  minDate?: Date;
  maxDate?: Date;
}

/**
 * A date of the calendar's own. It stands at noon, so that a neighbouring time zone makes no other
 * day of it. A month or day beyond the end counts on.
 */
export const dayAt = (year: number, month = 0, day = 1): Date => new Date(year, month, day, 12);

export const isSame = (date: Date, other: Date | undefined, unit: Unit): boolean =>
  other !== undefined && moment(date).isSame(other, unit);

/** Whether any day of the date's day, month or year is on offer. */
export function isOnOffer(date: Date, { minDate, maxDate }: DayRange, unit: Unit): boolean {
  const isBefore = minDate !== undefined && moment(date).isBefore(minDate, unit);
  const isAfter = maxDate !== undefined && moment(date).isAfter(maxDate, unit);
  return !isBefore && !isAfter;
}

/** The date itself, or the end of the range that it lies beyond. */
export function nearestOnOffer(date: Date, { minDate, maxDate }: DayRange): Date {
  if (maxDate && moment(date).isAfter(maxDate, "day")) return maxDate;
  if (minDate && moment(date).isBefore(minDate, "day")) return minDate;
  return date;
}

/** The same day of another month; the last one where that month is shorter. */
export function sameDayIn(month: Date, date: Date): Date {
  const day = Math.min(date.getDate(), moment(month).daysInMonth());
  return moment(month).date(day).toDate();
}

/** Six weeks from Sunday to Saturday, which any month fits in; empty before and after it. */
export function weeksOf(month: Date): (Date | null)[][] {
  const first: Moment = moment(month).date(1);
  const length = first.daysInMonth();
  return Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = week * 7 + weekday - first.day() + 1;
      return day >= 1 && day <= length ? dayAt(first.year(), first.month(), day) : null;
    }),
  );
}
