import type { Color, KitProps } from "vornix/ui/style/style-types";

/** What a screen can change about the look of a calendar. */
export interface CalendarLook {
  selectedDayColor: Color;
  selectedDayTextColor: Color;
  todayBackgroundColor?: Color;
  /** For the month and the year above the days. */
  titleStyle?: KitProps;
}
