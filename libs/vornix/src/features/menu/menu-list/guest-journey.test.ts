/*
 * Plays a guest's order through the real `MenuList` on a test app: choosing a restaurant, putting
 * a steak together and confirming place and time until the dish is in the cart. The steps share
 * one store and build on each other, so their order matters.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { openTestApp } from "vornix/core/testing/test-app";
import { Restaurant } from "../../restaurants/restaurant";
import { MenuList } from "./menu-list";

// Only `Date` is faked. The real timers keep running, which `vi.waitFor` and pending requests
// depend on.
beforeEach(() => {
  // Friday noon in Orlando.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-05-01T16:00:00Z") });
});
afterEach(() => vi.useRealTimers());

async function openApp() {
  const app = openTestApp({
    factories: {
      restaurant: (root) => new Restaurant(root),
      menuList: (root, flags) => new MenuList(root, flags),
    },
  });
  await app.root.init();
  await app.root.initComponent("DOVU");
  return { ...app, store: app.root.menuList as MenuList };
}

/**
 * Each id spells out the path to its option, so the bacon belongs to the baked potato of the first
 * side. Parents come before their children, and the cart is expected to list the ids in this same
 * order.
 */
const steak = {
  size: "ribeye/12-oz",
  options: [
    "temperature:rare",
    "first-side:potatoes",
    "first-side.potatoes.potato-kind:baked",
    "first-side.potatoes.potato-kind.baked.potato-top:bacon",
  ],
};

it("goes with a guest from the choice of a restaurant to the checkout", async () => {
  const { root, sandbox, phone, store } = await openApp();
  const { menuDetailModel, cartModel, orderSettingsModel, timeModel } = store;
  const cart = () =>
    cartModel.cartItems.map(({ productId, quantity, selectedProperties }) => [
      productId,
      quantity,
      selectedProperties.map(({ selectedId }) => selectedId),
    ]);

  // A restaurant
  expect(await store.selectRestaurant("1001")).toBe(true);
  await vi.waitFor(() => expect(store.restaurantNumber).toBe("1001"));

  // A dish with options below its options; before the first one, place and time are confirmed.
  await store.loadMenuDetail("ribeye", "steaks");
  menuDetailModel.selectSKU(steak.size);
  for (const id of steak.options) menuDetailModel.selectOptionBySelectedId(id, true);
  await store.addToCart();
  expect(cart()).toEqual([]);
  expect(orderSettingsModel.showOrderSettingsConfirmationModal).toBe(true);
  // The test doesn't call `addToCart` again: confirming also adds the dish that was held back.
  await store.onLocationTimeConfirm();
  expect(orderSettingsModel.showOrderSettingsConfirmationModal).toBe(false);
  expect(cart()).toEqual([["ribeye", 1, steak.options]]);
});
