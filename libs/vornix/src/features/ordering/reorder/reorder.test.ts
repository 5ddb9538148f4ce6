import { describe, expect, it } from "vitest";
import { UIError } from "vornix/api/errors/ui-error";
import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { PlatformType } from "vornix/foundation/platform-type";
import { dishCode, dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { openMenuList, putTogether, until } from "../testing/open-menu-list";

/** Opens the app as Ana, a guest with past orders. */
async function openAsAna(options: Parameters<typeof openMenuList>[0] = { restaurant: "1001" }) {
  const app = await openMenuList({ login: "ana@example.com", ...options });
  const { orderHistoryModel } = app.store;
  await until(() => expect(orderHistoryModel.recentOrder?.isOrderAlreadyDecoded).toBe(true));
  const [order] = orderHistoryModel.orderHistoryForReorder ?? [];
  const lines = order.commerceItems.map(({ productId, quantity }) => [
    dishCode(productId),
    quantity,
  ]);
  const cart = () => app.cart().map(([dish, quantity]) => [dish, quantity]);
  return { ...app, order, lines, cart };
}

describe("reordering", () => {
  it("adds a whole order once for a double tap, after restaurant and time are confirmed", async () => {
    const { store, order, lines, cart } = await openAsAna();
    const tap = () => store.reOrderAddAllToCart(order.orderId);
    await Promise.all([tap(), tap()]);
    expect(cart()).toEqual([]);
    await store.onLocationTimeConfirm();
    await until(() => expect(cart()).toEqual(lines));
    await Promise.all([tap(), tap()]);
    expect(cart()).toEqual([...lines, ...lines]);
    expect(store.cartModel.currentItemAddedToCart).toHaveLength(lines.length);
  });

  it("reordering finds the dishes after the list has been reloaded", async () => {
    const { store, order, lines, cart } = await openAsAna();
    await store.reOrderAddAllToCart(order.orderId);
    const { orderHistoryModel } = store;
    orderHistoryModel.setInitialOrderHistoryForReorder(orderHistoryModel.userProfileOrders);
    await store.onLocationTimeConfirm();
    await until(() => expect(cart()).toEqual(lines));
  });

  it.each([PlatformType.APP, PlatformType.WEB])(
    "continues once a restaurant is chosen, unless the guest closes the search (%s)",
    async (PLATFORM_TYPE) => {
      const { store, order, lines, cart } = await openAsAna({ platform: { PLATFORM_TYPE } });
      const { orderSettingsModel: settings } = store;
      await store.addRecommendedItemToCart(dishId("onion-rings"), true);
      expect(store.pendingAction).not.toBeNull();
      settings.showRestaurantSearchModal = false;
      expect(store.pendingAction).toBeNull();
      await store.reOrderAddAllToCart(order.orderId);
      await store.selectRestaurant("1001");
      await until(() => expect(settings.showOrderSettingsConfirmationModal).toBe(true));
      await store.onLocationTimeConfirm();
      await until(() => expect(cart()).toEqual(lines));
    },
  );

  it("isn't resumed by another add after the guest has cancelled it", async () => {
    const { store, order, cart } = await openAsAna();
    await store.reOrderAddAllToCart(order.orderId);
    store.orderSettingsModel.showOrderSettingsConfirmationModal = false;
    await store.addRecommendedItemToCart(dishId("garlic-breadsticks"), true);
    await store.onLocationTimeConfirm();
    expect(cart()).toEqual([["garlic-breadsticks", 1]]);
  });

  it("leaves out unavailable dishes, and reports those that failed", async () => {
    const { store, sandbox, dialog, order, lines, cart } = await openAsAna();
    store.orderSettingsModel.setLocationTimeConfirmData(true);
    const [[missing]] = lines;
    sandbox.world.soldOut.set(1001, new Set([String(missing)]));
    await store._loadAvailability();
    await store.reOrderAddAllToCart(order.orderId);
    expect(dialog.subTitles?.[0]).toContain(`-${order.commerceItems[0].displayName}\n`);
    expect(cart()).toEqual([]);
    sandbox.faults.add({ effect: "refused", code: "CRT401", endpoint: "CART", times: 1 });
    dialog.dialogOptions?.okBtnOnClick?.();
    await until(() => expect(dialog.subTitles?.[0]).toMatch("could not be added"));
    expect(cart()).toEqual(lines.slice(2));
  });
});

it.each([
  ["handleOrderError", true],
  ["handleOrderError", false],
  ["parseOrderError", true],
  ["parseOrderError", false],
] as const)(
  "%s can repeat the last add or the last reorder (isReorder: %s)",
  async (name, isReorder) => {
    const { store, dialog, order, lines, cart } = await openAsAna();
    store.orderSettingsModel.setLocationTimeConfirmData(true);
    await store.reOrderAddToCart(order.orderId, order.commerceItems[0].id);
    await putTogether(store, "minestrone", "bowl");
    await store.addToCart();
    const before = cart();
    const refusal = (data: object) => ({ isAxiosError: true, response: { status: 400, data } });
    let options: DialogOptions | null | undefined;
    if (name === "handleOrderError") {
      const errors = [{ errorCode: "CRT481", errorMessage: "Too late" }];
      await store.handleOrderError(new UIError(refusal({ errors })), isReorder);
      options = dialog.dialogOptions;
    } else {
      const fault = { faultCode: "asap_not_available_add_item" };
      options = (await store.parseOrderError(refusal({ fault }), isReorder))?.options;
    }
    await options?.okBtnOnClick?.("2");
    expect(cart()).toEqual([...before, isReorder ? lines[0] : ["minestrone", 1]]);
  },
);

it("a past order's dishes load once, or again if the phone's cache is broken", async () => {
  const { store, sandbox, phone, order } = await openAsAna();
  const asked = () => sandbox.calls.to("CART_ORDER_DETAILS").length;
  const before = asked();
  await store.getAndSetOrderHistoryItemSummary(order.orderId);
  expect(asked()).toBe(before);
  expect(store.orderHistoryModel.currentOrderHistoryItemSummary?.order?.orderId).toBe(
    order.orderId,
  );
  phone.texts.local.set("ORDER_HISTORY_DETAILS_NEW", "{");
  phone.texts.local.set("PROFILE_ORDER_HISTORY", "{");
  await store.getAndSetOrderHistoryItemSummary(order.orderId);
  await store._processUserProfile(true);
  expect(asked()).toBeGreaterThan(before);
  expect(store.orderHistoryModel.userProfileOrders).toHaveLength(2);
});

it("the past order that was opened last is shown, and a failed one shows an error", async () => {
  const { store, sandbox, dialog } = await openAsAna();
  const { orderHistoryModel: model } = store;
  const [recent, earlier] = model.userProfileOrders;
  const shown = () => model.currentOrderHistoryItemSummary?.order?.orderId;
  const both = [recent, earlier].map(({ orderId }) =>
    store.getAndSetOrderHistoryItemSummary(orderId),
  );
  expect(model.isIndividualOrderHistoryItemLoading).toBe(true);
  await Promise.all(both);
  expect(shown()).toBe(earlier.orderId);

  sandbox.faults.add({ effect: "refused", code: "X", endpoint: "CART_ORDER_DETAILS", times: 1 });
  await store.getAndSetOrderHistoryItemSummary("o-unknown");
  expect([shown(), model.isIndividualOrderHistoryItemLoading]).toEqual([undefined, false]);
  expect(dialog.subTitles).toEqual(["Unable to load Order History. Please try again."]);
});

it("all loaded past orders are checked again after a change of restaurant", async () => {
  const { store, sandbox } = await openAsAna();
  const { orderHistoryModel: model } = store;
  const earlier = () => model.previousOrders?.[0];
  await store.getAndSetOrderHistoryForReorder(earlier()?.orderId ?? "");
  expect(earlier()?.isOrderUnAvailable).toBe(false);
  const dishes = earlier()?.commerceItems.map(({ productId }) => String(dishCode(productId)));
  sandbox.world.soldOut.set(1002, new Set(dishes));
  await store.selectRestaurant("1002");
  await until(() => expect(earlier()?.isOrderUnAvailable).toBe(true));
});

it("the orders stored on the phone are shown only to signed-out guests", async () => {
  const soup = { id: "1", productId: dishId("minestrone"), displayName: "Minestrone" };
  const kept = [1, 3, 2].map((day) => ({
    order: { orderId: `o${day}`, submittedDate: day, commerceItems: [soup] },
  }));
  const { store, phone, root, ...app } = await openMenuList({ restaurant: "1001" });
  phone.texts.local.set("RECENT_ORDER_DETAILS_CLOUD", JSON.stringify(kept));
  const shown = () => store.orderHistoryModel.userProfileOrders.map(({ orderId }) => orderId);
  await store.fetchRecentOrdersFromLocalStorage();
  expect(shown()).toEqual(["o3", "o2", "o1"]);
  expect(store.orderHistoryModel.recentOrder?.decodedItems).toMatchObject([{ isAvailable: true }]);
  app.mockSignIn("ana@example.com");
  await root.user.doLogin();
  await until(() => expect(shown()).toHaveLength(2));
  await store.fetchRecentOrdersFromLocalStorage();
  expect(shown()).toHaveLength(2);
});
