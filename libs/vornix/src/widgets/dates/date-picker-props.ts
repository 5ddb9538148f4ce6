import type { ReactNode } from "react";
import type { MonthCalendarProps } from "./month-calendar";

/** The calendar's own settings count where it is a modal. In place, it is drawn alike everywhere. */
export interface DatePickerProps
  extends Omit<Partial<MonthCalendarProps>, "onDayPress" | "onMonthChange" | "width">,
    WithoutEffect {
  /** In a window of its own, which opens by `showDatePicker`. */
  isModal?: boolean;
  /** For a date of birth: the guest has to be 13, and no order is touched. */
  isDob?: boolean;
  /** The order is at the checkout, which keeps dates and times of its own. */
  fromCheckout?: boolean;
  showDatePicker?: boolean;
  setShowDatePicker?: (isShown: boolean) => void;
  setValue?: (date: Date) => void;
  initialValue?: Date;
  /** The order's date has changed: a time that the caller holds doesn't belong to it. */
  clearTempSelectedTime?: () => void;
  /** In points of the design, for a calendar in place. */
  fixedWidth?: number;
  /** How the keys of the texts "Previous" and "Next" begin, in the web site's calendar. */
  textKeys?: string;
}

/** What the group's pages also give, without effect: the calendars here look after it themselves. */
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
