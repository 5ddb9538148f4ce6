import { scaling } from "../layout/scaling";
import { MonthCalendar, type MonthCalendarProps } from "./month-calendar";

export function InlineCalendar({
  fixedWidth,
  ...props
}: MonthCalendarProps & { fixedWidth?: number }) {
  return (
    <MonthCalendar
      selectedDayColor="mobileCalendarTextColor"
      selectedDayTextColor="#FFFFFF"
      width={fixedWidth ? `${scaling.ms(fixedWidth)}px` : undefined}
      {...props}
    />
  );
}
