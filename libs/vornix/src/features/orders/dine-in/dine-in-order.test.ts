import { describe, expect, it, vi } from "vitest";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import { noonInOrlando } from "vornix/features/checkout/testing/checkout-guest";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { putTogether } from "vornix/features/ordering/testing/open-menu-list";
import { pageStores } from "vornix/features/page-stores";
import { moveOrderTo, reserveAt } from "vornix/features/restaurants/search/choose-restaurant";
import { openPhone } from "../testing/placed-order";
import type { DineInOrder } from "./dine-in-order";

/** Opens the app with the stores for dine-in orders, and a filled-in contact. */
async function beginPreOrder(options: TestAppOptions = {}) {
  const { dineInOrder, menuList } = pageStores;
  const app = await openPhone({ ...options, factories: { dineInOrder, menuList } });
  const { root, phone, sandbox } = app;
  await root.initComponent("DineInOrder");
  const store = root.dineInOrder as DineInOrder;
  const menu = root.menuList as MenuList;
  const { contactInfoModel } = store;
  Object.assign(contactInfoModel, { fName: "Ana", lName: "Ortega", emailId: "ana@example.com" });
  contactInfoModel.phoneNumber = "(407) 555-0142";
  const type = () => root.user.sessionDetails?.orderContext.orderTypeValue;
  const dialog = () => {
    const { showErrorDialog, title, subTitles } = root.appMessages;
    return showErrorDialog ? [title, ...(subTitles ?? [])].join(": ") : null;
  };
  const press = () => {
    const { okBtnOnClick } = root.appMessages.dialogOptions ?? {};
    root.appMessages.showErrorDialog = false;
    okBtnOnClick?.();
  };
  /** Starts the order, adds a dish and opens the checkout. */
  const fillCart = async () => {
    await store.initiateDineInOrder("1001", "v1");
    await vi.waitFor(() => expect(menu.restaurantNumber).toBe("1001"));
    await vi.waitFor(() => expect(menu.loading.menuList).toBe(false));
    await putTogether(menu, "minestrone", "bowl");
    await menu.addToCart();
    await menu.onLocationTimeConfirm();
    await vi.waitFor(() => expect(menu.cartModel.noOfCartItems).toBe(1));
    await menu.doCheckout();
    await store.initDineInCheckout();
  };
  const orders = () => sandbox.calls.to("SUBMIT_ORDER", "POST");
  return { ...app, root, phone, store, menu, type, dialog, press, fillCart, orders };
}

