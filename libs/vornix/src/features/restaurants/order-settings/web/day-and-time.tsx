import { observer } from "mobx-react-lite";
import moment from "moment";
import { nearDay } from "vornix/foundation/dates";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent, usePopover } from "vornix/ui/overlay/popover";
import { KVCalendar } from "vornix/widgets/kv/kv-calendar";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TimeField } from "../view/time-field";
import { TimeSelect, type TimeSelectProps } from "../view/time-select";

interface DayAndTimeProps extends TimeSelectProps {
  onDay: (day: Date) => void;
}

/** The site's fields for an order's day and time. */
export const DayAndTime = observer(function DayAndTime({ onDay, ...props }: DayAndTimeProps) {
  const day = dayText(props.timeModel);
  return (
    <VStack space={3}>
      <Popover
        offset={4}
        placement="bottom right"
        trigger={(trigger) => (
          <Pressable
            {...trigger}
            accessibilityLabel={`Date, ${day}`}
            aria-haspopup="dialog"
            role="button"
          >
            <TimeField for="date">
              <Text color="timeDropdownColor" flex={1} fontSize="sm">
                {day}
              </Text>
              <BrandIcon height={12} iconName="down-arrow" width={12} />
            </TimeField>
          </Pressable>
        )}
      >
        <PopoverContent accessibilityLabel="Calendar" overflow="hidden" width={335}>
          <Days onDay={onDay} timeModel={props.timeModel} />
        </PopoverContent>
      </Popover>
      <TimeSelect {...props} />
    </VStack>
  );
});

function Days({ onDay, timeModel }: Pick<DayAndTimeProps, "onDay" | "timeModel">) {
  const { close } = usePopover();
  const { excludeDates, maxDate, minDate } = timeModel.calendarConfig;
  return (
    <KVCalendar
      disabledDates={excludeDates}
      maxDate={maxDate}
      minDate={minDate}
      onChange={(day) => {
        close();
        onDay(day);
      }}
      selectedDate={timeModel.selectedDay}
      takesFocus
    />
  );
}

/** Returns a text such as "Today, May 12". */
function dayText({ restaurantNow, selectedDay: day }: TimeSelectProps["timeModel"]) {
  return moment(day).format(
    `[${nearDay(day, restaurantNow) ?? moment(day).format("ddd")}], MMM DD`,
  );
}
