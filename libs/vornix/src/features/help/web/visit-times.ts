import moment, { type MomentInput } from "moment";

const hours = ["12", "01", "02", "03", "04", "05", "06", "07", "08", "09", "10", "11"];

/** All half hours of a day, from "12:00 AM" to "11:30 PM". */
const halfHours = ["AM", "PM"].flatMap((half) =>
  hours.flatMap((hour) => [`${hour}:00 ${half}`, `${hour}:30 ${half}`]),
);

/** Returns the possible times of a visit on a day. For today, only past times are possible. */
export function visitTimes(day: MomentInput): string[] {
  const now = moment();
  if (!day || !now.isSame(day, "day")) return halfHours;
  return halfHours.filter((time) => moment(time, "hh:mm A").isBefore(now));
}
