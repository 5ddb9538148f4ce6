import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { SettingRow } from "vornix/features/restaurants/order-settings/view/setting-row";
import { shownSlot } from "vornix/features/restaurants/order-settings/view/shown-slot";
import { TimeChoice } from "vornix/features/restaurants/order-settings/view/time-choice";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";

export interface ScheduledTimeProps {
  /** For example "5:15 PM". Null if the guest hasn't chosen a time for the selected day. */
  chosenTime: string | null;
  setChosenTime: (time: string | null) => void;
}

/** The fields for a day and a free time on that day. */
export const ScheduledTime = observer(function ScheduledTime(props: ScheduledTimeProps) {
  const { chosenTime, setChosenTime } = props;
  const { timeModel } = useCheckout();
  const [open, setOpen] = useState<"calendar" | "times" | null>(null);
  return (
    <VStack space={3}>
      <SettingRow
        accessibilityLabel={`Date, ${moment(timeModel.selectedDay).format("LL")}`}
        actionIcon="down-arrow"
        aria-expanded={open === "calendar"}
        iconName="mobile-calendar-green"
        onPress={() => setOpen(open === "calendar" ? null : "calendar")}
        text={moment(timeModel.selectedDay).format("LL")}
      />
      {open === "calendar" && (
        <Center>
          <DatePickerComponent
            clearTempSelectedTime={() => setChosenTime(null)}
            fixedWidth={310}
            fromCheckout
            setShowDatePicker={(isShown) => setOpen(isShown ? "calendar" : null)}
            showDatePicker
          />
        </Center>
      )}
      <TimeChoice
        isOpen={open === "times"}
        onChoose={setChosenTime}
        open={() => setOpen("times")}
        slot={shownSlot(timeModel, chosenTime)}
        slots={timeModel.availableSlots}
      />
    </VStack>
  );
});
