import moment from "moment";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { type DayRange, isInRange, isSame, weeksOf } from "./calendar-days";
import type { CalendarLook } from "./calendar-look";

const weekdays = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"];

interface DayGridProps {
  month: Date;
  range: DayRange;
  selectedDate?: Date;
  disabledDates?: readonly Date[];
  look: CalendarLook;
  onDayPress: (day: Date) => void;
  /** The only day that the Tab key reaches. */
  tabStop?: Date;
}

export function DayGrid(props: DayGridProps) {
  const { month, range, selectedDate, disabledDates = [], look, onDayPress, tabStop } = props;
  const today = new Date();
  const isSelectedToday = selectedDate !== undefined && isSame(today, selectedDate, "day");
  return (
    <Box width="100%">
      <HStack alignItems="center" height="34px">
        {weekdays.map((name) => (
          <Text key={name} color="themeGrey" flex={1} fontSize={12} textAlign="center">
            {name}
          </Text>
        ))}
      </HStack>
      {weeksOf(month).map((week, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: weeks have no other key
        <HStack key={row} height="44px">
          {week.map((day, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: empty places have no date
            <Box key={column} flex={1}>
              {day && (
                <Day
                  day={day}
                  isDisabled={
                    !isInRange(day, range, "day") ||
                    disabledDates.some((other) => isSame(day, other, "day"))
                  }
                  isSelected={isSame(day, selectedDate, "day")}
                  isToday={!isSelectedToday && isSame(day, today, "day")}
                  look={look}
                  onPress={() => onDayPress(day)}
                  tabIndex={tabStop && !isSame(day, tabStop, "day") ? -1 : undefined}
                />
              )}
            </Box>
          ))}
        </HStack>
      ))}
    </Box>
  );
}

interface DayProps {
  day: Date;
  isDisabled: boolean;
  isSelected: boolean;
  isToday: boolean;
  look: CalendarLook;
  onPress: () => void;
  tabIndex?: -1;
}

function Day({ day, isDisabled, isSelected, isToday, look, ...press }: DayProps) {
  const background = isToday ? look.todayBackgroundColor : undefined;
  return (
    <Pressable
      _disabled={{ opacity: 0.3 }}
      _pressed={{ opacity: 0.6 }}
      accessibilityLabel={moment(day).format("dddd, MMMM D, YYYY")}
      alignItems="center"
      aria-selected={isSelected}
      flex={1}
      isDisabled={isDisabled}
      justifyContent="center"
      {...press}
    >
      <Box
        _text={{
          color: isSelected ? look.selectedDayTextColor : "role.text",
          fontSize: 15,
          fontWeight: isToday ? 800 : 400,
        }}
        alignItems="center"
        bg={isSelected ? look.selectedDayColor : background}
        boxSize="36px"
        justifyContent="center"
        radiusValue={18}
        variant="borderRadiusValue"
      >
        {String(day.getDate())}
      </Box>
    </Pressable>
  );
}
