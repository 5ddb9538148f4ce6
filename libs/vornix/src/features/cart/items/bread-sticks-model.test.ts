/*
 * Checks the counting of bread in a cart and the recognition of bread on a check, both through a
 * `BreadSticksModel` without any stores.
 */
import { expect, it } from "vitest";
import type { CommerceItem } from "vornix/api/types/order-types";
import { BreadSticksModel } from "./bread-sticks-model";

it("counts the bread of a cart's items and of their options", () => {
  const model = new BreadSticksModel();
  expect(model.totalBreadCount).toBe(0);
  const basket = { breadCount: 1, configOptionName: "", displayName: "Basket" };
  // The soup's "2.5" is cut to 2 and doubled by its quantity to 4. Its basket has no quantity of
  // its own and takes the soup's: 1 × 2 = 2. The counts 0, "none" and undefined drop out.
  model.cartItems = [
    { displayName: "Soup", quantity: 2, breadCount: "2.5", subItem: [basket, { breadCount: 0 }] },
    { displayName: "Tea", quantity: 1, breadCount: "none" },
    { displayName: "Water", quantity: 1 },
  ] as unknown as CommerceItem[];
  expect(model.breadStickItems).toEqual([
    { displayName: "Soup", breadCount: 4, quantity: 2 },
    { displayName: "Basket", breadCount: 2, quantity: 2 },
  ]);
  expect(model.totalBreadCount).toBe(6);
  model.cartItems = null;
  expect(model.breadStickItems).toEqual([]);
});

it.each([
  ["Breadsticks", 1, "Breadstick"],
  ["Breadsticks", "3", "Breadsticks"],
  ["Extra Sticks", 1, "Extra Breadstick"],
  ["EXTRA STICK", 2, "Extra Breadsticks"],
  ["Croissants", 2, "Croissants"],
  ["Napkins", 2, undefined],
  ["Breadsticks", 0, undefined],
])("%s × %s on a check is listed as %s", (name, quantity, displayName) => {
  const model = new BreadSticksModel();
  model.checkDetailItems = { packagingItem: [{ name, quantity }] };
  // An undefined name in the table means that the item isn't listed. The expected count is a
  // number even where the check has it as a string.
  const lines = displayName ? [{ displayName, breadCount: Number(quantity) }] : [];
  expect(model.checkDetailBreadStickItems).toEqual(lines);
});
