/*
 * Pins down how prices are written and rewritten, what the list model answers before it has data,
 * and which happy hours are listed. The model is built on an in-memory platform and gets no
 * attributes or session, so its answers are the fallbacks.
 */
import { expect, it } from "vitest";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { describeHappyHours } from "./happy-hours";
import { MenuListModel } from "./menu-list-model";
import { rewritePrice, writePrice } from "./menu-prices";

// The four texts belong to 9.99, 12.5, 2.5 and 1234.5, in that order. The rows without decimals
// show that halves round up: 12.5 becomes 13 and 2.5 becomes 3.
it.each([
  ["$xx", "$10", "$13", "$3", "$1235"],
  ["$xx.xx", "$9.99", "$12.50", "$2.50", "$1234.50"],
  ["xx", "10", "13", "3", "1235"],
  ["xx.xx", "9.99", "12.50", "2.50", "1234.50"],
  ["a38", "9.99", "12.5", "2.5", "1234.5"],
  [undefined, "$9.99", "$12.50", "$2.50", "$1234.50"],
] as const)("writes prices in the format %s", (format, ...texts) => {
  expect([9.99, 12.5, 2.5, 1234.5].map((price) => writePrice(price, format))).toEqual(texts);
});

// Each text is rewritten without a format and with "a38". A sign is kept and a thousands comma
// dropped, but words and price ranges must come back unchanged.
it.each([
  ["$7.99", "$7.99", "7.99"],
  ["+$1.50", "+$1.50", "+1.5"],
  ["-$3.00", "-$3.00", "-3"],
  ["$1,234.50", "$1234.50", "1234.5"],
  ["0.00", "$0.00", "0"],
  ["Market price", "Market price", "Market price"],
  ["$5.99 - $9.99", "$5.99 - $9.99", "$5.99 - $9.99"],
])("rewrites the price in %j", (text, usual, shortest) => {
  expect([rewritePrice(text, undefined), rewritePrice(text, "a38")]).toEqual([usual, shortest]);
});

it("formats prices before the brand is known, and returns undefined for missing or zero ones", () => {
  const model = new MenuListModel(createMemoryPlatform().platform);
  expect([0, "", null, Number.NaN].map((price) => model.showFormattedPrice(price))).toEqual(
    Array(4).fill(undefined),
  );
  expect(model.showFormattedPrice(0.125)).toBe("$0.13");
  // The order history has its own formatter, which doesn't pad to two decimals here.
  expect(model.showFormattedPriceForOrderHistory("12.50")).toBe("$12.5");
  expect(model).toMatchObject({ isGridView: true, maxQuantityThreshold: 100 });
});

it("lists the happy hours by the day on which they start", () => {
  const happyHour = (dayOfWeek: number, endDayOfWeek: number, startTime?: string) => ({
    hoursInfo: [
      { hourCode: "OP", dayOfWeek, endDayOfWeek, startTime: "9:00 AM", endTime: "9:00 PM" },
      { hourCode: "HH", dayOfWeek, endDayOfWeek, startTime, endTime: "6:00 PM" },
    ],
  });
  // Covers the cases that give no line: Saturday has no start time, the second Monday span comes
  // too late, and the last day has no hours. Sunday stands near the end to show that the output is
  // sorted by day.
  const week = [
    happyHour(2, 6, "3:00 PM"),
    happyHour(7, 7),
    happyHour(2, 2, "4:00 PM"),
    happyHour(1, 1, "2:00 PM"),
    {},
  ];
  expect(describeHappyHours(week)).toEqual([
    "Sunday from 2:00 PM - 6:00 PM",
    "Monday - Friday from 3:00 PM to 6:00 PM",
  ]);
});
