import moment from "moment";
import { type DateValue, parseDate } from "vornix/foundation/dates";
import { holidaysOf } from "vornix/foundation/holidays";
import { timeOnDay } from "vornix/foundation/time-on-day";
import type {
  CapacitySlot,
  MealHours,
  PickupTimes,
  PickupTimesRecord,
  TimedCapacitySlot,
  TimedMeal,
} from "../../types/times-types";

/** Converts the times in a response to dates. */
export function pickupTimes(record: PickupTimesRecord, requested: DateValue): PickupTimes {
  const { currentTime, capacitySlots, times, restaurantHolidays } = record;
  return {
    ...record,
    currentTime: currentTime ? { ...currentTime, dateTime: instantOf(currentTime.time) } : null,
    capacitySlots: capacitySlots
      ? {
          ...capacitySlots,
          availableSlots: timedSlots(capacitySlots.availableSlots, capacitySlots.capacityDate),
          unavailableSlots: timedSlots(capacitySlots.unavailableSlots, capacitySlots.capacityDate),
        }
      : null,
    times: times
      ? { lunch: timedMeal(times.lunch, requested), dinner: timedMeal(times.dinner, requested) }
      : null,
    restPermClosedDate: parseDate(record.restPermClosedDate),
    requestedDate: parseDate(record.requestedDate),
    restaurantAvailableDate: parseDate(record.restaurantAvailableDate),
    restaurantHolidayDates: restaurantHolidays ? holidaysOf(restaurantHolidays) : null,
  };
}

/** Parses milliseconds or an ISO text. */
function instantOf(time?: number | string | null) {
  if (!time) return null;
  return typeof time === "number" ? new Date(time) : moment(time, moment.ISO_8601).toDate();
}

/** Accepts 12-hour and 24-hour times, and two formats of the date. */
function timedSlots(slots: CapacitySlot[] | null | undefined, date = "") {
  const day = moment(date, date.includes("/") ? "MM/DD/YYYY" : "YYYY-MM-DD");
  const momentOf = (time?: string) =>
    time ? timeOnDay(day, time, /m/i.test(time) ? "hh:mm A" : "HH:mm") : null;
  return slots
    ? slots.map(
        (slot): TimedCapacitySlot => ({
          ...slot,
          startDateTime: momentOf(slot.startTime),
          endDateTime: momentOf(slot.endTime),
        }),
      )
    : null;
}

function timedMeal(hours: MealHours | null | undefined, requested: DateValue): TimedMeal | null {
  if (!hours) return null;
  if (hours === true) return { startDateTime: null, endDateTime: null };
  const day = moment(requested).format("MM/DD/YYYY");
  const momentOf = (time?: string) =>
    time ? moment(`${day} ${time}`, "MM/DD/YYYY HH:mm").toDate() : null;
  return {
    ...hours,
    startDateTime: momentOf(hours.startTime),
    endDateTime: momentOf(hours.endTime),
  };
}
