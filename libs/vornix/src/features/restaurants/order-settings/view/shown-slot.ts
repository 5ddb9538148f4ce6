import { runInAction } from "mobx";
import type { TimeModel } from "vornix/features/cart/times/time-model";

/**
 * Returns the time that the settings show: the guest's choice if it is free, else the time model's.
 */
export function shownSlot(timeModel: TimeModel, selectedTime?: string | null) {
  const { availableSlots, ownSlot, selectedSlot } = timeModel;
  const find = (label?: string | null) =>
    label ? availableSlots.find(({ startTime }) => startTime === label) : undefined;
  return find(selectedTime) ?? find(selectedSlot?.startTime) ?? ownSlot;
}

/** Chooses what the settings show: "as soon as possible", or a time. */
export const chooseShown = (
  timeModel: TimeModel,
  selectedTime: string | null | undefined,
  isSoonest: boolean,
) =>
  runInAction(() => {
    timeModel.choice.slot = isSoonest ? null : shownSlot(timeModel, selectedTime);
    // The order may still be for ASAP although that is no longer offered.
    timeModel.choice.isSoonest = isSoonest;
  });
