import moment, { type Moment } from "moment";
import type { ClockTime } from "vornix/foundation/time-kinds";

export interface DeliveryDay {
  /** "2026-12-17" */
  value: string;
  /** "Today, 12/17", "Saturday, 12/19" */
  label: string;
  isClosed: boolean;
}

const nameOf = (day: Moment, offset: number) => ["Today", "Tomorrow"][offset] ?? day.format("dddd");

/** Returns the next `count` days from today, without those on which the restaurant is closed. */
export function deliveryDays(
  count: number,
  today: ClockTime<Date>,
  closedDays: ClockTime<Date>[],
): DeliveryDay[] {
  const days: DeliveryDay[] = [];
  for (let offset = 0; offset < count; offset++) {
    const day = moment(today).add(offset, "days");
    if (closedDays.some((closed) => day.isSame(closed, "day"))) continue;
    const label = `${nameOf(day, offset)}, ${day.format("M/D")}`;
    days.push({ value: day.format("YYYY-MM-DD"), label, isClosed: false });
  }
  return days;
}
