import type { DatePickerProps } from "./date-picker-props";

/** Only the web site has this calendar. */
export const WebBirthdayCalendar = (_props: DatePickerProps): null => null;
