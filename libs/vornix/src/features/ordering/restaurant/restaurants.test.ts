import { describe, expect, it, onTestFinished, vi } from "vitest";
import { locationGranted } from "vornix/core/testing/memory-platform";
import { openTestApp } from "vornix/core/testing/test-app";
import { beginPreOrder } from "vornix/features/orders/begin-pre-order";
import { pageStores } from "vornix/features/page-stores";
import { moveOrderTo } from "vornix/features/restaurants/search/choose-restaurant";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import type { MenuList } from "../menu-list";
import { openMenuList, openOrder, putTogether, until } from "../testing/open-menu-list";

const orlando = { coords: { latitude: 28.5, longitude: -81.4 } };
const located = {
  getCurrentGeoCoords: async () => orlando,
  getForegroundLocationPermissions: async () => locationGranted,
};

describe("the restaurant of a new guest", () => {
  it("is the nearest one that takes orders", async () => {
    const { store, phone } = await openMenuList({ platform: located });
    await until(() => expect(store.restaurantNumber).toBe("1001"));
    await until(() => expect(phone.texts.local.get("MY_LOCATIONS")).toBe('["1001"]'));
  });

  it("is that of a link to order ahead, and not the nearest", async () => {
    // The link opens before the app has rendered its first screen.
    let isDrawn = () => {};
    const drawn = new Promise<void>((resolve) => {
      isDrawn = resolve;
    });
    vi.stubGlobal("requestIdleCallback", (work: () => void) => drawn.then(work));
    onTestFinished(() => void vi.unstubAllGlobals());
    const { root, store, sandbox } = await openMenuList({
      platform: located,
      factories: pageStores,
    });
    const preOrder = beginPreOrder(root, { restaurantNum: "1003" });
    isDrawn();
    await preOrder;
    await until(() => expect(store.restaurantNumber).toBe("1003"));
    await until(() => expect(store.orderSettingsModel.resturantSelectedForChangeNumber).toBeNull());
    expect(store.isDipo).toBe(true);
    expect(sandbox.calls.to("UPDATE_LOCATION")).toEqual([]);
  });

  it("is selected before the dish of a link loads", async () => {
    const { store, sandbox, dialog } = await openMenuList({ platform: located });
    await store.loadMenuDetail(dishId("ribeye"));
    expect(dialog.showErrorDialog).toBe(false);
    expect(store.menuDetailModel.menuItemSkus).not.toEqual([]);
    expect(sandbox.calls.to("MENU_ITEM_DETAILS")).toHaveLength(1);
  });

  it("stays empty if the services reject it, and the default menu loads", async () => {
    const { sandbox, root } = openTestApp({ platform: located, factories: pageStores });
    sandbox.faults.add({ effect: "refused", endpoint: "UPDATE_LOCATION" });
    await root.init();
    await root.initComponent("DOVU");
    await until(() => expect(root.menuList?.menuListModel.menulistItems).not.toEqual([]));
    expect(sandbox.calls.to("UPDATE_LOCATION")).toHaveLength(1);
    expect(root.menuList?.restaurantNumber).toBeUndefined();
  });

  it("stays empty without the phone's position, and the default menu loads", async () => {
    const { store } = await openMenuList();
    expect(store.restaurantNumber).toBeUndefined();
    expect(store.menuListModel.menulistItems.length).toBeGreaterThan(200);
    await store.loadMenuDetail(dishId("ribeye"));
    expect(store.menuDetailModel.menuItem.name).toBe("Ribeye");
    expect(store.menuDetailModel.menuItemSkus).toEqual([]);
  });
});

it("an order keeps its restaurant when the app starts again, wherever the guest is", async () => {
  const { app, sandbox, ...first } = await openMenuList({ restaurant: "1003", platform: located });
  await putTogether(first.store, "minestrone", "bowl");
  await first.store.addToCart();
  await first.store.onLocationTimeConfirm();
  await until(() => expect(first.cart()).toHaveLength(1));
  const moves = sandbox.calls.to("UPDATE_LOCATION").length;

  sandbox.faults.add({ effect: "slow", delay: 30, endpoint: "RESTAURANT_DETAILS" });
  await app.restart();
  await app.root.initComponent("DOVU");
  const store = app.root.menuList as MenuList;
  await until(() => expect(store.restaurantNumber).toBe("1003"));
  expect(store.cartItemCount).toBe(1);
  store.isCartShown = true;
  await until(() => expect(store.cartModel.cartItems).toHaveLength(1));
  expect(sandbox.calls.to("UPDATE_LOCATION")).toHaveLength(moves);
});

