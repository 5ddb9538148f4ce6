import type { Ref } from "react";
import { ValuePicker, type ValuePickerHandle } from "./value-picker";

export interface TimeSlot {
  /** "11:30 AM" */
  startTime?: string;
  startTimeInMs?: number | string;
}

interface TimePickerProps {
  /** Those of the chosen day. */
  availableSlots?: readonly TimeSlot[] | null;
  /** `startTimeInMs` of the chosen slot. */
  initialValue?: string;
  setValue: (date: Date, startTimeInMs: string) => void;
  /** Opens the choice on Android, where it is a dialog. */
  timePickerRef?: Ref<ValuePickerHandle>;

  // The group's pages give these two as well, without effect.
  scheduledDate?: unknown;
  fadeToColor?: string;
}

/** Picks the time of an order among those that the restaurant has free. */
export const TimePicker = (props: TimePickerProps) => (
  <ValuePicker
    accessibilityLabel="Time"
    items={(props.availableSlots ?? []).map(({ startTime = "", startTimeInMs }) => ({
      label: startTime,
      value: String(startTimeInMs),
    }))}
    onChange={(value) => props.setValue(new Date(Number(value)), value)}
    ref={props.timePickerRef}
    value={props.initialValue}
  />
);
