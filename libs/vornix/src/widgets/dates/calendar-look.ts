import type { Color, KitProps } from "vornix/ui/style/style-types";

/** The styles of a calendar that its caller can set. */
export interface CalendarLook {
  selectedDayColor: Color;
  selectedDayTextColor: Color;
  todayBackgroundColor?: Color;
  /** Styles the titles above the days, such as the month. */
  titleStyle?: KitProps;
}
