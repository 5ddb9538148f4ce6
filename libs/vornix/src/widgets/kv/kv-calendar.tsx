import { Calendar, type CalendarProps } from "./calendar/calendar";

export interface KVCalendarProps extends Omit<CalendarProps, "onDayPress" | "onJump"> {
  /** Called when the guest chooses a day, but not when they choose a month or a year. */
  onChange: (day: Date) => void;
}

export const KVCalendar = ({ onChange, ...calendar }: KVCalendarProps) => (
  <Calendar {...calendar} onDayPress={onChange} />
);
