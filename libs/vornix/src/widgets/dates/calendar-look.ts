import type { Color, KitProps } from "vornix/ui/style/style-types";

/** The styles of a calendar that a screen can change. */
export interface CalendarLook {
  selectedDayColor: Color;
  selectedDayTextColor: Color;
  todayBackgroundColor?: Color;
  /** Styles the month and the year above the days. */
  titleStyle?: KitProps;
}
