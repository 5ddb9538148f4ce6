import { expect, it } from "vitest";
import type { CheckItem } from "../../check/check-items";
import { checkRows } from "./discount-rows";

const item = (itemName: string, itemPrice: number, more: Partial<CheckItem> = {}): CheckItem => ({
  itemName,
  itemPrice,
  quantity: 1,
  modifiers: [],
  ...more,
});
const written = (items: CheckItem[], discount?: number) =>
  checkRows(items, discount).map(({ name, price, quantity }) => `${quantity} ${name} ${price}`);

it("a free item is followed by its discount, and other discounts come last", () => {
  const cake = item("Cake", 8.99, { discountPrice: 8.99 });
  const soup = item("Soup", 0.1, { quantity: 3, discountPrice: 0.05, modifiers: [cake] });
  expect(written([soup], 9.04)).toEqual([
    "3 Soup 0.3",
    "1 Cake 8.99",
    "1 Discount Applied 8.99",
    "1 Discount Applied 0.05",
  ]);
  // No fraction of a cent is left of 0.3 - 0.1 - 0.2.
  const free = [0.1, 0.2].map((price) => item("Dip", price, { discountPrice: price }));
  expect(written(free, 0.3)).toHaveLength(4);
  expect(written([item("Tea", 3)])).toEqual(["1 Tea 3"]);
});