describe("when the app reloads, the order's restaurant", () => {
  it("is loaded again, because its hours may be old, and disturbs no choice", async () => {
    const { root, phone, sandbox } = await openMenuList({ restaurant: "1001" });
    const { texts } = phone;
    const stored = JSON.parse(texts.session.get("MY_LOCATION") ?? "");
    texts.session.set("MY_LOCATION", JSON.stringify({ ...stored, restaurantHours: [] }));
    // Removes the cached response.
    texts.local.clear();
    sandbox.faults.add({ effect: "slow", delay: 700, endpoint: "RESTAURANT_DETAILS" });
    await root.reloadApp();
    const isMenuLoading = () => root.menuList?.loading.menuList;
    await until(() => expect(isMenuLoading()).toBe(false));
    const store = root.menuList as MenuList;
    // The guest has chosen a time, and now looks for another restaurant.
    store.locationTimeExplicitlySelected = true;
    store.orderSettingsModel.showRestaurantSearchModal = true;
    expect(root.restaurant?.detail?.restaurantHours).toEqual([]);
    await until(() => expect(root.restaurant?.detail?.restaurantHours).toHaveLength(7));
    expect(isMenuLoading()).toBe(false);
    expect(store.menuListModel.restaurantHourList).toHaveLength(7);
    expect(store.locationTimeExplicitlySelected).toBe(true);
    expect(store.orderSettingsModel.showRestaurantSearchModal).toBe(true);
  });

  it.each(["refused", "silent", "unreachable"] as const)(
    "is there at once, even if the call is %s",
    async (effect) => {
      const { root, phone, sandbox } = await openMenuList({ restaurant: "1001" });
      phone.texts.local.clear();
      sandbox.faults.add({ effect, endpoint: "RESTAURANT_DETAILS" });
      await root.reloadApp();
      await until(() => expect(sandbox.calls.to("RESTAURANT_DETAILS")).toHaveLength(2));
      expect(root.menuList?.restaurantNumber).toBe("1001");
      expect(root.network.networkFailed).toBe(false);
    },
  );
});

describe("a change of restaurant", () => {
  it("ends at the restaurant that was tapped last, with its menu", async () => {
    const { store, sandbox } = await openMenuList({ restaurant: "1001" });
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "CATEGORY_MENU_ITEMS", times: 1 });
    await Promise.all(["1002", "1003", "1001", "1003"].map((each) => store.selectRestaurant(each)));
    await until(() => expect(store.restaurantNumber).toBe("1003"));
    await until(() => expect(store.loading.menuList).toBe(false));
    await until(async () => {
      const kept = await store.rootStore.platformUtil.getFromSessionStorage("MENU_LIST");
      expect(JSON.parse(kept ?? "").restaurantNumber).toBe("1003");
    });
    expect(store.menuListModel.categories).not.toEqual([]);
  });

  it("keeps the link to its PDF menu if that of the last restaurant arrives late", async () => {
    const { store, sandbox } = await openMenuList({ restaurant: "1001" });
    sandbox.faults.add({ effect: "slow", delay: 300, endpoint: "RESTAURANT_PDF_CONF", times: 1 });
    const late = store.getPDFMenuURL();
    await store.selectRestaurant("1003");
    await until(() => expect(store._restaurantDetail?.restaurantNumber).toBe("1003"));
    await store.getPDFMenuURL();
    await late;
    expect(store.menuListModel.PdfMenuURL).toMatch("1003");
  });

  it("removes the previous menu, even if the new one fails to load", async () => {
    const { store, sandbox, dialog, root } = await openMenuList({ restaurant: "1001" });
    const { menuListModel } = store;
    const isSoldOut = () =>
      menuListModel.menulistItems.find(({ id }) => id === dishId("minestrone"))?.isUnavailable;
    sandbox.world.soldOut.set(1001, new Set(["minestrone"]));
    await store._loadAvailability();
    menuListModel.updateMenuItemsAvailabity();
    expect(isSoldOut()).toBe(true);

    sandbox.faults.add({ effect: "refused", endpoint: "ITEM_86ED" });
    sandbox.faults.add({ effect: "refused", endpoint: "CATEGORY_MENU_ITEMS", times: 1 });
    await store.selectRestaurant("1002");
    await until(() => expect(dialog.title).toBe("Error Loading Menu 1"));
    expect(menuListModel.menulistItems).toEqual([]);
    await root.user.updateSession();
    await until(() => expect(isSoldOut()).toBe(false));
  });

  it("brings the order back to the restaurant shown, if another device has moved it", async () => {
    const { root, sandbox } = await openOrder();
    const order = sandbox.world.orders.get(root.common.orderID ?? "");
    Object.assign(order ?? {}, { restaurant: 1003 });
    expect(await moveOrderTo(root, 1001)).toBe(true);
    expect(order?.restaurant).toBe(1001);
  });

  it("keeps the current menu if it fails", async () => {
    const { store, sandbox, dialog } = await openMenuList({ restaurant: "1001" });
    const { orderSettingsModel: settings, menuListModel } = store;
    const before = menuListModel.menulistItems.length;
    sandbox.faults.add({ effect: "refused", endpoint: "UPDATE_LOCATION", times: 1 });
    expect(await store.selectRestaurant("1002")).toBe(false);
    expect(dialog.subTitles).toEqual(["Unable to change your location"]);
    expect(menuListModel.menulistItems).toHaveLength(before);
    expect(settings.resturantSelectedForChangeNumber).toBeNull();
  });
});

