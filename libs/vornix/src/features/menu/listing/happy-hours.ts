/*
 * Takes from each day record the first "HH" span that has a start time, then writes at most one
 * line for each weekday on which a span starts.
 */
import type { RestaurantDay } from "vornix/api/types/restaurant-types";

const days = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

/** Returns lines such as "Monday - Friday from 3:00 PM to 6:00 PM", beginning with Sunday. */
export function describeHappyHours(week: readonly RestaurantDay[] | null | undefined): string[] {
  const spans = (week ?? []).flatMap(
    (day) => day.hoursInfo?.find(({ hourCode, startTime }) => hourCode === "HH" && startTime) ?? [],
  );
  return days.flatMap((day, index) => {
    // Days count from 1 for Sunday, hence the added 1. If two spans start on the same day, the
    // first wins.
    const span = spans.find(({ dayOfWeek }) => dayOfWeek === index + 1);
    if (!span) return [];
    // An undefined end day means the span ends on its starting day. Days 2 and 6 give "Monday -
    // Friday".
    const { dayOfWeek, endDayOfWeek = index + 1, startTime, endTime } = span;
    return dayOfWeek === endDayOfWeek
      ? `${day} from ${startTime} - ${endTime}`
      : `${day} - ${days[endDayOfWeek - 1]} from ${startTime} to ${endTime}`;
  });
}