describe("a dine-in order placed ahead", () => {
  it("keeps the phone number that a member has typed when the account reloads", async () => {
    const { root, mockSignIn, store } = await beginPreOrder();
    mockSignIn("ana@example.com");
    await root.user.doLogin();
    store.contactInfoModel.phoneNumber = "(407) 555-0199";
    await root.user.fetchAndUpdateUserProfile();
    expect(store.contactInfoModel.phoneNumber).toBe("(407) 555-0199");
  });

  it("is started, submitted once in spite of repeated presses, and confirmed", async () => {
    const { store, menu, type, fillCart, orders, phone, root, dialog } = await beginPreOrder();
    await fillCart();
    expect([type(), menu.isDipo, store.cartItemsCount]).toEqual([5, true, 1]);
    expect(phone.openedRoutes.at(-1)?.path).toBe("/order-ahead/checkout");
    await vi.waitFor(() =>
      expect(store.locationModel.location.restaurantName).toBe("Orlando Millenia"),
    );
    store.dineInOrderModel.specialInstructions = "No hurry";
    const total = store.cartOrder?.priceInfo?.total;
    await Promise.all([store.submitOrder(), store.submitOrder()]);
    await store.submitOrder();
    expect([orders().length, dialog()]).toEqual([1, null]);
    expect(orders()[0].body).toMatchObject({
      instructions: "No hurry",
      phoneNumber: "(407) 555-0142",
      emailSignupSource: null,
      requestedPickupDate: "05/01/2026",
      requestedPickupTime: "12:30 PM",
      paymentCollection: [{ inStorePayment: { amount: total } }],
    });
    const { path, params } = phone.openedRoutes.at(-1) ?? {};
    const [{ value: orderId }] = params as { value: string }[];
    expect([path, menu.cartModel.noOfCartItems]).toEqual(["/order-ahead/confirmation/", 0]);
    expect([root.refreshInProgress, store.dineInOrderModel.isOrderSubmitting]).toEqual([
      false,
      false,
    ]);
    expect(root.common.orderID).not.toBe(orderId);

    await store.getLastOrderData(orderId);
    const { priceInfo, userFullName, cartItems } = store.dineInConfirmationModel;
    expect([priceInfo.orderTotal, userFullName, cartItems.length]).toEqual([
      total,
      "Ana Ortega",
      1,
    ]);
  });

  it("is submitted without the last one's instructions and consent to offers", async () => {
    const { store, fillCart, orders } = await beginPreOrder();
    const { dineInOrderModel: model } = store;
    const choices = { specialInstructions: "Birthday cake at 7", splOffer: true };
    await fillCart();
    Object.assign(model, choices);
    await store.initDineInCheckout();
    expect(model).toMatchObject(choices);
    await store.submitOrder();
    await fillCart();
    await store.submitOrder();
    const sent = orders().map(({ body }) => body as object);
    expect(sent).toMatchObject([
      { instructions: "Birthday cake at 7", brandOptin: true },
      { brandOptin: false },
    ]);
    expect(sent[1]).not.toHaveProperty("instructions");
  });

  it.each([
    ["keeps its instructions", undefined, "Birthday cake at 7"],
    ["begins without those of an order that the guest has given up", "last", undefined],
  ])("%s after a restart", async (_, orderId, specialInstructions) => {
    const app = await beginPreOrder();
    await app.fillCart();
    const { dineInOrderModel: model } = app.store;
    model.specialInstructions = "Birthday cake at 7";
    if (orderId) model.orderId = orderId;
    await app.restart(async (root) => {
      await root.init();
      await root.initComponent("DineInOrder");
      await root.dineInOrder?.initDineInCheckout();
      expect(root.dineInOrder?.dineInOrderModel).toMatchObject({ specialInstructions });
    });
  });

  it("stays a dine-in order if the phone's clock is an hour ahead", async () => {
    const now = noonInOrlando.getTime() - 3_600_000;
    const { store, fillCart, orders, sandbox } = await beginPreOrder({ now });
    await fillCart();
    await store.submitOrder();
    const [{ body }] = orders();
    const { orderId } = body as { orderId: string };
    expect(sandbox.world.orders.get(orderId)).toMatchObject({ type: 5, lines: [{}] });
  });

  it("is confirmed even if its response is broken and the session can't be refreshed", async () => {
    const { store, fillCart, orders, phone, root, sandbox, dialog } = await beginPreOrder();
    await fillCart();
    const { orderID } = root.common;
    sandbox.faults.add({ effect: "broken", endpoint: "SUBMIT_ORDER", as: "half", times: 1 });
    sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS", times: 1 });
    await store.submitOrder();
    expect([orders().length, dialog()]).toEqual([1, null]);
    expect(phone.openedRoutes.at(-1)).toEqual({
      path: "/order-ahead/confirmation/",
      params: [{ name: "orderId", value: orderID }],
    });
    expect(root.common.orderID).not.toBe(orderID);
  });

  it("is confirmed once a look-up finds it, and keeps an earlier order's check-in", async () => {
    const { store, fillCart, phone, sandbox, dialog } = await beginPreOrder();
    await fillCart();
    phone.texts.local.set("POS_TOKEN", "earlier");
    vi.useFakeTimers({ now: noonInOrlando });
    sandbox.faults.add({ effect: "abandoned", endpoint: "SUBMIT_ORDER", delay: 50_000 });
    void store.submitOrder();
    await vi.advanceTimersByTimeAsync(40_000);
    expect(dialog()).toMatch("Not Confirmed Yet");
    await vi.advanceTimersByTimeAsync(60_000);
    expect([dialog(), phone.openedRoutes.at(-1)?.path]).toEqual([
      null,
      "/order-ahead/confirmation/",
    ]);
    expect(phone.texts.local.get("POS_TOKEN")).toBe("earlier");
  });

  it.each(["lost", "doubled"] as const)(
    "is confirmed even if a resent copy is rejected: %s",
    async (effect) => {
      const { root, store, fillCart, phone, sandbox, dialog } = await beginPreOrder();
      await fillCart();
      vi.useFakeTimers({ now: noonInOrlando });
      sandbox.world.resubmitError = { code: "sessionExpired", message: "Expired.", status: 400 };
      sandbox.faults.add({ effect, endpoint: "SUBMIT_ORDER", times: 1 });
      void store.submitOrder();
      await vi.advanceTimersByTimeAsync(1_000);
      root.network.flush();
      await vi.advanceTimersByTimeAsync(1_000);
      const page = phone.openedRoutes.at(-1)?.path;
      expect([dialog(), page]).toEqual([null, "/order-ahead/confirmation/"]);
    },
  );

  it("appears among a member's past orders right after it is placed", async () => {
    const { root, menu, mockSignIn, store, fillCart } = await beginPreOrder();
    mockSignIn("ana@example.com");
    await root.user.doLogin();
    const orders = () => menu.orderHistoryModel.userProfileOrders.map(({ orderId }) => orderId);
    await vi.waitFor(() => expect(orders()).toHaveLength(2));
    await fillCart();
    const { orderID } = root.common;
    await store.submitOrder();
    await vi.waitFor(() => expect(orders()).toContain(orderID));
    expect(orders()).toHaveLength(3);
  });

  it("is confirmed even if the session can't be refreshed", async () => {
    const { store, fillCart, phone, sandbox } = await beginPreOrder();
    await fillCart();
    vi.useFakeTimers({ now: noonInOrlando });
    sandbox.faults.add({ effect: "silent", endpoint: "INIT_DETAILS" });
    void store.submitOrder();
    await vi.advanceTimersByTimeAsync(15_000);
    expect(phone.openedRoutes.at(-1)?.path).toBe("/order-ahead/confirmation/");
  });

  it("can be submitted again after a rejection", async () => {
    const { store, fillCart, sandbox, dialog, phone } = await beginPreOrder();
    await fillCart();
    const refusal = { code: "OrderService-605", message: "The kitchen has closed.", status: 400 };
    sandbox.faults.add({ effect: "refused", endpoint: "SUBMIT_ORDER", times: 1, ...refusal });
    await store.submitOrder();
    expect(dialog()).toBe("Order Submit Failed: The kitchen has closed.");
    await store.submitOrder();
    expect(phone.openedRoutes.at(-1)?.path).toBe("/order-ahead/confirmation/");
  });

  it.each([
    ["moved it to another restaurant", { restaurant: 1003 }],
    ["made it a pickup", { type: 0 }],
  ])("isn't submitted if another device has %s", async (_, change) => {
    const { store, fillCart, sandbox, orders, dialog, press, phone } = await beginPreOrder();
    await fillCart();
    const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
    Object.assign(order ?? {}, change);
    await store.submitOrder();
    expect([orders(), dialog()]).toEqual([[], expect.stringMatching("Order Not Sent")]);
    press();
    expect(phone.openedRoutes.at(-1)?.path).toBe("/Cart");
  });

  it("can be submitted again with its new total if another device has added a dish", async () => {
    const { store, fillCart, sandbox, dialog, phone } = await beginPreOrder();
    await fillCart();
    const [line] = sandbox.world.orders.get(store.cartOrder?.orderId ?? "")?.lines ?? [];
    line.quantity = 2;
    await store.submitOrder();
    expect(dialog()).toBe("Order Submit Failed: The payment doesn't cover the order.");
    await vi.waitFor(() => expect(store.cartItemsCount).toBe(2));
    await store.submitOrder();
    expect(phone.openedRoutes.at(-1)?.path).toBe("/order-ahead/confirmation/");
  });

  it("isn't submitted while the contact is incomplete", async () => {
    const { store, fillCart, orders, dialog, press } = await beginPreOrder();
    await fillCart();
    store.contactInfoModel.lName = "O";
    await store.submitOrder();
    expect(dialog()).toBe("Missing Details: Please enter all highlighted fields.");
    expect([orders(), store.submitCount]).toEqual([[], 0]);
    press();
    expect(store.submitCount).toBe(1);
  });
});