describe("a restaurant whose details can't be read", () => {
  it.each([
    ["null", null],
    ["an empty record", {}],
    ["an empty restaurant", { restaurant: {} }],
    ["an empty list", []],
    ["a web page", "<html><body>Soon back</body></html>"],
  ])(
    "shows an error only right after it was selected, and can be selected again: %s",
    async (_, body) => {
      const { app, store, sandbox, dialog } = await openMenuList();
      sandbox.faults.add({ effect: "refused", status: 200, body, endpoint: "RESTAURANT_DETAILS" });
      await store.selectRestaurant("1002");
      await until(() => expect(dialog.subTitles).toEqual(["Unable to change your location"]));

      // A restarted app shows no error.
      await app.restart();
      await app.root.initComponent("DOVU");
      const restarted = app.root.menuList as MenuList;
      await until(() => expect(restarted.menuListModel.menulistItems).not.toEqual([]));
      expect(app.root.appMessages.showErrorDialog).toBe(false);

      sandbox.faults.clear();
      await restarted.selectRestaurant("1002");
      await until(() => expect(restarted.restaurantNumber).toBe("1002"));
    },
  );
});

interface Moved {
  restaurantNum: string | number;
}

describe("a change of restaurant that the services have accepted", () => {
  it.each([1, 9])("is kept, even if refreshing the session fails %i times", async (times) => {
    const { store, sandbox, dialog } = await openMenuList({ restaurant: "1001" });
    sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS", times });
    expect(await store.selectRestaurant("1002")).toBe(true);
    await until(() => expect(store.restaurantNumber).toBe("1002"));
    expect(dialog.showErrorDialog).toBe(false);
    expect(sandbox.calls.to("UPDATE_LOCATION")).toHaveLength(2);
  });

  it("doesn't bring back a cleared cart if both refreshes fail", async () => {
    const { store, sandbox, cart } = await openOrder();
    await store.clearCart();
    sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS", times: 2 });
    await store.selectRestaurant("1002");
    await until(() => expect(store.restaurantNumber).toBe("1002"));
    // The response for this dish is broken, so the app looks for the dish in the cart.
    await putTogether(store, "minestrone", "bowl");
    sandbox.faults.add({ effect: "broken", endpoint: "CART", method: "POST", times: 1 });
    await store.addToCart();
    expect(cart()).toEqual([["minestrone", 1]]);
  });

  it("is repeated only once if the services keep losing their session", async () => {
    const { store, sandbox, root } = await openMenuList({ platform: located, restaurant: "1003" });
    const moves = () =>
      sandbox.calls.to("UPDATE_LOCATION").map(({ body }) => String((body as Moved).restaurantNum));
    const before = moves().length;
    // Every request starts a new session.
    sandbox.world.sessions.get = () => undefined;
    sandbox.faults.add({ effect: "slow", delay: 1 });
    await root.user.updateSession();
    await until(() => expect(moves()).toHaveLength(before + 1));
    expect(moves().at(-1)).toBe("1003");
    await new Promise((later) => setTimeout(later, 100));
    expect(moves()).toHaveLength(before + 1);
    expect(store.restaurantNumber).toBe("1003");
  });
});

