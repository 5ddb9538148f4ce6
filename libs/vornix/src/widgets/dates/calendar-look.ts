import type { Color, KitProps } from "vornix/ui/style/style-types";

/** The styles of a calendar that its caller can set. */
export interface CalendarLook {
  selectedDayColor: Color;
  selectedDayTextColor: Color;
  todayBackgroundColor?: Color;
  /** Styles the titles between "Previous" and "Next", such as the month. */
  titleStyle?: KitProps;
}
