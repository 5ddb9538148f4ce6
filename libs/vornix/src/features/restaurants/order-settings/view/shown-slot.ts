import type { TimeModel } from "vornix/features/cart/times/time-model";

/**
 * Returns the time that the settings show: the guest's choice if it is free, else the time model's.
 */
export function shownSlot(timeModel: TimeModel, selectedTime?: string | null) {
  const { availableSlots, currentAPITimeSlot, selectedTimeSlot } = timeModel;
  const find = (label?: string | null) =>
    label ? availableSlots.find(({ startTime }) => startTime === label) : undefined;
  return find(selectedTime) ?? find(selectedTimeSlot?.startTime) ?? currentAPITimeSlot;
}
