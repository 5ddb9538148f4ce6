import { useState } from "react";
import { MONTHS } from "vornix/foundation/months";
import { Box } from "vornix/ui/elements/box";
import type { KitProps } from "vornix/ui/style/style-types";
import { clampToRange, type DayRange, dayAt, isSame } from "./calendar-days";
import { CalendarHeader, CalendarTitle } from "./calendar-header";
import type { CalendarLook } from "./calendar-look";
import { DayGrid } from "./day-grid";
import { MonthPicker } from "./month-picker";

export interface MonthCalendarProps extends DayRange, Partial<CalendarLook> {
  /** Decides which month is shown at first. */
  initialDate?: Date;
  selectedDate?: Date;
  disabledDates?: readonly Date[];
  onDayPress: (day: Date) => void;
  /** Called with the first day of the new month when the guest turns to another month. */
  onMonthChange?: (firstDay: Date) => void;
  /** Shows the year beside the month, and lets the guest choose a month and year directly. */
  showYear?: boolean;
  width?: KitProps["width"];
}

export function MonthCalendar(props: MonthCalendarProps) {
  const { initialDate, minDate, maxDate, showYear = false, width = "100%" } = props;
  const {
    selectedDayColor = "calenderSelectedDayColor",
    selectedDayTextColor = "calenderSelectedDayTextColor",
    todayBackgroundColor,
    titleStyle,
  } = props;
  const range = { minDate, maxDate };
  const look = { selectedDayColor, selectedDayTextColor, todayBackgroundColor, titleStyle };
  const [jump, setJump] = useState<"months" | "years">();
  const [month, setMonth] = useState(() => {
    const date = clampToRange(initialDate ?? new Date(), range);
    return dayAt(date.getFullYear(), date.getMonth());
  });

  function turnTo(next: Date) {
    setJump(undefined);
    if (isSame(next, month, "month")) return;
    setMonth(next);
    props.onMonthChange?.(next);
  }

  if (jump)
    return (
      <Box width={width}>
        <MonthPicker look={look} month={month} onChoose={turnTo} range={range} startsWith={jump} />
      </Box>
    );
  const [year, index] = [month.getFullYear(), month.getMonth()];
  return (
    <Box width={width}>
      <CalendarHeader
        next={dayAt(year, index + 1)}
        onTurn={turnTo}
        previous={dayAt(year, index - 1)}
        range={range}
        unit="month"
      >
        <CalendarTitle
          onPress={showYear ? () => setJump("months") : undefined}
          text={MONTHS[index].fullName}
          titleStyle={titleStyle}
        />
        {showYear && (
          <CalendarTitle
            onPress={() => setJump("years")}
            text={String(year)}
            titleStyle={titleStyle}
          />
        )}
      </CalendarHeader>
      <DayGrid
        disabledDates={props.disabledDates}
        look={look}
        month={month}
        onDayPress={props.onDayPress}
        range={range}
        selectedDate={props.selectedDate}
      />
    </Box>
  );
}
