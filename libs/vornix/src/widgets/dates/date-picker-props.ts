import type { ReactNode } from "react";
import type { MonthCalendarProps } from "./month-calendar";

/** Most settings of `MonthCalendarProps` have an effect only with `isModal`. */
export interface DatePickerProps
  extends Omit<Partial<MonthCalendarProps>, "onDayPress" | "onMonthChange" | "width">,
    WithoutEffect {
  /** Shows the calendar over the screen while `showDatePicker` is true. */
  isModal?: boolean;
  /** For a date of birth. */
  isDob?: boolean;
  /** Uses the checkout's dates and times instead of the menu's. */
  fromCheckout?: boolean;
  showDatePicker?: boolean;
  setShowDatePicker?: (isShown: boolean) => void;
  setValue?: (date: Date) => void;
  initialValue?: Date;
  /** Called when the guest chooses the order's date. */
  clearTempSelectedTime?: () => void;
  /** In points, before scaling to the window. */
  fixedWidth?: number;
  /** The prefix of the text keys for "Previous" and "Next". Only for the web site's calendar. */
  textKeys?: string;
}

/** Accepted, but without effect. */
interface WithoutEffect {
  inline?: boolean;
  selected?: Date | null;
  onChange?: (date: Date) => void;
  calendarClassName?: string;
  useWeekdaysShort?: boolean;
  renderCustomHeader?: (header: object) => ReactNode;
  datePickerRef?: unknown;
  disableDates?: readonly Date[];
}