describe("the search", () => {
  const open = () => openMenuList({ platform: located, restaurant: "1001" });

  it("sorts restaurants by distance, and puts those in the searched zip code first", async () => {
    const { store } = await open();
    const first = () => store.orderSettingsModel.restaurantSearchResults?.[0];
    await store.searchRestaurants(orlando.coords, true);
    const miles = store.restaurantSearchResults?.map(({ mapBoxDistance = 0 }) => mapBoxDistance);
    expect(miles).toEqual([...(miles ?? [])].sort((a, b) => a - b));
    const last = store.restaurantSearchResults?.at(-1);
    store.orderSettingsModel.locationSearchString = `in ${last?.contactDetail.address.zipCode}`;
    await store.searchRestaurants(orlando.coords);
    expect(first()?.restaurantNumber).toBe(last?.restaurantNumber);
  });

  it("keeps the state that the guest selects while the list of all restaurants loads", async () => {
    const { store } = await openMenuList({ restaurant: "1001" });
    const { orderSettingsModel: settings } = store;
    const response = store.getAllRestaurants("1001");
    settings.setSelectedLocationState("Georgia");
    await response;
    expect(settings.restaurantsByState.map(({ state }) => state)).toEqual(["Georgia"]);
  });

  it("selects the guest's own state in the list of states", async () => {
    const { store } = await openMenuList();
    const { orderSettingsModel: settings } = store;
    store.rootStore.user.currentUserLocation = orlando;
    await store.getAllRestaurants();
    await store.setStateBasedOnUserCoords();
    expect(settings.restaurantsByState.map(({ state }) => state)).toEqual(["Florida"]);
  });

  it("finds a place by its name, and stores the search", async () => {
    const { store, phone } = await open();
    await store.searchRestaurantsUsingText("New York");
    await until(() => expect(store.restaurantSearchResults?.[0]?.restaurantNumber).toBe(1007));
    const [saved] = store.orderSettingsModel.savedLocationSearchEntries;
    expect(saved.label).toBe("New York");
    await until(() =>
      expect(JSON.parse(phone.texts.local.get("RECENT_LOCATION_SEARCH_KEYS") ?? "")).toEqual([
        saved,
      ]),
    );
  });

  it("ignores older responses after a newer one", async () => {
    const { store, sandbox } = await open();
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "SEARCH_RESTAURANT", times: 2 });
    const late = [
      store.searchRestaurants({ latitude: 40.7, longitude: -74 }),
      store.getAllRestaurants(),
    ];
    await store.searchRestaurants({ latitude: 33.7, longitude: -84.4 });
    await Promise.all(late);
    const [shown] = store.orderSettingsModel.restaurantSearchResults ?? [];
    expect(shown?.restaurantNumber).toBe(1004);
  });
});

it("the guest's last three restaurants are stored, even if the stored list was broken", async () => {
  const { store, phone } = await openMenuList();
  phone.texts.local.set("MY_LOCATIONS", "[1001,");
  for (const number of ["1", 2, "3", "1", "4"]) await store.saveToMyLocations(number);
  expect(phone.texts.local.get("MY_LOCATIONS")).toBe('["4","1","3"]');
});

it("a catering delivery stays at its restaurant until the guest switches to pickup at another one", async () => {
  const platform = { PLATFORM_TYPE: PlatformType.WEB };
  const app = await openMenuList({ platform, restaurant: "1001" });
  const { root, store, sandbox, dialog } = app;
  await putTogether(store, "minestrone", "bowl");
  await store.addToCart();
  await store.onLocationTimeConfirm();
  const order = sandbox.world.orders.get(root.common.orderID ?? "");
  if (!order) throw new Error("There is no order");
  const delivery = { address1: "12 Main Street" };
  Object.assign(order, { delivery, type: ORDER_TYPES.CATERING_DELIVERY });
  await root.user.refreshSessionDetails();

  expect(await moveOrderTo(root, 1003)).toBe(false);
  expect([order.restaurant, dialog.title]).toEqual([1001, "Delivery Option Unavailable"]);
  dialog.dialogOptions?.okBtnOnClick?.();
  await until(() => expect(order).toMatchObject({ restaurant: 1003, type: 0 }));
});

it("a delivery keeps its dishes when the guest joins the waitlist of its own restaurant", async () => {
  const { root, store, sandbox, cart } = await openOrder();
  const order = sandbox.world.orders.get(root.common.orderID ?? "");
  Object.assign(order ?? {}, { type: ORDER_TYPES.TOGO_DELIVERY });
  await root.user.refreshSessionDetails();

  const join = vi.fn();
  await store.handleExternalDeliveryNotEnabled(true, true, 1001, "JW", join);
  expect(join).toHaveBeenCalledOnce();
  expect(order).toMatchObject({ type: ORDER_TYPES.TOGO_PICKUP, restaurant: 1001 });
  expect(cart()).toEqual([["minestrone", 1]]);
});
