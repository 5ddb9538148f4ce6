import moment from "moment";

/** Returns "Today, Dec 17" for today, and "Dec 24" for other days. */
export function shortDay(date: Date) {
  const day = moment(date);
  return `${day.isSame(moment(), "day") ? "Today, " : ""}${day.format("MMM D")}`;
}
