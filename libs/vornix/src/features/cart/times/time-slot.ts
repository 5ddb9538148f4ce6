import type { ClockTime } from "vornix/foundation/time-kinds";

/** A time slot for an order. */
export interface TimeSlot {
  /** The start as text, such as "5:30 PM". Lists identify the slot by this text. */
  startTime: string;
  startTimeInMs: ClockTime<number>;
  /** The end as text, such as "05:45 PM". */
  endTime: string;
  endTimeInMs: ClockTime<number>;
  isAvailable: boolean;
}

/** Whether two slots overlap. Slots that only touch don't. */
export const overlap = (a: TimeSlot, b: TimeSlot) =>
  a.startTimeInMs < b.endTimeInMs && b.startTimeInMs < a.endTimeInMs;

/** Whether the slot contains the time. The slot's end doesn't count. */
export const holds = (slot: TimeSlot, time: ClockTime<number>) =>
  slot.startTimeInMs <= time && time < slot.endTimeInMs;
