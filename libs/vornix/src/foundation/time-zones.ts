import type { Moment } from "moment";
import moment from "moment-timezone/builds/moment-timezone-with-data-10-year-range";
import { DATE_CONSIDERATIONS, toMoment } from "./dates";
import { servicesNow } from "./services-clock";
import type { ClockTime, Instant } from "./time-kinds";

/** Wall clocks of other places: restaurants lie in seven time zones, and some keep standard time. */

const isKnownZone = (zone: string | null | undefined): zone is string =>
  Boolean(zone && moment.tz.zone(zone));

/** Reads a wall-clock text in the zone; in the device's own when the zone is missing or unknown. */
export const applyTimezone = (text: string, pattern: string, zone?: string | null): Moment =>
  isKnownZone(zone) ? moment.tz(text, pattern, zone) : moment(text, pattern);

/** What the clock on the restaurant's wall shows now, or at another instant. */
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

/** How a restaurant keeps its time, as the session says it. */
export interface RestaurantClock {
  timeZone?: string;
  dayLightSavingTime?: boolean;
}

/**
 * What the restaurant's clock shows at an instant, laid on the device's own. Services read the times
 * of an order there, and so do guests, wherever they are.
 */
export const onRestaurantClock = (
  instant: Instant | string,
  clock: RestaurantClock = {},
): ClockTime<Date> =>
  onDeviceClock(getAdjustedRestaurantLocalTime(clock.timeZone, clock.dayLightSavingTime, instant));

/** The restaurant's now in the same form. */
export const nowOnRestaurantClock = (clock?: RestaurantClock) =>
  onRestaurantClock(servicesNow(), clock);

/** The same day and time of day in the device's zone, whatever zone they were made for. */
export function onDeviceClock(date: Moment): ClockTime<Date> {
  const pattern = DATE_CONSIDERATIONS.DATE_TIME_FORMAT_WITH_TIME;
  return moment(date.format(pattern), pattern).toDate();
}

/**
 * The services write what a restaurant's clock shows as the moment at which New York's shows the
 * same.
 */
export function onNewYorkClock(instant: Instant<number | Date> | string): ClockTime<number> {
  const clock = moment(toMoment(instant)).tz("America/New_York").startOf("minute");
  return onDeviceClock(clock).getTime();
}

/**
 * The same time of day on the day that the device has at the instant; without one, today's midnight.
 * The group's web pages reckon with it. Around midnight it can be a day off.
 */
export function adjustServerTimestamp(
  instant?: Instant<number | Date> | string | null,
): ClockTime<number> {
  const day = moment(instant ? toMoment(instant) : undefined).startOf("day");
  if (!instant) return day.valueOf();
  const clock = moment(onNewYorkClock(instant));
  return day.set({ hour: clock.hour(), minute: clock.minute() }).valueOf();
}
