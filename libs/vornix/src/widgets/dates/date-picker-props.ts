import type { ReactNode } from "react";
import type { MonthCalendarProps } from "./month-calendar";

/** Most of the calendar's own settings have an effect only with `isModal`. */
export interface DatePickerProps
  extends Omit<Partial<MonthCalendarProps>, "onDayPress" | "onMonthChange" | "width">,
    WithoutEffect {
  /** Shows the calendar over the screen while `showDatePicker` is true. */
  isModal?: boolean;
  /** For a date of birth. The guest must be at least 13, and the order doesn't change. */
  isDob?: boolean;
  /** The order is at the checkout, which has dates and times of its own. */
  fromCheckout?: boolean;
  showDatePicker?: boolean;
  setShowDatePicker?: (isShown: boolean) => void;
  setValue?: (date: Date) => void;
  initialValue?: Date;
  /**
   * Called when the guest chooses the order's date. A time that the caller stores is then out of
   * date.
   */
  clearTempSelectedTime?: () => void;
  /** The calendar's width in points of the design. Has no effect with `isModal`. */
  fixedWidth?: number;
  /** The prefix of the text keys for "Previous" and "Next". Only for the web site's calendar. */
  textKeys?: string;
}

/** Props that the group's own pages pass, but that have no effect. */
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
