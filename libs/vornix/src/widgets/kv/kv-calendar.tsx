import { Calendar, type CalendarProps } from "./calendar/calendar";

export interface KVCalendarProps extends Omit<CalendarProps, "onDayPress" | "onJump"> {
  /** Gets each day that the guest picks. A month or a year only leads to its days. */
  onChange: (day: Date) => void;
}

/** A calendar in the middle of a page. */
export const KVCalendar = ({ onChange, ...calendar }: KVCalendarProps) => (
  <Calendar {...calendar} onDayPress={onChange} />
);
