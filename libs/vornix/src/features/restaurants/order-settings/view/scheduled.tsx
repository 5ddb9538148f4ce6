import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";
import { ConfirmButton } from "./confirm-button";
import { dayLabel } from "./day-label";
import { SettingRow } from "./setting-row";
import { shownSlot } from "./shown-slot";
import { TimeChoice } from "./time-choice";
import { useTrailingPress } from "./use-trailing-press";

export interface ScheduledProps {
  confirmButtonAction: () => void;
  /** The time that is chosen but not confirmed yet, such as "5:15 PM". */
  selectedTime?: string | null;
  setSelectedTime: (time: string | null) => void;
}

const note =
  "The soonest pickup time available, shown above, is based on kitchen availability. If your desired pickup time is not shown, that time is full.";

/** The form for a scheduled order's day and time. */
export const Scheduled = observer(function Scheduled(props: ScheduledProps) {
  const { confirmButtonAction, selectedTime, setSelectedTime } = props;
  const { isBusy } = useStore().network;
  const { timeModel } = useMenuList();
  const { availableSlots } = timeModel;
  const [open, setOpen] = useState<"calendar" | "times" | null>(null);

  const slot = shownSlot(timeModel, selectedTime);
  const pressed = useRef({ availableSlots, time: slot?.startTime });
  const confirm = useTrailingPress(() => {
    const time = slot?.startTime;
    // If the time has changed since the press, save the new time only if the guest has chosen it.
    const isTurned = time === selectedTime && availableSlots === pressed.current.availableSlots;
    if (isTurned || time === pressed.current.time) confirmButtonAction();
  }, 1000);
  const press = () => {
    pressed.current = { availableSlots, time: slot?.startTime };
    confirm();
  };
  const hasSlots = availableSlots.length > 0;
  return (
    <VStack space={3}>
      <SettingRow
        accessibilityLabel={t("accessibility.button.order_settings_calender_picker", "pickup_date")}
        accessibilityValue={{ text: dayLabel(timeModel) }}
        actionIcon="down-arrow"
        aria-expanded={open === "calendar"}
        iconName="mobile-calendar-green"
        onPress={() => setOpen(open === "calendar" ? null : "calendar")}
        text={dayLabel(timeModel)}
      />
      {open === "calendar" && (
        <ScrollView alwaysBounceVertical={false} nestedScrollEnabled>
          <DatePickerComponent
            clearTempSelectedTime={() => setSelectedTime(null)}
            setShowDatePicker={(isShown) => setOpen(isShown ? "calendar" : null)}
            showDatePicker
          />
        </ScrollView>
      )}
      {open !== "calendar" && (
        <TimeChoice
          isOpen={open === "times"}
          onChoose={setSelectedTime}
          open={() => setOpen("times")}
          slot={slot}
          slots={availableSlots}
        />
      )}
      {open !== "calendar" && (
        <Text color="capacityInfoText" fontSize="xs">
          {note}
        </Text>
      )}
      <ConfirmButton isBusy={isBusy} isDisabled={!hasSlots || isBusy} onPress={press} />
    </VStack>
  );
});
