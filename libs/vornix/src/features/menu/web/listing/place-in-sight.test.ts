import { expect, test } from "vitest";
import { placeInSight } from "./place-in-sight";

const categories = [
  { code: "soups", subCategories: [] },
  { code: "drinks", subCategories: [{ code: "beer" }, { code: "wine" }] },
] as unknown as Parameters<typeof placeInSight>[0];

/** How far below the category bar each category begins, before the guest scrolls. */
const tops: Record<string, number> = {
  soups: 150,
  drinks: 1000,
  "drinks/beer": 1200,
  "drinks/wine": 2000,
};

test.each([
  [0, {}],
  [51, { category: "soups" }],
  // Above the category's first subcategory, no subcategory is the current one.
  [901, { category: "drinks" }],
  [1101, { category: "drinks", subCategory: "beer" }],
  [5000, { category: "drinks", subCategory: "wine" }],
])("when scrolled by %i, the current category is %o", (scrolled, place) => {
  expect(placeInSight(categories, (name) => tops[name] - scrolled)).toEqual(place);
});
