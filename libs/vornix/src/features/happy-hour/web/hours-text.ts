import moment from "moment";
import type { HoursInfo } from "vornix/api/types/restaurant-types";
import type { HoursFormat } from "vornix/foundation/brands/happy-hour-page";

const days = {
  SHORT: ["SUN", "MON", "TUE", "WED", "THURS", "FRI", "SAT"],
  FULL: ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"],
};

/** Returns days such as "MON-FRI". */
export function daysText(hours: HoursInfo, { dayFormat, separator }: HoursFormat): string {
  const { dayOfWeek: first = 1, endDayOfWeek: last = first } = hours;
  const nameOf = (day: number) => days[dayFormat][day - 1];
  return first === last ? nameOf(first) : `${nameOf(first)}${separator}${nameOf(last)}`;
}

/**
 * Returns times such as "3 - 6:30 PM", or "3:00PM - 6:30PM" in the long format. If the restaurant
 * has a message instead, returns that.
 */
export function timesText(hours: HoursInfo, { timeFormat }: HoursFormat): string {
  if (hours.showMessageOnly) return hours.overrideMessage ?? "";
  const [start, end] = [hours.startTime, hours.endTime].map((time) => moment(time, "hh:mm A"));
  if (!start.isValid() || !end.isValid()) return "";
  if (timeFormat !== "SHORT") return `${start.format("h:mmA")} - ${end.format("h:mmA")}`;
  const short = (time: moment.Moment) => time.format(time.minutes() ? "h:mm" : "h");
  return `${short(start)} - ${short(end)} ${end.format("A")}`;
}
