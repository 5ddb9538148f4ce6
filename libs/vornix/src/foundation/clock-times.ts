import moment, { type Moment } from "moment";

/**
 * Formats a time: "15:05" becomes "3:05 PM", "5:30:00pm" becomes "5:30 PM", and "closed" becomes an
 * empty string.
 */
export function formatTimeString(time: string | null | undefined): string {
  const text = time?.trim() ?? "";
  if (!/m$/i.test(text)) return formatClock(moment.utc(text.slice(0, 5), "HH:mm"));
  const [hours, minutes] = text.split(":");
  if (minutes === undefined) return formatClock(moment.utc(text, "h A"));
  return `${hours}:${minutes.slice(0, 2)} ${text.slice(-2).toUpperCase()}`;
}

const formatClock = (clock: Moment) => (clock.isValid() ? clock.format("h:mm A") : "");

/** Returns NaN if the text is no time, so that every comparison is false. */
function minutesOfDay(time: string | null | undefined): number {
  const clock = moment.utc(formatTimeString(time), "h:mm A");
  return clock.hours() * 60 + clock.minutes();
}

/**
 * Whether the first time is at or after the second. With the flag, an AM time as the second counts
 * as the next day's: a restaurant that closes at 1:00 AM is still open at 11:00 PM.
 */
export function isFirstParamTimeBigEqual(
  first: string | null | undefined,
  second: string | null | undefined,
  secondMayFallAfterMidnight = false,
): boolean {
  const limit = minutesOfDay(second);
  const isNextDay = secondMayFallAfterMidnight && limit < 12 * 60;
  return minutesOfDay(first) >= (isNextDay ? limit + 24 * 60 : limit);
}

export const isBothTimeEqual = (
  first: string | null | undefined,
  second: string | null | undefined,
): boolean => minutesOfDay(first) === minutesOfDay(second);

/** Formats "9:30:00 PM" or "15:05:00" from `toLocaleTimeString()` as "9:30 PM" or "03:05 PM". */
export function trimScheduleTime(time = ""): string {
  // Some JavaScript engines put a narrow non-breaking space before "PM".
  const [clock, suffix] = time.trim().split(/\s+/);
  const [hoursText, minutes] = clock.split(":");
  const hours = Number.parseInt(hoursText, 10);
  if (minutes === undefined || Number.isNaN(hours)) return time;
  if (suffix) return `${hoursText}:${minutes} ${suffix}`;
  if (hours === 0) return `12:${minutes} AM`;
  if (hours < 12) return `${hoursText}:${minutes} AM`;
  return `${pad(String(hours === 12 ? 12 : hours - 12), 2)}:${minutes} PM`;
}

/** Pads a time and drops its seconds: "9:5" becomes "09:05". */
export function ensureTimeLength(time: string | null | undefined): string {
  if (!time?.includes(":")) return "";
  return time.split(":").slice(0, 2).map(ensure2Digits).join(":");
}

export const ensure2Digits = (text: string): string => (text.length === 1 ? `0${text}` : text);

export const pad = (text: string | number, width: number): string =>
  String(text).padStart(width, "0");

/** Converts a duration to minutes: "1:15" becomes 75. Returns undefined for an empty text. */
export function parseTime(time: string | null | undefined): number | undefined {
  if (!time) return undefined;
  const [hours, minutes] = time.split(":").map((part) => Number.parseInt(part, 10));
  return hours * 60 + minutes;
}

/** Converts minutes to a duration: 75 becomes "01:15". */
export const convertHours = (minutes: number): string =>
  `${pad(Math.floor(minutes / 60), 2)}:${pad(minutes % 60, 2)}`;
