import type { MonthCalendarProps } from "./month-calendar";

/** The calendar's own settings count where it is a modal. In place, it is drawn alike everywhere. */
export interface DatePickerProps
  extends Omit<Partial<MonthCalendarProps>, "onDayPress" | "onMonthChange" | "width"> {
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
}
