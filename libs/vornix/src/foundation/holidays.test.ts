import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { holidaysOfThisWeek, isClosedForHoliday } from "./holidays";

beforeEach(() => {
  vi.useFakeTimers();
  // The evening of 3 July in Los Angeles, and the fourth already in New York.
  vi.setSystemTime(new Date("2026-07-04T05:00:00Z"));
});
afterEach(() => {
  vi.useRealTimers();
});

it.each([
  ["America/New_York", 0, true],
  ["America/Los_Angeles", 0, false],
  ["America/Los_Angeles", 1, true],
  [undefined, 0, false],
])("finds the holiday on the calendar of %s, %i days ahead: %s", (zone, days, closed) => {
  expect(isClosedForHoliday(zone, ["12/25/2026", "07/04/2026"], days)).toBe(closed);
});

it("lists the holidays of the next seven days", () => {
  const closed = holidaysOfThisWeek("America/Los_Angeles", ["07/04/2026"]);
  expect(closed).toEqual([false, true, false, false, false, false, false]);
});