describe("starting a dine-in order", () => {
  it("ends the search for a restaurant, which would open again over the menu", async () => {
    const { store, menu } = await beginPreOrder();
    const { orderSettingsModel: settings } = menu;
    settings.showRestaurantSearchModal = true;
    await store.initiateDineInOrder("1001");
    expect(settings.showRestaurantSearchModal).toBe(false);
  });

  it.each(["America/Los_Angeles", "Asia/Tokyo"])(
    "a second start continues the same order on a phone in %s",
    async (zone) => {
      vi.stubEnv("TZ", zone);
      const { store, menu, sandbox, root } = await beginPreOrder();
      menu.timeModel.selectedCalendarDate = new Date(2026, 4, 4);
      await Promise.all([store.initiateDineInOrder("1001"), store.initiateDineInOrder("1001")]);
      vi.unstubAllEnvs();
      const [first, second] = sandbox.calls.to("INIT_DINE_IN_ORDER").map(({ query }) => query);
      expect([first.orderId, second.orderId]).toEqual([undefined, root.common.orderID]);
      const { actualPickupDate, actualPickupTime } = root.user.sessionDetails?.orderContext ?? {};
      expect([actualPickupDate, actualPickupTime]).toEqual(["05/01/2026", "12:30 PM"]);
    },
  );

  it("leaves a member's to-go dishes in their own order", async () => {
    const { root, mockSignIn, store, menu, type, sandbox } = await beginPreOrder();
    mockSignIn("ana@example.com");
    await root.user.doLogin();
    await menu.selectRestaurant("1001");
    await putTogether(menu, "minestrone", "bowl");
    await menu.addToCart();
    await menu.onLocationTimeConfirm();
    await vi.waitFor(() => expect(menu.cartModel.noOfCartItems).toBe(1));
    await store.initiateDineInOrder("1001", "v1");
    await vi.waitFor(() => expect(menu.cartModel.noOfCartItems).toBe(0));
    const order = sandbox.world.orders.get(root.common.orderID ?? "");
    expect([type(), order?.type, order?.visitId]).toEqual([5, 5, "v1"]);
  });

  it.each([
    ["ORDER_AHEAD_NOT_AVAILABLE", "Order Ahead Not Available", "/home"],
    ["DIN500", "Something went wrong", "/home"],
  ])("a rejected start shows the reason: %s", async (code, title, path) => {
    const { store, sandbox, dialog, press, phone, type } = await beginPreOrder();
    sandbox.faults.add({ effect: "refused", endpoint: "INIT_DINE_IN_ORDER", code });
    await store.initiateDineInOrder("1001");
    expect([dialog()?.split(":")[0], type()]).toEqual([title, 0]);
    press();
    expect(phone.openedRoutes.at(-1)?.path).toBe(path);
  });

  it.each([
    ["INIT_DINE_IN_ORDER", "1003", 1],
    ["INIT_DINE_IN_ORDER", "1001", 0],
    // The order has already moved to 1003 when this call is rejected.
    ["LOCATION_TIME", "1003", 0],
  ] as const)(
    "if %s says that restaurant %s is closed, leaves %i of the dishes for 1001",
    async (endpoint, closed, dishes) => {
      const redirectToURL = vi.fn();
      const { store, sandbox, fillCart, dialog, press, menu } = await beginPreOrder({
        platform: { redirectToURL },
      });
      await fillCart();
      sandbox.faults.add({ effect: "refused", endpoint, code: "CRT473", times: 1 });
      await store.initiateDineInOrder(closed);
      expect(dialog()).toContain("Restaurant is closed.");
      press();
      await vi.waitFor(() => expect(redirectToURL).toHaveBeenCalledWith("/menu"));
      expect(menu.cartModel.noOfCartItems).toBe(dishes);
    },
  );
});

