import moment from "moment";
import type { HoursInfo } from "vornix/api/types/restaurant-types";

const usualStep = 30;

/** Parses a time as UTC, which has no daylight saving time. */
const clock = (time: string) => moment.utc(time, "hh:mm A");

/** Returns the hours with the given code, if they have both a start and an end. */
function spanOf(hours: readonly HoursInfo[], hourCode: string) {
  const { startTime, endTime } = hours.find((entry) => entry.hourCode === hourCode) ?? {};
  return startTime && endTime ? { startTime, endTime } : undefined;
}

/** Returns the times at which an event can begin on a day, such as "6:30 PM". */
export function timeSlots(
  hours: readonly HoursInfo[],
  { takesGroups, step }: { takesGroups: boolean; step?: number },
): string[] {
  const span = (takesGroups && spanOf(hours, "GD")) || spanOf(hours, "PD") || spanOf(hours, "OP");
  if (!span) return [];
  const end = clock(span.endTime);
  const slot = clock(span.startTime);
  if (!end.isAfter(slot)) end.add(1, "day");

  const slots: string[] = [];
  for (
    ;
    slot.isSameOrBefore(end);
    slot.add(Number(step) > 0 ? Number(step) : usualStep, "minutes")
  ) {
    slots.push(slot.format("h:mm A"));
  }
  return slots;
}
