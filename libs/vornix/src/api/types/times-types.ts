import type { ClockTime, Instant } from "vornix/foundation/time-kinds";
import type { CommerceOrder, PickupConfirmation } from "./order-types";

/** A time span in which the kitchen has capacity, or has none left. */
export interface CapacitySlot {
  startTime?: string;
  endTime?: string;
  lowInventory?: boolean;
}

/** A meal's hours as "HH:mm". False if it isn't served that day, true if its hours are unknown. */
export type MealHours = { startTime?: string; endTime?: string } | boolean;

/** A restaurant's pickup times on one day, in the server's format. */
export interface PickupTimesRecord {
  currentTime?: { time?: number | string };
  capacitySlots?: {
    capacityDate?: string;
    interval?: number;
    availableSlots?: CapacitySlot[];
    unavailableSlots?: CapacitySlot[];
  };
  times?: { lunch?: MealHours; dinner?: MealHours };
  /** The minutes between two pickup times. */
  interval?: number;
  orderType?: number | string;
  restaurantClosed?: boolean;
  donotDeliver?: boolean;
  /** Days "DD/MM/YYYY", joined by "@". */
  restaurantHolidays?: string;
  /** These three read "MM-DD-YYYY". */
  restPermClosedDate?: string;
  requestedDate?: string;
  restaurantAvailableDate?: string;
  /** Times "HH:mm", joined by "#". */
  firstTimeSlot?: string;
  /** Spans of "HH:mm#HH:mm", joined by ",". */
  safeTimeSlot?: string;
  restCurrenthoursForDeliveryDate?: string | number;
  asapSelected?: boolean;
  asapEnabled?: boolean;
  /** Minutes. */
  asapCutoffTime?: number;
  leadTime?: number;
}

interface Span {
  startDateTime: ClockTime<Date> | null;
  endDateTime: ClockTime<Date> | null;
}

export type TimedCapacitySlot = CapacitySlot & Span;
export type TimedMeal = { startTime?: string; endTime?: string } & Span;

type Replaced =
  | "currentTime"
  | "capacitySlots"
  | "times"
  | "restPermClosedDate"
  | "requestedDate"
  | "restaurantAvailableDate";

/** The pickup times, with the server's texts converted to dates. */
export interface PickupTimes extends Omit<PickupTimesRecord, Replaced> {
  currentTime: { time?: number | string; dateTime: Instant<Date> | null } | null;
  capacitySlots: {
    capacityDate?: string;
    interval?: number;
    availableSlots: TimedCapacitySlot[] | null;
    unavailableSlots: TimedCapacitySlot[] | null;
  } | null;
  times: { lunch: TimedMeal | null; dinner: TimedMeal | null } | null;
  restPermClosedDate: ClockTime<Date> | null;
  requestedDate: ClockTime<Date> | null;
  restaurantAvailableDate: ClockTime<Date> | null;
  restaurantHolidayDates: ClockTime<Date>[] | null;
}

/** The pickup time that the server has set, as "YYYY-MM-DD HH:mm:ss". */
export interface SetPickupTimeRecord {
  actualPickupTime: { time: string };
  asapSelected?: boolean;
  asapEnabled?: boolean;
  moreCookTimeFlag?: boolean;
}

export interface SetPickupTime extends SetPickupTimeRecord {
  actualPickupDateTime: string;
}

export interface LocationTimeRecord {
  order?: CommerceOrder;
  pickupLocationTimeConfirmation?: PickupConfirmation;
  isAsapSelected?: boolean;
}
