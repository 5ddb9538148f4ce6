import moment from "moment";

/** "Today, Dec 17", or "Dec 24". */
export function shortDay(date: Date) {
  const day = moment(date);
  return `${day.isSame(moment(), "day") ? "Today, " : ""}${day.format("MMM D")}`;
}
