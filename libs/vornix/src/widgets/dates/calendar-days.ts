import moment, { type Moment } from "moment";

type Unit = "day" | "month" | "year";

/** The first and the last day that can be chosen. */
export interface DayRange {
  minDate?: Date;
  maxDate?: Date;
}

/**
 * Returns the day at noon, so that a small time shift doesn't change the day. Months count from 0,
 * and month 12 is the next January.
 */
export const dayAt = (year: number, month = 0, day = 1): Date => new Date(year, month, day, 12);

export const isSame = (date: Date, other: Date | undefined, unit: Unit): boolean =>
  other !== undefined && moment(date).isSame(other, unit);

/** Whether the range contains any part of the date's day, month or year. */
export function isInRange(date: Date, { minDate, maxDate }: DayRange, unit: Unit): boolean {
  const isBefore = minDate !== undefined && moment(date).isBefore(minDate, unit);
  const isAfter = maxDate !== undefined && moment(date).isAfter(maxDate, unit);
  return !isBefore && !isAfter;
}

/** Returns the date, or the nearest end of the range if the date is outside. */
export function clampToRange(date: Date, { minDate, maxDate }: DayRange): Date {
  if (maxDate && moment(date).isAfter(maxDate, "day")) return maxDate;
  if (minDate && moment(date).isBefore(minDate, "day")) return minDate;
  return date;
}

/** Returns the same day in another month, or the last day if that month is shorter. */
export function sameDayIn(month: Date, date: Date): Date {
  const day = Math.min(date.getDate(), moment(month).daysInMonth());
  return moment(month).date(day).toDate();
}

/** Returns six weeks from Sunday to Saturday. Places before and after the month are null. */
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
