import moment, { type Moment } from "moment";
import type { CheckSummary, OrderSummary } from "vornix/api/types/curbside-types";
import { toMoment } from "vornix/foundation/dates";

type Summary = OrderSummary | null | undefined;

/** Returns the order's number in the online shop ("KV") or at the restaurant's till ("VOSK"). */
export const orderNumber = (summary: Summary, source: "KV" | "VOSK") =>
  summary?.orderIDs?.orderID?.find((entry) => entry.source === source)?.ID;

/**
 * True if the order is brought to the guest's car. Without a fulfilment method, this is assumed if
 * the check names a vehicle.
 */
export function isBroughtToCar(summary: Summary): boolean {
  const { fulfillmentMethod, vehicleInformation } = summary ?? {};
  return (fulfillmentMethod ?? (vehicleInformation && "CURBSIDE")) === "CURBSIDE";
}

export const isCancelled = (status?: string) => status === "CANCEL" || status === "CHECK_CANCELLED";
export const isPickedUp = (status?: string) => status === "CLOSED" || status === "CHECK_CLOSED";

/**
 * Returns how many minutes before the pickup time the check-in opens. Both times are compared on
 * the restaurant's clock.
 */
export function checkInLead(summary: Summary): number {
  const { checkInAvailableAfter, pickUpDateTime } = summary ?? {};
  if (!checkInAvailableAfter || !pickUpDateTime) return Number.NaN;
  const opening = moment.parseZone(checkInAvailableAfter, moment.ISO_8601).utc(true);
  return toMoment(pickUpDateTime).utc(true).diff(opening, "minutes");
}

/**
 * Returns the pickup time as an instant, in the restaurant's time zone if the check shows its UTC
 * offset.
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
