import { use, useRef } from "react";
import type { TimeSlot } from "vornix/features/cart/times/time-slots";
import { KitContext } from "vornix/ui/style/kit-context";
import { TimePicker } from "vornix/widgets/dates/time-picker";
import type { ValuePickerHandle } from "vornix/widgets/dates/value-picker";
import { SettingRow } from "./setting-row";

interface TimeChoiceProps {
  /** The free times of the chosen day. */
  slots: readonly TimeSlot[];
  slot: TimeSlot | null | undefined;
  /** Whether the time wheel replaces the row, provided that there are times. */
  isOpen: boolean;
  open: () => void;
  /** Called with a time such as "5:15 PM". */
  onChoose: (time: string | null) => void;
}

/** The order's time. A press opens the free times of the day. */
export function TimeChoice({ slots, slot, isOpen, open, onChoose }: TimeChoiceProps) {
  const picker = useRef<ValuePickerHandle>(null);
  const hasDialog = use(KitContext).setting.platform === "android";
  const hasSlots = slots.length > 0;
  const isWheelOpen = isOpen && hasSlots;
  const press = () => {
    if (!hasSlots) return;
    if (hasDialog) picker.current?.focus();
    else open();
  };
  return (
    <>
      {!isWheelOpen && (
        <SettingRow
          actionIcon="down-arrow"
          iconName="mobile-clock-green"
          onPress={press}
          text={hasSlots ? slot?.startTime : "No Slots Available"}
        />
      )}
      {(hasDialog || isWheelOpen) && (
        <TimePicker
          availableSlots={slots}
          initialValue={String(slot?.startTimeInMs)}
          setValue={(_, value) => {
            const chosen = slots.find(({ startTimeInMs }) => String(startTimeInMs) === value);
            onChoose(chosen?.startTime ?? null);
          }}
          timePickerRef={picker}
        />
      )}
    </>
  );
}
