import { expect, test } from "vitest";
import { filtersFor } from "../../list/wine-filters";
import { optionsOf } from "./options-of";
import { endNear, snapPrice, withEnd } from "./range";

const limits = { min: 12.5, max: 212 };

test.each([
  [10, 12.5],
  [14, 12.5],
  [38.2, 40],
  [84, 85],
  [210, 212],
  [300, 212],
])("a thumb at %d selects %d", (price, snapped) => expect(snapPrice(price, limits)).toBe(snapped));

test("a touch moves the nearer thumb, and no thumb passes the other", () => {
  expect([endNear(20, { min: 10, max: 90 }), endNear(60, { min: 10, max: 90 })]).toEqual([
    "min",
    "max",
  ]);
  // With both thumbs at one price, the side of the touch decides which thumb moves.
  expect([endNear(80, { min: 90, max: 90 }), endNear(95, { min: 90, max: 90 })]).toEqual([
    "min",
    "max",
  ]);
  expect(withEnd({ min: 10, max: 40 }, "min", 60)).toEqual({ min: 40, max: 40 });
});

test("sizes start with the smallest, other options are sorted by character code", () => {
  const wine = (regionName: string, bottleSize: number) => ({
    wineID: regionName,
    name: regionName,
    regionName,
    bottleSize,
  });
  const filters = filtersFor([wine("Loire", 1500), wine("asti", 750), wine("Bordeaux", 375)]);
  const names = (name: string) => optionsOf(filters, name).map((option) => option.filterOptionName);
  expect(names("SIZE")).toEqual(["HALF_BOTTLE", "BOTTLE", "LARGE_FORMAT"]);
  expect(names("REGION")).toEqual(["Bordeaux", "Loire", "asti"]);
});
