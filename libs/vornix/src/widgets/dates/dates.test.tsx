// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { observable } from "mobx";
import type { ReactNode } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { DatePickerComponent } from "./date-picker-component";
import type { DatePickerProps } from "./date-picker-props";
import { TimePicker } from "./time-picker";
import type { ValuePickerHandle } from "./value-picker";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 10, 9, 30) });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const timeModel = () =>
  observable({
    calendarConfig: {
      minDate: new Date(2026, 2, 10, 9),
      maxDate: new Date(2026, 3, 9),
      excludeDates: [new Date(2026, 2, 17)],
    },
    selectedDay: new Date(2026, 2, 12, 18),
    choice: { lookAt() {} },
  });

function draw(content: ReactNode, store: object = {}, platform: "ios" | "android" = "ios") {
  const around = (inner: ReactNode) => (
    <StoreProvider store={store as Root}>
      <ThemeProvider platform={platform} theme={{ colors: {} } as never}>
        <OverlayHost>{inner}</OverlayHost>
      </ThemeProvider>
    </StoreProvider>
  );
  const { rerender } = render(around(content));
  return (next: ReactNode) => rerender(around(next));
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const dayOf = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()];

test.each(["menuList", "checkout"])("choosing a day in %s loads its times", (name) => {
  const lookAt = vi.fn();
  const order = {
    timeModel: { ...timeModel(), choice: { lookAt } },
    fetchTimes: vi.fn(async () => {}),
  };
  const [setShowDatePicker, clearTempSelectedTime] = [vi.fn(), vi.fn()];
  draw(
    <DatePickerComponent
      clearTempSelectedTime={clearTempSelectedTime}
      fromCheckout={name === "checkout"}
      setShowDatePicker={setShowDatePicker}
    />,
    { [name]: order },
  );
  const isDisabled = (day: RegExp) =>
    screen.getByRole("button", { name: day }).getAttribute("aria-disabled") === "true";
  expect([/March 9,/, /March 10,/, /March 17,/].map(isDisabled)).toEqual([true, false, true]);
  expect(isDisabled(/^Previous/)).toBe(true);

  press(/March 20,/);
  expect(setShowDatePicker).toHaveBeenCalledWith(false);
  expect(clearTempSelectedTime).toHaveBeenCalledOnce();
  expect(dayOf(lookAt.mock.calls[0][0])).toEqual([2026, 3, 20]);
  expect(order.fetchTimes.mock.calls).toEqual([
    name === "checkout" ? [] : [new Date(2026, 2, 20), "user-action"],
  ]);
});

test("a date of birth is at least 13 years ago, and any earlier year can be chosen", () => {
  const setValue = vi.fn();
  draw(<DatePickerComponent isDob setValue={setValue} showYear />);
  press(/March 11, 2013/);
  expect(setValue).not.toHaveBeenCalled();
  press("2013");
  press("Previous");
  press("Previous");
  press("1984");
  press("September");
  press(/September 2, 1984/);
  expect(setValue.mock.calls.map(([date]) => dayOf(date))).toEqual([[1984, 9, 2]]);
});

/** Returns the dates that the modal calendar reports while the guest turns from month to month. */
function turn(props: DatePickerProps, directions: string[]) {
  const setShowDatePicker = vi.fn();
  const reported: number[][] = [];
  const calendar = (initialValue?: Date) => (
    <DatePickerComponent
      isModal
      setShowDatePicker={setShowDatePicker}
      setValue={(date) => {
        reported.push(dayOf(date));
        redraw(calendar(date));
      }}
      showDatePicker
      {...props}
      initialValue={initialValue}
    />
  );
  const redraw = draw(calendar(props.initialValue), { menuList: { timeModel: timeModel() } });
  for (const name of directions) press(name);
  expect(setShowDatePicker).not.toHaveBeenCalled();
  return reported;
}

test.each<[string, DatePickerProps, string[], number[][]]>([
  [
    "keeps the day of the month, as far as the month has it",
    { isDob: true, initialValue: new Date(2004, 2, 31) },
    ["Previous", "Previous"],
    [
      [2004, 2, 29],
      [2004, 1, 29],
    ],
  ],
  [
    "reports no birthday of a guest under 13",
    { isDob: true, initialValue: new Date(2013, 1, 20) },
    ["Next"],
    [],
  ],
  [
    "reports no birthday after the form's own `maxDate`",
    { isDob: true, initialValue: new Date(2005, 10, 30), maxDate: new Date(2005, 11, 17) },
    ["Next"],
    [],
  ],
  [
    "reports no day that can't be chosen",
    { initialValue: new Date(2026, 2, 12), maxDate: new Date(2026, 3, 9) },
    ["Next"],
    [[2026, 4, 9]],
  ],
  [
    "reports no day after today if there is no `maxDate`",
    { initialValue: new Date(2026, 1, 5) },
    ["Next", "Next"],
    [[2026, 3, 5]],
  ],
])("turning the months of a modal calendar %s", (_what, props, directions, reported) => {
  expect(turn(props, directions)).toEqual(reported);
});

