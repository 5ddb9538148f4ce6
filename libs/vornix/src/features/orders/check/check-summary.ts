import moment, { type Moment } from "moment";
import type { CheckSummary, OrderSummary } from "vornix/api/types/curbside-types";
import { toMoment } from "vornix/foundation/dates";

/* What the check-in, the tracking and the watch for arriving guests read out of an order's check. */

type Summary = OrderSummary | null | undefined;

/** An order has a number of the online shop ("KV") and one of the restaurant's till ("VOSK"). */
export const orderNumber = (summary: Summary, source: "KV" | "VOSK") =>
  summary?.orderIDs?.orderID?.find((entry) => entry.source === source)?.ID;

/** Brought to the guest's car. Some checks tell it only by the car that they name. */
export function isBroughtToCar(summary: Summary): boolean {
  const { fulfillmentMethod, vehicleInformation } = summary ?? {};
  return (fulfillmentMethod ?? (vehicleInformation && "CURBSIDE")) === "CURBSIDE";
}

export const isCancelled = (status?: string) => status === "CANCEL" || status === "CHECK_CANCELLED";
export const isPickedUp = (status?: string) => status === "CLOSED" || status === "CHECK_CLOSED";

/**
 * How many minutes before the pickup guests may check in. Both times are compared as the
 * restaurant's clock reads them.
 */
export function checkInLead(summary: Summary): number {
  const { checkInAvailableAfter, pickUpDateTime } = summary ?? {};
  if (!checkInAvailableAfter || !pickUpDateTime) return Number.NaN;
  const opening = moment.parseZone(checkInAvailableAfter, moment.ISO_8601).utc(true);
  return toMoment(pickUpDateTime).utc(true).diff(opening, "minutes");
}

/**
 * The instant of the pickup, wherever the guest's phone is. A check without a stamp of it has only
 * the restaurant's clock time, whose offset stands in the order's history.
 */
export function pickupInstant(check: CheckSummary | null | undefined): Moment | null {
  const { pickUpTimestamp, pickUpDateTime } = check?.orderSummary ?? {};
  if (pickUpTimestamp) return moment.parseZone(pickUpTimestamp, moment.ISO_8601);
  if (!pickUpDateTime) return null;
  const clock = toMoment(pickUpDateTime);
  const step = check?.orderHistory?.statusHistory?.statuses?.[0]?.dateTime;
  const offset = step && moment.parseZone(step, moment.ISO_8601).utcOffset();
  return typeof offset === "number" ? clock.utcOffset(offset, true) : clock;
}
