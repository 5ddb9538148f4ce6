import moment from "moment";
import type { DateValue } from "vornix/foundation/dates";

/** "Today, May 1 " or "May 14, 2026". */
export function dayLabel(date: DateValue | null | undefined): string {
  const day = moment(date ?? undefined);
  if (day.isSame(moment(), "day")) return day.format("[Today], MMM D ");
  if (day.isSame(moment().add(1, "day"), "day")) return day.format("[Tomorrow], MMM D ");
  return day.format("LL");
}