test("choosing a day in the modal calendar closes it", () => {
  const [setShowDatePicker, setValue] = [vi.fn(), vi.fn()];
  draw(
    <DatePickerComponent
      isDob
      isModal
      maxDate={new Date(2005, 2, 10)}
      setShowDatePicker={setShowDatePicker}
      setValue={setValue}
      showDatePicker
    />,
  );
  press(/March 11, 2005/);
  expect(setValue).not.toHaveBeenCalled();
  press(/March 10, 2005/);
  expect(setShowDatePicker).toHaveBeenCalledWith(false);
  expect(dayOf(setValue.mock.calls[0][0])).toEqual([2005, 3, 10]);
});

const slots = ["11:30 AM", "11:45 AM"].map((startTime, index) => ({
  startTime,
  startTimeInMs: new Date(2026, 2, 10, 11, 30 + index * 15).getTime(),
}));
const [first, second] = slots.map(({ startTimeInMs }) => String(startTimeInMs));

test("a wheel shows the chosen time, and reports the time on which it stops", () => {
  const setValue = vi.fn();
  draw(<TimePicker availableSlots={slots} initialValue={second} setValue={setValue} />);
  const wheel = screen.getByRole("slider", { name: "Time" });
  expect(wheel.getAttribute("aria-valuetext")).toBe("11:45 AM");

  const scroller = wheel.querySelector("[aria-hidden]") as HTMLElement;
  scroller.scrollTop = 4;
  fireEvent.scroll(scroller);
  expect(setValue).not.toHaveBeenCalled();
  // It highlights only the reported time.
  expect(wheel.getAttribute("aria-valuetext")).toBe("11:45 AM");
  vi.advanceTimersByTime(20);
  scroller.scrollTop = 0;
  fireEvent.scroll(scroller);
  expect(setValue.mock.calls).toEqual([[new Date(Number(first)), first]]);
  expect(wheel.getAttribute("aria-valuetext")).toBe("11:30 AM");

  vi.runAllTimers();
  scroller.scrollTop = 36;
  fireEvent.scroll(scroller);
  expect(setValue).toHaveBeenCalledOnce();
  vi.runAllTimers();
  expect(setValue).toHaveBeenLastCalledWith(new Date(Number(second)), second);
});

test("a turning wheel doesn't jump back to a time that it has passed", () => {
  const picker = (time: string) => (
    <TimePicker availableSlots={slots} initialValue={time} setValue={() => {}} />
  );
  const redraw = draw(picker(second));
  const scroller = screen.getByRole("slider").querySelector("[aria-hidden]") as HTMLElement;
  for (const position of [0, 30]) {
    vi.advanceTimersByTime(20);
    scroller.scrollTop = position;
    fireEvent.scroll(scroller);
  }
  // A slow phone draws the passed time only now.
  redraw(picker(first));
  expect(scroller.scrollTop).toBe(30);
});

test("a wheel whose times are gone reports nothing", () => {
  const setValue = vi.fn();
  const picker = (times: typeof slots) => (
    <TimePicker availableSlots={times} initialValue={second} setValue={setValue} />
  );
  const redraw = draw(picker(slots));
  const scroller = screen.getByRole("slider").querySelector("[aria-hidden]") as HTMLElement;
  scroller.scrollTop = 4;
  fireEvent.scroll(scroller);
  redraw(picker([]));
  vi.runAllTimers();
  fireEvent.scroll(scroller);
  vi.runAllTimers();
  expect(setValue).not.toHaveBeenCalled();
});

test("Android shows the times in a dialog, which the caller opens", () => {
  const setValue = vi.fn();
  const picker: { current: ValuePickerHandle | null } = { current: null };
  draw(
    <TimePicker
      availableSlots={slots}
      initialValue={second}
      setValue={setValue}
      timePickerRef={picker}
    />,
    {},
    "android",
  );
  expect(screen.queryAllByRole("radio")).toEqual([]);
  act(() => picker.current?.focus());
  expect(screen.getByRole("radio", { checked: true }).textContent).toBe("11:45 AM");
  fireEvent.click(screen.getByRole("radio", { name: "11:30 AM" }));
  expect(setValue.mock.calls).toEqual([[new Date(Number(first)), first]]);
  expect(screen.queryAllByRole("radio")).toEqual([]);
});
