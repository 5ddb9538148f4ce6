import { useState } from "react";
import { MONTHS } from "vornix/foundation/months";
import { type DayRange, dayAt, isInRange, isSame } from "./calendar-days";
import { CalendarHeader, CalendarTitle } from "./calendar-header";
import type { CalendarLook } from "./calendar-look";
import { ChoiceGrid } from "./choice-grid";

interface MonthPickerProps {
  /** The month that the calendar shows. */
  month: Date;
  startsWith: "months" | "years";
  range: DayRange;
  look: CalendarLook;
  onChoose: (month: Date) => void;
}

const yearsOnPage = 12;
const startOfPage = (year: number) => year - (year % yearsOnPage);

export function MonthPicker({ month, startsWith, range, look, onChoose }: MonthPickerProps) {
  const [year, setYear] = useState(month.getFullYear());
  const [choosesYear, setChoosesYear] = useState(startsWith === "years");
  const firstYear = startOfPage(year);
  const header = { range, unit: "year", onTurn: (to: Date) => setYear(to.getFullYear()) } as const;

  if (!choosesYear)
    return (
      <>
        <CalendarHeader {...header} next={dayAt(year + 1)} previous={dayAt(year - 1)}>
          <CalendarTitle
            onPress={() => setChoosesYear(true)}
            text={String(year)}
            titleStyle={look.titleStyle}
          />
        </CalendarHeader>
        <ChoiceGrid
          choices={MONTHS.map(({ fullName, val }) => ({
            label: fullName,
            date: dayAt(year, val - 1),
          }))}
          isDisabled={(date) => !isInRange(date, range, "month")}
          isSelected={(date) => isSame(date, month, "month")}
          look={look}
          onChoose={onChoose}
        />
      </>
    );
  return (
    <>
      <CalendarHeader
        {...header}
        next={dayAt(firstYear + yearsOnPage)}
        previous={dayAt(firstYear - 1)}
      >
        <CalendarTitle
          text={`${firstYear} – ${firstYear + yearsOnPage - 1}`}
          titleStyle={look.titleStyle}
        />
      </CalendarHeader>
      <ChoiceGrid
        choices={Array.from({ length: yearsOnPage }, (_, index) => ({
          label: String(firstYear + index),
          date: dayAt(firstYear + index),
        }))}
        isDisabled={(date) => !isInRange(date, range, "year")}
        isSelected={(date) => isSame(date, month, "year")}
        look={look}
        onChoose={(date) => {
          setYear(date.getFullYear());
          setChoosesYear(false);
        }}
      />
    </>
  );
}
