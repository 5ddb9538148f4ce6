import { useState } from "react";
import { MONTHS } from "vornix/foundation/months";
import { Box } from "vornix/ui/elements/box";
import { type DayRange, dayAt, isInRange, isSame, sameDayIn } from "../../dates/calendar-days";
import { ChoiceGrid } from "../../dates/choice-grid";
import { DayGrid } from "../../dates/day-grid";
import { DayKeys } from "./day-keys";
import { type CalendarView, Header, yearsFrom } from "./header";

export interface CalendarProps extends DayRange {
  /** The day that is selected at first, and each time this changes. */
  selectedDate?: Date;
  /** Decides which month is shown at first. */
  openToDate?: Date;
  /** Days within the range that can't be chosen. */
  disabledDates?: readonly Date[];
  onDayPress: (day: Date) => void;
  /** Called with the new day when the guest picks a month or a year from the list. */
  onJump?: (day: Date) => void;
  /** Focuses a day at once, so that the arrow keys work. */
  takesFocus?: boolean;
  /** The prefix of the text keys for "Previous" and "Next". */
  textKeys?: string;
}

/** Returns the date, or the nearest end of the range if the date is outside. */
function withinRange(date: Date, { minDate, maxDate }: DayRange): Date {
  if (minDate && date < minDate) return minDate;
  return maxDate && date > maxDate ? maxDate : date;
}

const look = {
  selectedDayColor: "primary.100",
  selectedDayTextColor: "light.200",
} as const;

/** Shows the days of a month, or a choice of months or years. */
export function Calendar(props: CalendarProps) {
  const { minDate, maxDate, openToDate, onDayPress, onJump } = props;
  const range = { minDate, maxDate };
  const [view, setView] = useState<CalendarView>("days");
  const [takesFocus, setTakesFocus] = useState(props.takesFocus);
  const [selected, setSelected] = useState(props.selectedDate);
  const given = props.selectedDate?.toDateString();
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    setSelected(props.selectedDate);
  }
  const [shown, setShown] = useState(() =>
    withinRange(openToDate ?? selected ?? new Date(), range),
  );

  function choose(pick: Date): Date {
    const date = withinRange(pick, range);
    setSelected(date);
    setShown(date);
    setView("days");
    return date;
  }
  const jump = (month: Date) => {
    const date = choose(sameDayIn(month, selected ?? new Date()));
    setTakesFocus(true);
    onJump?.(date);
  };
  const year = shown.getFullYear();
  const tabStop = isSame(shown, selected, "month") ? selected : withinRange(shown, range);
  return (
    <Box bg="light.200" p={3} width="100%">
      <Header
        onShow={setView}
        onTurn={setShown}
        range={range}
        shown={shown}
        textKeys={props.textKeys}
        view={view}
      />
      {view === "days" && (
        <DayKeys
          focusedDay={takesFocus ? tabStop : undefined}
          month={shown}
          onTurn={setShown}
          range={range}
        >
          <DayGrid
            disabledDates={props.disabledDates}
            look={look}
            month={shown}
            onDayPress={(day) => onDayPress(choose(day))}
            range={range}
            selectedDate={selected}
            tabStop={tabStop}
          />
        </DayKeys>
      )}
      {view === "months" && (
        <ChoiceGrid
          choices={MONTHS.map(({ fullName, val }) => ({
            label: fullName,
            date: dayAt(year, val - 1),
          }))}
          isDisabled={(date) => !isInRange(date, range, "month")}
          isSelected={(date) => isSame(date, shown, "month")}
          look={look}
          onChoose={jump}
        />
      )}
      {view === "years" && (
        <ChoiceGrid
          choices={yearsFrom(year).map((other) => ({
            label: String(other),
            date: dayAt(other, shown.getMonth()),
          }))}
          isDisabled={(date) => !isInRange(date, range, "year")}
          isSelected={(date) => isSame(date, shown, "year")}
          look={look}
          onChoose={jump}
        />
      )}
    </Box>
  );
}
