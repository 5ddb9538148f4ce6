import type { TimeModel } from "vornix/features/cart/times/time-model";

/**
 * The time that the settings show, and that a confirmation saves: the one that the guest has turned
 * to, else the order's own, as long as the restaurant still has it free.
 */
export function shownSlot(timeModel: TimeModel, selectedTime?: string | null) {
  const { availableSlots, currentAPITimeSlot, selectedTimeSlot } = timeModel;
  const find = (label?: string | null) =>
    label ? availableSlots.find(({ startTime }) => startTime === label) : undefined;
  return find(selectedTime) ?? find(selectedTimeSlot?.startTime) ?? currentAPITimeSlot;
}
