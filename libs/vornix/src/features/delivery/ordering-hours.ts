import moment from "moment";
import type { HoursInfo, RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { ClockTime } from "vornix/foundation/time-kinds";

/** The hours in which a restaurant accepts online orders today, as "hh:mm A". */
export type OrderingHours = Pick<HoursInfo, "startTime" | "endTime">;

export function onlineOrderingHours({ restaurantHours }: RestaurantRecord): OrderingHours {
  const hours = restaurantHours?.[0]?.hoursInfo?.find(({ hourCode }) => hourCode === "OTG");
  return { startTime: hours?.startTime, endTime: hours?.endTime };
}

/** Returns NaN for a missing or invalid time, so that every comparison with it is false. */
const minutesOfDay = (time?: string) => {
  const clock = moment(time || null, "hh:mm A");
  return clock.hours() * 60 + clock.minutes();
};

/**
 * Returns whether a time is before, within or after the hours. Hours that end after midnight also
 * include the beginning of the day.
 */
export function compareToHours(time: ClockTime, hours?: OrderingHours): "early" | "open" | "late" {
  const now = moment(time).hours() * 60 + moment(time).minutes();
  const start = minutesOfDay(hours?.startTime);
  const end = minutesOfDay(hours?.endTime);
  const endsNextDay = end <= start;
  if (now < start) return endsNextDay && now <= end ? "open" : "early";
  return now > end && !endsNextDay ? "late" : "open";
}
