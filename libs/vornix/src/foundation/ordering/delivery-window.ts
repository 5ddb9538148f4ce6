import moment from "moment";
import { toMoment } from "../dates";
import { onRestaurantClock, type RestaurantClock } from "../time-zones";

interface DeliveryQuote {
  created?: string | number | Date | null;
  dropOffEta: string | number | Date;
}

interface DeliveryThresholds {
  dropOffETAPreThreshold: number;
  dropOffETAPostThreshold: number;
}

const toNextFive = (minutes: number) => Math.max(Math.ceil(minutes / 5) * 5, 0);

/**
 * Returns the range of minutes until the drop-off, such as 35 to 50: the estimate, widened by a
 * threshold on each side, with both ends rounded up to a multiple of 5.
 */
export function getMinMaxQuotes(
  quote: DeliveryQuote,
  thresholds: DeliveryThresholds,
): { minTime: number; maxTime: number } {
  const minutes = toMoment(quote.dropOffEta).diff(toMoment(quote.created), "minutes");
  return {
    minTime: toNextFive(minutes - thresholds.dropOffETAPreThreshold),
    maxTime: toNextFive(minutes + thresholds.dropOffETAPostThreshold),
  };
}

/** Formats the time of a delivery: "Mar 7 at 6:05 PM". */
export const dropOffText = (dropOff: string | number | Date, clock?: RestaurantClock) =>
  moment(onRestaurantClock(dropOff, clock)).format("MMM D [at] h:mm A");

/** Whether the displayed delivery window has changed. */
export function hasDeliveryTimeChanged(
  quote: DeliveryQuote,
  other: DeliveryQuote,
  thresholds: DeliveryThresholds,
): boolean {
  const [before, after] = [quote, other].map((each) => getMinMaxQuotes(each, thresholds));
  return before.minTime !== after.minTime || before.maxTime !== after.maxTime;
}

/** Parses a threshold in minutes. Returns a default if the setting isn't a numeric text. */
export function getQuoteDropOffETAPrePostThreshold(setting: unknown, kind: "PRE" | "POST"): number {
  const minutes = typeof setting === "string" && setting ? Number(setting) : Number.NaN;
  return Number.isNaN(minutes) ? (kind === "PRE" ? 10 : 5) : minutes;
}
