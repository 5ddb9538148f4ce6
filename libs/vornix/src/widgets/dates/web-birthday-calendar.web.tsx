import moment from "moment";
import { Box } from "vornix/ui/elements/box";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { Calendar } from "../kv/calendar/calendar";
import type { DatePickerProps } from "./date-picker-props";
import { latestBirthday } from "./latest-birthday";

/** With `isModal`, the calendar opens beside the element that contains it. */
export function WebBirthdayCalendar(props: DatePickerProps) {
  const { isModal, showDatePicker, setShowDatePicker, setValue, initialValue } = props;
  const { maxDate = latestBirthday(), minDate = moment().subtract(100, "years").toDate() } = props;
  const close = () => setShowDatePicker?.(false);
  const calendar = (
    <Calendar
      maxDate={maxDate}
      minDate={minDate}
      onDayPress={(day) => {
        setValue?.(day);
        close();
      }}
      onJump={setValue}
      openToDate={initialValue ?? maxDate}
      selectedDate={initialValue}
      takesFocus={isModal}
      textKeys={props.textKeys}
    />
  );
  if (!isModal)
    return (
      <Box maxWidth="100%" width="335px">
        {calendar}
      </Box>
    );
  return (
    <Popover
      isOpen={showDatePicker ?? false}
      offset={4}
      onClose={close}
      placement="top left"
      trigger={({ ref }) => (
        <Box
          bottom={0}
          left={0}
          pointerEvents="none"
          position="absolute"
          ref={ref}
          right={0}
          top={0}
        />
      )}
    >
      <PopoverContent accessibilityLabel="Calendar" maxWidth="92vw" overflow="hidden" width="335px">
        {calendar}
      </PopoverContent>
    </Popover>
  );
}
