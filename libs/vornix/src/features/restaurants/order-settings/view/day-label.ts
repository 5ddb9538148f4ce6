import moment from "moment";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import { nearDay } from "vornix/foundation/dates";

/** Returns the chosen day, such as "Today, May 1 " or "May 14, 2026". */
export function dayLabel({ restaurantNow, selectedDay }: TimeModel): string {
  const day = selectedDay ?? restaurantNow;
  const near = nearDay(day, restaurantNow);
  return moment(day).format(near ? `[${near}], MMM D ` : "LL");
}
