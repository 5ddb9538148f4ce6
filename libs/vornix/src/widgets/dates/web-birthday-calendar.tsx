import type { DatePickerProps } from "./date-picker-props";

/** Phones have a calendar of their own. */
export const WebBirthdayCalendar = (_props: DatePickerProps): null => null;
