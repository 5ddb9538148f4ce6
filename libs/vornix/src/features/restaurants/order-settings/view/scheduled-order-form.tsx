import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { offerDay } from "vornix/features/ordering/times/another-day";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TimeSelect } from "./time-select";

/** The fields for the order's day and time. Changing them doesn't change the order. */
export const ScheduledOrderForm = observer(function ScheduledOrderForm() {
  const menuList = useMenuList();
  const { timeModel } = menuList;
  const { calendarConfig, selectedDay } = timeModel;
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  return (
    <VStack space={3}>
      <Pressable accessibilityRole="button" onPress={() => setCalendarOpen(true)}>
        <HStack space={3} variant="scheduledOrderForm">
          <BrandIcon height={20} iconName="calendar" width={20} />
          <Text color="timeDropdownColor" flex={1}>
            {moment(selectedDay).format("LL")}
          </Text>
          <BrandIcon height={12} iconName="down-arrow" width={12} />
        </HStack>
      </Pressable>
      <DatePickerComponent
        initialValue={selectedDay}
        isModal
        maxDate={calendarConfig.maxDate}
        minDate={calendarConfig.minDate}
        setShowDatePicker={setCalendarOpen}
        setValue={(day) => inBackground(offerDay(menuList, day))}
        showDatePicker={isCalendarOpen}
      />
      <TimeSelect
        onTime={(time) => timeModel.onTimeSlotSelection(time)}
        time={timeModel.selectedSlot?.startTime}
        timeModel={timeModel}
      />
    </VStack>
  );
});
