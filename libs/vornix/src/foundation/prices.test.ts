/*
 * Checks each price format with an amount that has cents and a whole one, then numbers inside
 * longer texts.
 */
import { expect, it } from "vitest";
import { formatWithCommaValue, getFormattedPriceByBrand, showFormattedDecimals } from "./prices";

it.each([
  ["$xx.xx", "$12.50", "$12.00"],
  ["xx.xx", "12.50", "12.00"],
  ["$xx", "$12.5", "$12"],
  ["xx", "12.5", "12"],
  ["a38", "12.5", "12"],
  [undefined, "$12.5", "$12"],
])("writes prices in the format %s", (format, withCents, whole) => {
  expect(getFormattedPriceByBrand(12.5, format)).toBe(withCents);
  expect(getFormattedPriceByBrand(12, format)).toBe(whole);
});

it("formats numbers within texts", () => {
  // Binary numbers hold 0.125 exactly, so `toFixed(2)` meets a true tie and takes the larger
  // value.
  expect(getFormattedPriceByBrand(0.125, "$xx.xx")).toBe("$0.13");
  expect(getFormattedPriceByBrand(undefined)).toBe("");
  expect(formatWithCommaValue("1234567")).toBe("1,234,567");
  expect(formatWithCommaValue("12.5")).toBe("12.5");
  // The comma in "$1,234.5" is removed for parsing and then put back.
  expect(["$12.5", "$1,234.5", "free", ""].map(showFormattedDecimals)).toEqual([
    "$12.50",
    "$1,234.50",
    "free",
    "",
  ]);
});
