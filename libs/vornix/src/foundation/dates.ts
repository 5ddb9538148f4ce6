import moment, { type Moment } from "moment";

/** Patterns for `moment()`. */
export const DATE_CONSIDERATIONS = {
  /** An arbitrary day, for comparing two times of day. Only the group's own pages use it. */
  CHECKING_DATE: "2022-01-02",
  DATE_TIME_FORMAT: "YYYY-MM-DD hh:mm A",
  TIME_FORMAT: "h:mm A",
  DATE_FORMAT: "YYYY-MM-DD",
  /** The format of pickup and delivery times in the session. */
  DATE_TIME_FORMAT_WITH_SLASH: "MM/DD/YYYY hh:mm A",
  DATE_TIME_FORMAT_WITH_TIME: "YYYY-MM-DD HH:mm:ss",
} as const;

export type DateValue = Date | Moment | number;

/** Parses milliseconds or an ISO 8601 text from the services. Returns the current time for null. */
export const toMoment = (instant?: DateValue | string | null): Moment =>
  typeof instant === "string" ? moment(instant, moment.ISO_8601) : moment(instant ?? undefined);

/** Parses "MM-DD-YYYY" as midnight of that day. Returns null for an empty text. */
export const parseDate = (text: string | null | undefined): Date | null =>
  text ? moment(text, "MM-DD-YYYY").toDate() : null;

/** Formats a time of day as "09:05 PM". */
export const formatAMPM = (date: DateValue): string => moment(date).format("hh:mm A");

/** Formats a date as "03/05/2024". Returns null for a missing or invalid date. */
export function formatDate(date: DateValue | null | undefined, separator = "/"): string | null {
  if (!date) return null;
  const day = moment(date);
  return day.isValid()
    ? ["MM", "DD", "YYYY"].map((part) => day.format(part)).join(separator)
    : null;
}

/** Formats a date as "2024-03-05T09:07:03.004-05:00". The offset of UTC is written "-00:00". */
export const getLocalISODateString = (date: DateValue): string =>
  moment(date).format("YYYY-MM-DDTHH:mm:ss.SSSZ").replace("+00:00", "-00:00");

/** Whether the date is today. */
export const isValidAndBeforeMidnight = (date: DateValue | null | undefined): boolean =>
  date != null && moment(date).isSame(moment(), "day");

/**
 * Returns "Today" or "Tomorrow" if the date is that day. Pass the restaurant's local time as `now`,
 * because the phone may be in another time zone.
 */
export const nearDay = (date: DateValue, now: DateValue): "Today" | "Tomorrow" | undefined =>
  (["Today", "Tomorrow"] as const)[getNoOfDaysBetween(now, date)];

/** Returns the calendar days from one date to another. Negative if the second date is earlier. */
export function getNoOfDaysBetween(from: DateValue, to: DateValue): number {
  const midnight = (date: DateValue) => moment.utc(moment(date).format("YYYY-MM-DD"), "YYYY-MM-DD");
  return midnight(to).diff(midnight(from), "days");
}

/** Returns the date 13 years ago, for forms that ask for a birthday. Months count from 0. */
export function getMaxDobDate(): { year: number; month: number; date: number } {
  const day = moment().subtract(13, "years");
  return { year: day.year(), month: day.month(), date: day.date() };
}

/**
 * Removes the date from labels of today and tomorrow: "Tomorrow, Mar 6, 7:30 PM" becomes "Tomorrow,
 * 7:30 PM".
 */
export function humanizeDateTime(label: string): string {
  const [day, , time] = label.split(", ");
  return time && (day === "Today" || day === "Tomorrow") ? `${day}, ${time}` : label;
}

/** Replaces the space before "AM" or "PM" by a non-breaking one. */
export const withNonBreakingSpace = (time: string): string =>
  time.replace(/ (?=[ap]m\b)/i, "\u00a0");

/** Returns the current date as "Today, Mar 22ⁿᵈ". */
export const displayDateDIPO = (): string =>
  `Today, ${getDateInSuperScriptForm(moment().format("MMM Do"))}`;

/**
 * Formats a date as "Today, Mar 5th, 07:30 pm" or "Mar 9th, 07:30 pm", and without the time as
 * "Today, Mar 5th" or "03/09/2024".
 */
export function _getFormattedDate(
  instant?: DateValue | string | null,
  withTime = true,
  now: DateValue = moment(),
): string {
  const date = toMoment(instant);
  const near = nearDay(date, now);
  const day = near ? `[${near}], MMM Do` : withTime ? "MMM Do" : "MM/DD/YYYY";
  return date.format(withTime ? `${day}, hh:mm a` : day);
}

/** Writes ordinal suffixes in superscript, the first of each kind only. */
export const getDateInSuperScriptForm = (text: string): string =>
  text
    .replace(/(\d)st/i, "$1ˢᵗ")
    .replace(/(\d)nd/i, "$1ⁿᵈ")
    .replace(/(\d)rd/i, "$1ʳᵈ")
    .replace(/(\d)th/i, "$1ᵗʰ");

export function ordinalSuffixOf(number: number): "st" | "nd" | "rd" | "th" {
  const tens = number % 100;
  if (tens >= 11 && tens <= 13) return "th";
  return ({ 1: "st", 2: "nd", 3: "rd" } as const)[number % 10] ?? "th";
}

/**
 * Replaces the calendar records in a response by dates, at every depth. The records' fields are
 * read in the device's time zone.
 */
export function parseAndConvertDates<T>(response: T): T {
  if (typeof response !== "object" || response === null) return response;
  const record = response as Record<string, unknown>;
  for (const [key, value] of Object.entries(record)) {
    if (isCalendarRecord(value)) record[key] = toDate(value) ?? value;
    else parseAndConvertDates(value);
  }
  return response;
}

type CalendarRecord = Record<
  "eonAndYear" | "month" | "day" | "hour" | "minute" | "second",
  number | null
>;

function isCalendarRecord(value: unknown): value is CalendarRecord {
  const className = (value as { "@class"?: unknown } | null | undefined)?.["@class"];
  return typeof className === "string" && className.indexOf("XMLGregorianCalendarImpl") > 0;
}

function toDate(calendar: CalendarRecord): Date | null {
  const { eonAndYear, month, day, hour, minute, second } = calendar;
  if (!eonAndYear || !month || !day) return null;
  const date = moment([eonAndYear, month - 1, day, hour ?? 0, minute ?? 0, second ?? 0]);
  return date.isValid() ? date.toDate() : null;
}
