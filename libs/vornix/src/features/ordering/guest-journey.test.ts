import { expect, it } from "vitest";
import { dishId } from "../../../../../sandbox/world/menu/catalogue";
import {
  baconPotato,
  openMenuList,
  putTogether,
  timeOfOrder,
  until,
} from "./testing/open-menu-list";

it("an order goes from the choice of a restaurant to the checkout", async () => {
  const { root, sandbox, phone, store, cart } = await openMenuList();
  const { cartModel, orderSettingsModel, timeModel } = store;
  const { appMessages } = root;

  // Select a restaurant
  expect(await store.selectRestaurant("1001")).toBe(true);
  await until(() => expect(store.restaurantNumber).toBe("1001"));

  // Add a dish with nested options. Before the first dish, the guest confirms restaurant and time.
  await putTogether(store, "ribeye", "12-oz", ["temperature:rare", ...baconPotato]);
  await store.addToCart();
  expect(cart()).toEqual([]);
  expect(orderSettingsModel.showOrderSettingsConfirmationModal).toBe(true);
  await store.onLocationTimeConfirm();
  expect(orderSettingsModel.showOrderSettingsConfirmationModal).toBe(false);
  await putTogether(store, "minestrone", "bowl");
  store.updateQuantity(2);
  await store.addToCart();
  expect(cart()).toEqual([
    ["ribeye", 1, "temperature:rare", ...baconPotato],
    ["minestrone", 2],
  ]);

  // Edit a cart line
  await store.editCartItem(cartModel.cartItems[0]);
  expect(store.menuEditModel.selectedIds).toEqual(["temperature:rare", ...baconPotato]);
  store.menuEditModel.selectOptionBySelectedId("temperature:medium", true);
  store.updateQuantity(2, "edit-cart");
  await store.updateCart();
  expect(cart().at(-1)).toEqual(["ribeye", 2, "temperature:medium", ...baconPotato]);

  // Set a time that has just filled up, and then a free one
  await store.fetchTimes(timeModel.restaurantNow, "user-action");
  timeModel.onTimeSlotSelection("6:00 PM");
  sandbox.world.fullSlots.add("1001 2026-05-01 18:00");
  expect(await store.setOrderPickupTime()).toBe(false);
  await until(() => expect(appMessages.subTitles?.[0]).toMatch("no longer available"));
  timeModel.onTimeSlotSelection("6:15 PM");
  expect(await store.setOrderPickupTime()).toBe(true);
  expect(timeOfOrder(store)).toBe("Fri 6:15 PM");

  // Change to a restaurant where the soup is sold out
  sandbox.world.soldOut.set(1002, new Set(["minestrone"]));
  expect(await store.selectRestaurant("1002")).toBe(false);
  expect(appMessages.dialogOptions?.normalHtml).toBe("<p><b>-Minestrone</b></p>");
  appMessages.dialogOptions?.okBtnOnClick?.();
  await until(() => expect(store.restaurantNumber).toBe("1002"));
  await until(() => expect(cart().map(([dish]) => dish)).toEqual(["ribeye"]));
  await until(() => expect(store.menuList).not.toBeNull());

  // Check out, after some recommendations
  await store._loadSmartRecommendationForCheckOut();
  expect(cartModel.showSmartRecommendationMenuListModal).toBe(true);
  await store.tryCheckout();
  expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout");
  const order = [...sandbox.world.orders.values()].find(({ checkoutAt }) => checkoutAt);
  expect(order).toMatchObject({
    restaurant: 1002,
    lines: [{ productId: dishId("ribeye"), quantity: 2 }],
  });
});
