import { afterEach, expect, test, vi } from "vitest";
import { hasExpired, savedCardEntries } from "./saved-card-entry";

const card = (expirationMonth: string, expirationYear: string, isDefault = false) => ({
  paymentCardToken: "t1",
  creditCardType: "VISA",
  expirationMonth,
  expirationYear,
  isDefault,
});

afterEach(() => {
  vi.useRealTimers();
});

test("a card expires at the end of its month", () => {
  vi.useFakeTimers({ now: new Date(2025, 11, 31, 23, 59, 59) });
  expect(hasExpired(card("12", "25"))).toBe(false);
  vi.setSystemTime(new Date(2026, 0, 1));
  expect(hasExpired(card("12", "25"))).toBe(true);
  expect(hasExpired(card("", ""))).toBe(false);
});

test("the default card comes first, and the others keep their order", () => {
  const entries = savedCardEntries([card("1", "30"), card("2", "30"), card("3", "30", true)]);
  expect(entries.map(({ index }) => index)).toEqual([2, 0, 1]);
});
