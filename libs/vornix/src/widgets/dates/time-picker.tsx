import type { Ref } from "react";
import { ValuePicker, type ValuePickerHandle } from "./value-picker";

export interface TimeSlot {
  /** Such as "11:30 AM". */
  startTime?: string;
  startTimeInMs?: number | string;
}

interface TimePickerProps {
  /** The free times of the chosen day. */
  availableSlots?: readonly TimeSlot[] | null;
  /** The `startTimeInMs` of the chosen slot. */
  initialValue?: string;
  setValue: (date: Date, startTimeInMs: string) => void;
  /** Opens the dialog that shows the times on Android. */
  timePickerRef?: Ref<ValuePickerHandle>;

  // These two props are accepted, but have no effect.
  scheduledDate?: unknown;
  fadeToColor?: string;
}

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
