import type { ClockTime } from "vornix/foundation/time-kinds";

/** A time at which an order can be had. */
export interface TimeSlot {
  /** "5:30 PM". Lists show a slot, and find it again, by this very text. */
  startTime: string;
  startTimeInMs: ClockTime<number>;
  /** "05:45 PM" */
  endTime: string;
  endTimeInMs: ClockTime<number>;
  isAvailable: boolean;
}

/** Slots that only touch don't overlap. */
export const overlap = (a: TimeSlot, b: TimeSlot) =>
  a.startTimeInMs < b.endTimeInMs && b.startTimeInMs < a.endTimeInMs;

/** The moment at which a slot ends belongs to the next one. */
export const holds = (slot: TimeSlot, time: ClockTime<number>) =>
  slot.startTimeInMs <= time && time < slot.endTimeInMs;
