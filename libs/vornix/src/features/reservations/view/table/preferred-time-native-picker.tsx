/*
 * Offers the model's available times in a ValuePicker. Each string is both label and value, so the
 * time reported back is one from the list. The picker keeps no choice here: TimeForm owns the
 * value, and TimeField passes it in.
 */
import { observer } from "mobx-react-lite";
import type { Ref } from "react";
import { ValuePicker, type ValuePickerHandle } from "vornix/widgets/dates/value-picker";
import { useReservation } from "../../use-reservation";

interface PreferredTimeNativePickerProps {
  tempTimeValue: string;
  timePickerValueChange: (time: string) => void;
  /** Opens the picker on Android, where it is a dialog. */
  timePickerRef?: Ref<ValuePickerHandle>;
}

export const PreferredTimeNativePicker = observer(function PreferredTimeNativePicker(
  props: PreferredTimeNativePickerProps,
) {
  const { availableSlots } = useReservation().reservationModel;
  return (
    <ValuePicker
      accessibilityLabel="Preferred Time"
      items={availableSlots.map((time) => ({ label: time, value: time }))}
      onChange={props.timePickerValueChange}
      ref={props.timePickerRef}
      value={props.tempTimeValue}
    />
  );
});
