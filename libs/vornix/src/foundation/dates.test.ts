import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import {
  formatTimeString,
  isBothTimeEqual,
  isFirstParamTimeBigEqual,
  trimScheduleTime,
} from "./clock-times";
import {
  _getFormattedDate,
  displayDateDIPO,
  formatDate,
  getDateInSuperScriptForm,
  getLocalISODateString,
  getMaxDobDate,
  getNoOfDaysBetween,
  humanizeDateTime,
  isValidAndBeforeMidnight,
  ordinalSuffixOf,
  parseAndConvertDates,
  parseDate,
  withNonBreakingSpace,
} from "./dates";
import {
  adjustServerTimestamp,
  applyTimezone,
  getAdjustedRestaurantLocalTime,
  onNewYorkClock,
} from "./time-zones";

const now = "2024-03-22T18:30:00Z";

beforeEach(() => {
  vi.stubEnv("TZ", "America/Chicago");
  vi.useFakeTimers({ now: new Date(now) });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

describe("calendar dates", () => {
  it("reads dates leniently, and doesn't throw for other texts", () => {
    expect(parseDate("")).toBeNull();
    expect(parseDate("3-5-2024")).toEqual(new Date(2024, 2, 5));
    expect(parseDate("closed")?.getTime()).toBeNaN();
    expect(formatDate(parseDate("closed"))).toBeNull();
    expect(applyTimezone("soon", "MM/DD/YYYY", "America/Denver").isValid()).toBe(false);
  });

  it("counts calendar days, also across a change of clocks", () => {
    const late = new Date(2024, 2, 9, 23, 59);
    expect(getNoOfDaysBetween(late, new Date(2024, 2, 10, 0, 1))).toBe(1);
    expect(getNoOfDaysBetween(late, new Date(2024, 2, 11, 0, 1))).toBe(2);
    expect(getNoOfDaysBetween(new Date(2024, 2, 11), late)).toBe(-2);
  });

  it("recognises dates of today, and returns the latest date of birth", () => {
    expect(isValidAndBeforeMidnight(new Date(2024, 2, 22, 23, 59))).toBe(true);
    expect(isValidAndBeforeMidnight(new Date(2024, 2, 23))).toBe(false);
    expect(isValidAndBeforeMidnight(null)).toBe(false);
    expect(getMaxDobDate()).toEqual({ year: 2011, month: 2, date: 22 });
  });

  it.each([
    ["2024-03-22T19:30:00", true, "Today, Mar 22nd, 07:30 pm"],
    ["2024-03-23T09:00:00", false, "Tomorrow, Mar 23rd"],
    ["2024-03-25T19:30:00", true, "Mar 25th, 07:30 pm"],
    ["2024-03-25T19:30:00", false, "03/25/2024"],
  ])("labels %s", (instant, withTime, label) => {
    expect(_getFormattedDate(instant, withTime)).toBe(label);
  });

  it("writes ordinal suffixes in superscript", () => {
    expect(displayDateDIPO()).toBe("Today, Mar 22ⁿᵈ");
    expect(getDateInSuperScriptForm("4th and 5th")).toBe("4ᵗʰ and 5th");
    expect([1, 2, 3, 4, 11, 12, 13, 21, 112].map(ordinalSuffixOf).join(" ")).toBe(
      "st nd rd th th th th st th",
    );
  });

  it("shortens the labels of today and tomorrow only", () => {
    expect(humanizeDateTime("Tomorrow, Mar 6, 7:30 PM")).toBe("Tomorrow, 7:30 PM");
    expect(humanizeDateTime("Wed, Mar 6, 7:30 PM")).toBe("Wed, Mar 6, 7:30 PM");
  });

  it("puts a non-breaking space before PM only", () => {
    expect(withNonBreakingSpace("Mar 6, 7:30 pm")).toBe("Mar 6, 7:30\u00a0pm");
    expect(withNonBreakingSpace("Fort Amber")).toBe("Fort Amber");
  });

  it("writes the offset of the device's zone, and -00:00 for UTC", () => {
    const date = new Date("2024-03-05T15:07:03.004Z");
    expect(getLocalISODateString(date)).toBe("2024-03-05T09:07:03.004-06:00");
    vi.stubEnv("TZ", "UTC");
    expect(getLocalISODateString(date)).toBe("2024-03-05T15:07:03.004-00:00");
  });

  it("converts the calendar records of a response to dates, at every depth", () => {
    const calendar = {
      "@class": "com.example.XMLGregorianCalendarImpl",
      eonAndYear: 2024,
      month: 3,
      day: 5,
      hour: 18,
      minute: 30,
      second: 0,
    };
    const response: Record<string, unknown> = {
      checks: [{ openedAt: { ...calendar } }],
      broken: { ...calendar, month: 13 },
      other: { "@class": "XMLGregorianCalendarImpl" },
      total: null,
    };
    expect(parseAndConvertDates(response)).toBe(response);
    expect(response).toEqual({
      checks: [{ openedAt: new Date(2024, 2, 5, 18, 30) }],
      broken: { ...calendar, month: 13 },
      other: { "@class": "XMLGregorianCalendarImpl" },
      total: null,
    });
  });
});

describe("clock times", () => {
  it.each([
    ["15:05", "3:05 PM"],
    ["09:00:00", "9:00 AM"],
    ["03:05 pm", "03:05 PM"],
    ["5:30pm", "5:30 PM"],
    ["3:05:00 PM", "3:05 PM"],
    ["5 pm", "5:00 PM"],
    ["closed", ""],
    ["", ""],
  ])("formats %s", (time, formatted) => {
    expect(formatTimeString(time)).toBe(formatted);
  });

  it("compares times written in different ways", () => {
    expect(isBothTimeEqual("15:05", "3:05 PM")).toBe(true);
    expect(isFirstParamTimeBigEqual("12:00 PM", "11:59")).toBe(true);
    expect(isFirstParamTimeBigEqual("11:00 PM", "1:00 AM")).toBe(true);
    expect(isFirstParamTimeBigEqual("11:00 PM", "1:00 AM", true)).toBe(false);
    expect(isFirstParamTimeBigEqual("closed", "1:00 AM")).toBe(false);
    expect(isBothTimeEqual("closed", "closed")).toBe(false);
  });

  it.each([
    ["00:15", "12:15 AM"],
    ["9:30", "9:30 AM"],
    ["12:10:00", "12:10 PM"],
    ["15:05:00", "03:05 PM"],
    ["9:30:00\u202fPM", "9:30 PM"],
    ["", ""],
  ])("trims the engine's %s", (time, trimmed) => {
    expect(trimScheduleTime(time)).toBe(trimmed);
  });
});

describe("other zones", () => {
  it("returns the restaurant's local time", () => {
    const clock = (zone: string | null, observes?: boolean | null) =>
      getAdjustedRestaurantLocalTime(zone, observes).format("HH:mm");
    expect(clock("America/Los_Angeles", true)).toBe("11:30");
    expect(clock("America/Los_Angeles", false)).toBe("10:30");
    expect(clock("America/Phoenix", false)).toBe("11:30");
    expect([clock("America/Los_Angeles"), clock(null, true), clock("Mars/Olympus", true)]).toEqual(
      Array(3).fill("13:30"),
    );
  });

  it("reads a wall-clock text in the restaurant's zone, else in the device's", () => {
    const read = (zone?: string) =>
      applyTimezone("03/22/2024 05:30 PM", "MM/DD/YYYY hh:mm A", zone).toISOString();
    expect(read("America/New_York")).toBe("2024-03-22T21:30:00.000Z");
    expect(read()).toBe("2024-03-22T22:30:00.000Z");
    expect(read("Mars/Olympus")).toBe("2024-03-22T22:30:00.000Z");
  });

  it("converts an instant to New York's time, with New York's date or the device's", () => {
    expect(new Date(adjustServerTimestamp(now))).toEqual(new Date(2024, 2, 22, 14, 30));
    const lateHere = new Date(2024, 2, 22, 23, 30);
    expect(new Date(onNewYorkClock(lateHere))).toEqual(new Date(2024, 2, 23, 0, 30));
    expect(new Date(adjustServerTimestamp(lateHere))).toEqual(new Date(2024, 2, 22, 0, 30));
    expect(new Date(adjustServerTimestamp())).toEqual(new Date(2024, 2, 22));
    expect(adjustServerTimestamp("soon")).toBeNaN();
  });
});
