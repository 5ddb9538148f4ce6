import moment from "moment";
import type { AvailableSlot } from "vornix/api/types/reservation-types";

/** Returns true if a free time is within 15 minutes of the preferred one. */
export function isAnyNearby(slots: readonly AvailableSlot[], preferredTime = ""): boolean {
  const preferred = moment.utc(preferredTime, "hh:mm A");
  return slots.some(
    ({ time }) => Math.abs(moment.utc(time, "HH:mm:ss").diff(preferred, "minutes")) <= 15,
  );
}
