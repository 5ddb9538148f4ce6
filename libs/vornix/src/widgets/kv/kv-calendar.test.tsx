// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import { DatePickerComponent } from "../dates/date-picker-component";
import { renderWidget } from "../testing/render-widget";
import { KVCalendar } from "./kv-calendar";

// Months count from 0, so 11 is December and the clock starts at December 23, 2026, 9:30. Only
// `Date` is faked; timers such as `setTimeout` stay real.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 11, 23, 9, 30), toFake: ["Date"] });
});
// Without this, the faked date would remain in place after the test.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * `getByText` throws unless exactly one element matches, so each press also checks that its text
 * is shown once.
 */
const press = (name: string) => fireEvent.click(screen.getByText(name));
const pressDay = (name: RegExp) => fireEvent.click(screen.getByLabelText(name));
/**
 * Adds 1 to the month, so the expected values read like calendar dates: `new Date(2025, 8, 30)`
 * gives [2025, 9, 30]. The time of day is left out.
 */
const dayOf = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()];

test("choosing a month or a year selects a day within the range, but doesn't call `onChange`", () => {
  const onChange = vi.fn();
  // The range runs from September 24, 2025 to December 22, 2026, and the selection starts on its
  // last day.
  const [minDate, maxDate] = [new Date(2025, 8, 24), new Date(2026, 11, 22)];
  renderWidget(
    <KVCalendar maxDate={maxDate} minDate={minDate} onChange={onChange} selectedDate={maxDate} />,
  );
  press("2026");
  press("2025");
  press("Dec");
  // January 2025 lies wholly before the range, while September 2025 lies partly within it.
  press("January");
  press("September");
  // September 22 is before the range, so the range's first day is selected.
  expect(screen.getByLabelText(/September 24, 2025/).ariaPressed).toBe("true");
  // August is before the range too, so September's days can still be pressed afterwards.
  press("Previous");
  expect(onChange).not.toHaveBeenCalled();
  pressDay(/September 30, 2025/);
  // The whole list of calls is compared, so a second report would fail the test as well.
  expect(onChange.mock.calls.map(([day]) => dayOf(day))).toEqual([[2025, 9, 30]]);
});

test("the keys move between days and months, but not beyond the last day", () => {
  const today = new Date();
  renderWidget(<KVCalendar maxDate={today} onChange={vi.fn()} selectedDate={today} />);
  screen.getByLabelText(/December 23/).focus();
  // Each key goes to the element that has the focus at that moment, so every step starts where the
  // one before it ended. ArrowRight stays on the 23rd, the last day allowed. ArrowUp goes back a
  // week, from the 22nd to the 15th, and PageUp and PageDown go a month back and forth.
  const reached = ["ArrowRight", "ArrowLeft", "ArrowUp", "PageUp", "PageDown"].map((key) => {
    fireEvent.keyDown(document.activeElement as Element, { key });
    return document.activeElement?.getAttribute("aria-label");
  });
  expect(reached).toEqual([
    "Wednesday, December 23, 2026",
    "Tuesday, December 22, 2026",
    "Tuesday, December 15, 2026",
    "Sunday, November 15, 2026",
    "Tuesday, December 15, 2026",
  ]);
});

test("a birthday calendar on the web site reports each choice, and only choosing a day closes it", () => {
  const [setValue, setShowDatePicker] = [vi.fn(), vi.fn()];
  renderWidget(
    <DatePickerComponent
      isDob
      isModal
      maxDate={new Date(2005, 11, 23)}
      setShowDatePicker={setShowDatePicker}
      setValue={setValue}
      showDatePicker
    />,
    { PLATFORM_TYPE: PlatformType.WEB },
  );
  press("2005");
  press("Previous");
  // Only the year changes: the 23rd of December is kept, which gives the first value expected
  // below.
  press("1995");
  // Has to stand before the day is pressed, as that press does close the calendar.
  expect(setShowDatePicker).not.toHaveBeenCalled();
  pressDay(/December 2, 1995/);
  // One value for the year and one for the day, in the order of the presses.
  expect(setValue.mock.calls.map(([day]) => dayOf(day))).toEqual([
    [1995, 12, 23],
    [1995, 12, 2],
  ]);
  expect(setShowDatePicker).toHaveBeenCalledWith(false);
});
