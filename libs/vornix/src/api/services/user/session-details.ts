import moment from "moment";
import { DATE_CONSIDERATIONS } from "vornix/foundation/dates";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { OrderContext, SessionDetails, SessionRecord } from "../../types/user-types";

/** The default for a session without an order: a pickup, with calories shown. */
const newOrder = { orderTypeValue: 0, showCalories: true };

/** Adds the order's dates. They show the restaurant's local time in the device's time zone. */
export function sessionDetails(session?: SessionRecord | null): SessionDetails {
  const order: OrderContext = session?.orderContext ?? newOrder;
  const deliveryTime = session?.deliveryGroup?.deliveryServiceDateTime;
  return {
    ...session,
    orderContext: {
      ...order,
      actualPickupDateTime: dateOf(order.actualPickupDate, order.actualPickupTime),
      updated_EDateTime: dateOf(order.updated_EDate, order.updated_ETime),
    },
    deliveryGroup: {
      ...session?.deliveryGroup,
      deliveryServiceDateTime: {
        ...deliveryTime,
        actualDeliveryDateTime: dateOf(deliveryTime?.deliveryDate, deliveryTime?.deliveryTime),
      },
    },
  };
}

/** Returns null if the date or the time is missing or invalid. */
export function dateOf(date?: string, time?: string): ClockTime<Date> | null {
  const pattern = DATE_CONSIDERATIONS.DATE_TIME_FORMAT_WITH_SLASH;
  const instant = date && time ? moment(`${date} ${time}`, pattern) : null;
  return instant?.isValid() ? instant.toDate() : null;
}
