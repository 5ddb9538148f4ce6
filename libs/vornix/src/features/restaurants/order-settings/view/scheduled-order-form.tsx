import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { offerDay } from "vornix/features/menu/menu-list/times/another-day";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Select } from "vornix/ui/form/select";
import { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const noSlots = [{ label: "No Slots Available", value: "", isDisabled: true }];

/**
 * The day and the time of an order that isn't made at once. It only marks the time; whoever shows
 * it saves that.
 */
export const ScheduledOrderForm = observer(function ScheduledOrderForm() {
  const menuList = useMenuList();
  const { availableSlots, calendarConfig, selectedCalendarDate, selectedTimeSlot } =
    menuList.timeModel;
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const times = availableSlots.map(({ startTime }) => ({ label: startTime, value: startTime }));
  return (
    <VStack mt={4} space={3}>
      <Pressable accessibilityRole="button" onPress={() => setCalendarOpen(true)}>
        <HStack {...row}>
          <BrandIcon height={20} iconName="calendar" width={20} />
          <Text color="timeDropdownColor" flex={1}>
            {moment(selectedCalendarDate).format("LL")}
          </Text>
          <BrandIcon height={12} iconName="down-arrow" width={12} />
        </HStack>
      </Pressable>
      <DatePickerComponent
        initialValue={selectedCalendarDate}
        isModal
        maxDate={calendarConfig.maxDate}
        minDate={calendarConfig.minDate}
        setShowDatePicker={setCalendarOpen}
        setValue={(day) => inBackground(offerDay(menuList, day))}
        showDatePicker={isCalendarOpen}
      />
      <HStack {...row}>
        <BrandIcon
          height={20}
          iconName="cart-scheduled-clock-outline"
          variant="cart_overlay_pickup_time_brand_icon"
          width={20}
        />
        <Select
          _text={{ color: "timeDropdownColor", fontSize: "sm" }}
          accessibilityLabel="Time"
          flex={1}
          icon={<BrandIcon height={12} iconName="down-arrow" width={12} />}
          minH="44px"
          onChange={(time) => menuList.timeModel.onTimeSlotSelection(time)}
          options={times.length ? times : noSlots}
          placeholder={times.length ? "Select Time" : "No Slots Available"}
          value={times.length ? selectedTimeSlot?.startTime : null}
          variant="unstyled"
        />
      </HStack>
    </VStack>
  );
});

const row = { space: 3, variant: "scheduledOrderForm" } as const;
