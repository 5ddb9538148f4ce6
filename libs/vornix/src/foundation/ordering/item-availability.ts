import { toMoment } from "../dates";
import type { ClockTime } from "../time-kinds";
import { nowOnRestaurantClock, type RestaurantClock } from "../time-zones";

/** When a menu item is served: a weekday from 1 (Sunday) to 7, and times as "HH:mm:ss". */
export interface DayPart {
  dayName: number;
  startTime: string;
  endTime: string;
}

/** The days for which an item can be ordered, and those for which it can't. */
export interface AdvanceOrdering {
  startDate?: string;
  endDate?: string;
  unavailableStartDate?: string;
  unavailableEndDate?: string;
  advanceOrderMessage?: string;
}

type PickupTime = { startTimeInMs?: ClockTime<number> | null } | null | undefined;
type List<T> = readonly (T | null)[] | null | undefined;

/** Returns the chosen pickup time, or else the restaurant's current time. */
export const pickupOrNow = (pickup: PickupTime, clock?: RestaurantClock): PickupTime =>
  pickup ?? { startTimeInMs: nowOnRestaurantClock(clock).getTime() };

/** Whether the item is available at the pickup time, which `pickupOrNow` returns. */
export function findMenuItemAvailibity(item: {
  dayPartInfo?: List<DayPart>;
  advanceOrdering?: List<AdvanceOrdering>;
  currentPickupTime?: PickupTime;
}): { isUnavailable: boolean; unAvailableMessage: string } {
  const { dayPartInfo, advanceOrdering, currentPickupTime } = item;
  const isAvailable =
    findMenuAvailabityByDayPart(dayPartInfo, currentPickupTime) &&
    findMenuAvailabityByAdvanceOrderingAvailableDates(currentPickupTime, advanceOrdering) &&
    findMenuAvailabityByAdvanceOrderingUnAvailableDates(currentPickupTime, advanceOrdering);
  return {
    isUnavailable: !isAvailable,
    unAvailableMessage: advanceOrdering?.[0]?.advanceOrderMessage ?? "",
  };
}

/** Whether the item is served at the pickup time. Without hours for the weekday, it always is. */
export function findMenuAvailabityByDayPart(dayParts: List<DayPart>, pickup: PickupTime): boolean {
  if (!dayParts?.length) return true;
  const time = new Date(pickup?.startTimeInMs ?? Date.now());
  const dayPart = dayParts.find((part) => Number(part?.dayName) === time.getDay() + 1);
  if (!dayPart) return true;
  const clock = (time.getHours() * 60 + time.getMinutes()) * 60 + time.getSeconds();
  return secondsOf(dayPart.startTime) <= clock && clock <= secondsOf(dayPart.endTime);
}

/** Returns NaN for a missing time, so that every comparison is false. */
function secondsOf(clock: string | null | undefined) {
  const [hours, minutes = 0, seconds = 0] = (clock ?? "-").split(":").map(Number);
  return (hours * 60 + minutes) * 60 + seconds;
}

export function findMenuAvailabityByAdvanceOrderingAvailableDates(
  pickup: PickupTime,
  advanceOrdering: List<AdvanceOrdering>,
): boolean {
  const { startDate, endDate } = advanceOrdering?.[0] ?? {};
  return !startDate || !endDate || isDateInBetween(pickup, startDate, endDate);
}

export function findMenuAvailabityByAdvanceOrderingUnAvailableDates(
  pickup: PickupTime,
  advanceOrdering: List<AdvanceOrdering>,
): boolean {
  const { unavailableStartDate: start, unavailableEndDate: end } = advanceOrdering?.[0] ?? {};
  return !start || !end || !isDateInBetween(pickup, start, end);
}

/** Both limits count as inside. A date without a time is the start of that day. */
const isDateInBetween = (pickup: PickupTime, start: string, end: string) =>
  toMoment(pickup?.startTimeInMs).isBetween(toMoment(start), toMoment(end), null, "[]");

/** Whether an unavailable item can be ordered for a later day. */
export const decodeIsAdvanceOrderingProduct = (
  isUnavailable: boolean | null | undefined,
  unavailableMessage: string | null | undefined,
  isAdvanceOrderingAllowed: string | null | undefined,
): boolean => Boolean(isUnavailable && unavailableMessage) && isAdvanceOrderingAllowed === "true";
