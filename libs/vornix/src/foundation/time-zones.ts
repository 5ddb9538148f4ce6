import type { Moment } from "moment";
import moment from "moment-timezone/builds/moment-timezone-with-data-10-year-range";
import { toMoment } from "./dates";

/** Wall clocks of other places: restaurants lie in seven time zones, and some keep standard time. */

const isKnownZone = (zone: string | null | undefined): zone is string =>
  Boolean(zone && moment.tz.zone(zone));

/** Reads a wall-clock text in the zone; in the device's own when the zone is missing or unknown. */
export const applyTimezone = (text: string, pattern: string, zone?: string | null): Moment =>
  isKnownZone(zone) ? moment.tz(text, pattern, zone) : moment(text, pattern);

/** What the clock on the restaurant's wall shows now. */
export function getAdjustedRestaurantLocalTime(
  zone: string | null | undefined,
  observesDaylightSaving: boolean | null | undefined,
): Moment {
  if (!isKnownZone(zone) || observesDaylightSaving == null) return moment();
  const now = moment().tz(zone);
  return !observesDaylightSaving && now.isDST() ? now.subtract(1, "hour") : now;
}

/**
 * The services' clock runs in New York. The result, shown in the device's zone, reads New York's
 * clock time on the device's calendar day; without an instant it is today's midnight.
 */
export function adjustServerTimestamp(instant?: number | string | Date | null): number {
  if (!instant) return moment().startOf("day").valueOf();
  const time = toMoment(instant);
  const clock = moment(time).tz("America/New_York").format("HH:mm");
  return moment(`${time.format("YYYY-MM-DD")} ${clock}`, "YYYY-MM-DD HH:mm").valueOf();
}