it("switching to pickup clears the cart, and keeps the dine-in order if that fails", async () => {
  const { store, menu, type, fillCart, sandbox, dialog } = await beginPreOrder();
  await fillCart();
  const { dineInOrderModel: model } = store;
  model.setSwitchFromDineInMessageVisibility(true);
  sandbox.faults.add({ effect: "refused", endpoint: "CLEAR_CART", times: 1 });
  await store.dineInToPickupSwitch();
  expect([type(), model.isSwitchFromDineInMessageVisible]).toEqual([5, false]);
  expect(dialog()).toContain("omething went wrong");
  await Promise.all([store.dineInToPickupSwitch(), store.dineInToPickupSwitch()]);
  expect([type(), sandbox.calls.to("CLEAR_CART").length]).toEqual([0, 2]);
  await vi.waitFor(() => expect(menu.orderSettingsModel.orderType).toBe(0));
  expect(menu.cartModel.noOfCartItems).toBe(0);
});

it("switching to pickup moves the order to the restaurant that the guest has just chosen", async () => {
  const { store, root, menu, type, dialog } = await beginPreOrder();
  await store.initiateDineInOrder("1001", "v1");
  await vi.waitFor(() => expect(menu.restaurantNumber).toBe("1001"));
  await moveOrderTo(root, 1002);
  const { dineInOrderModel: model } = store;
  expect([model.isSwitchFromDineInMessageVisible, menu.restaurantNumber]).toEqual([true, "1001"]);
  await store.dineInToPickupSwitch();
  await vi.waitFor(() => expect([type(), menu.restaurantNumber]).toEqual([0, "1002"]));
  expect([model.isSwitchFromDineInMessageVisible, dialog()]).toEqual([false, null]);
});

it("a reservation at another restaurant first asks whether to end the dine-in order", async () => {
  const { store, root, menu, type, press, phone } = await beginPreOrder();
  await store.initiateDineInOrder("1001", "v1");
  await vi.waitFor(() => expect(menu.restaurantNumber).toBe("1001"));
  await reserveAt(root, 1002);
  press();
  await vi.waitFor(() => expect(phone.openedRoutes.at(-1)?.path).toBe("/ReserveTable"));
  expect([type(), menu.restaurantNumber]).toEqual([0, "1002"]);
});

it("without an order, the checkout reloads the app and the confirmation opens the menu", async () => {
  const { store, root, phone } = await beginPreOrder();
  const reloads = vi.spyOn(root, "reloadApp").mockResolvedValue();
  await store.initDineInCheckout();
  expect([reloads.mock.calls.length, store.dineInOrderModel.isCheckoutPageLoading]).toEqual([
    1,
    false,
  ]);
  await store.getLastOrderData("");
  expect(phone.openedRoutes.at(-1)?.path).toBe("/menu");
});
