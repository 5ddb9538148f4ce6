import moment from "moment";
import type { HoursInfo, RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { ClockTime } from "vornix/foundation/time-kinds";

/** When a restaurant takes orders online today; times read "hh:mm A". */
export type OrderingHours = Pick<HoursInfo, "startTime" | "endTime">;

export function onlineOrderingHours({ restaurantHours }: RestaurantRecord): OrderingHours {
  const hours = restaurantHours?.[0]?.hoursInfo?.find(({ hourCode }) => hourCode === "OTG");
  return { startTime: hours?.startTime, endTime: hours?.endTime };
}

/** Not a number for a missing or unreadable time, so that every comparison with it fails. */
const minutesOfDay = (time?: string) => {
  const clock = moment(time || null, "hh:mm A");
  return clock.hours() * 60 + clock.minutes();
};

/** How a time lies to the hours. Those that end after midnight still hold as the day begins. */
export function compareToHours(time: ClockTime, hours?: OrderingHours): "early" | "open" | "late" {
  const now = moment(time).hours() * 60 + moment(time).minutes();
  const start = minutesOfDay(hours?.startTime);
  const end = minutesOfDay(hours?.endTime);
  const endsNextDay = end <= start;
  if (now < start) return endsNextDay && now <= end ? "open" : "early";
  return now > end && !endsNextDay ? "late" : "open";
}
