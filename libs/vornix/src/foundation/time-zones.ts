import type { Moment } from "moment";
import moment from "moment-timezone/builds/moment-timezone-with-data-10-year-range";
import { DATE_CONSIDERATIONS, toMoment } from "./dates";
import { servicesNow } from "./services-clock";
import type { ClockTime, Instant } from "./time-kinds";

/*
 * Conversions between a restaurant's local time and the device's. Some restaurants ignore daylight
 * saving time.
 */

const isKnownZone = (zone: string | null | undefined): zone is string =>
  Boolean(zone && moment.tz.zone(zone));

/** Parses a local time in the zone, or in the device's if the zone is missing or unknown. */
export const applyTimezone = (text: string, pattern: string, zone?: string | null): Moment =>
  isKnownZone(zone) ? moment.tz(text, pattern, zone) : moment(text, pattern);

/**
 * Returns the restaurant's local time, now or at another instant. Returns the device's if the
 * restaurant's time zone or its use of daylight saving time is unknown.
 */
export function getAdjustedRestaurantLocalTime(
  zone: string | null | undefined,
  observesDaylightSaving: boolean | null | undefined,
  instant?: Instant | string,
): Moment {
  const time = moment(toMoment(instant ?? servicesNow()));
  if (!isKnownZone(zone) || observesDaylightSaving == null) return time;
  time.tz(zone);
  return !observesDaylightSaving && time.isDST() ? time.subtract(1, "hour") : time;
}

/** A restaurant's time zone, and whether it observes daylight saving time. */
export interface RestaurantClock {
  timeZone?: string;
  dayLightSavingTime?: boolean;
  /** If the time zone is unknown: how many milliseconds the clock is ahead of the device's. */
  lead?: number;
}

/** Returns the clock of a restaurant from the local time that it shows now. */
export function clockShowing(localTime: ClockTime<number>): RestaurantClock {
  // Time zones differ by quarters of an hour. The rest is the response's delay.
  const quarter = 15 * 60_000;
  return { lead: Math.round((localTime - servicesNow()) / quarter) * quarter };
}

/**
 * Converts an instant to the restaurant's local time, expressed in the device's time zone: the
 * returned date shows the restaurant's time on this device.
 */
export const onRestaurantClock = (
  instant: Instant | string,
  { timeZone, dayLightSavingTime, lead = 0 }: RestaurantClock = {},
): ClockTime<Date> =>
  onDeviceClock(
    getAdjustedRestaurantLocalTime(timeZone, dayLightSavingTime, instant).add(lead, "ms"),
  );

/** Returns the restaurant's current local time, expressed in the device's time zone. */
export const nowOnRestaurantClock = (clock?: RestaurantClock) =>
  onRestaurantClock(servicesNow(), clock);

/** Returns the same date and time of day in the device's time zone. */
export function onDeviceClock(date: Moment): ClockTime<Date> {
  const pattern = DATE_CONSIDERATIONS.DATE_TIME_FORMAT_WITH_TIME;
  return moment(date.format(pattern), pattern).toDate();
}

/**
 * Decodes a restaurant's local time. The services send it as the instant at which New York's clock
 * shows the same time.
 */
export function onNewYorkClock(instant: Instant<number | Date> | string): ClockTime<number> {
  const clock = moment(toMoment(instant)).tz("America/New_York").startOf("minute");
  return onDeviceClock(clock).getTime();
}

/**
 * Returns the instant's New York time of day on the instant's date in the device's zone, or today's
 * midnight without an instant. Only the group's own pages use this.
 */
export function adjustServerTimestamp(
  instant?: Instant<number | Date> | string | null,
): ClockTime<number> {
  const day = moment(instant ? toMoment(instant) : undefined).startOf("day");
  if (!instant) return day.valueOf();
  const clock = moment(onNewYorkClock(instant));
  return day.set({ hour: clock.hour(), minute: clock.minute() }).valueOf();
}
