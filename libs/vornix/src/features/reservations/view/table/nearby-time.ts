import moment from "moment";
import type { AvailableSlot } from "vornix/api/types/reservation-types";

/** Whether a free time lies within a quarter of an hour of the one that the guest prefers. */
export function isAnyNearby(slots: readonly AvailableSlot[], preferredTime = ""): boolean {
  const preferred = moment.utc(preferredTime, "hh:mm A");
  return slots.some(
    ({ time }) => Math.abs(moment.utc(time, "HH:mm:ss").diff(preferred, "minutes")) <= 15,
  );
}
