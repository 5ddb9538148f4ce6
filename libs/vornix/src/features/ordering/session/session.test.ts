import { describe, expect, it, vi } from "vitest";
import { sentOrdersOf } from "vornix/features/checkout/submission/sent-orders";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { openMenuList, openOrder, until } from "../testing/open-menu-list";
import { followConfirmation } from "./follow-session";

type App = Awaited<ReturnType<typeof openMenuList>>;

/** Returns the guest's order in the sandbox, which tests can change. */
const orderOf = ({ sandbox }: App) => {
  const order = [...sandbox.world.orders.values()].at(-1);
  if (!order) throw new Error("The guest has no order");
  return order;
};

describe("the confirmation of restaurant and time", () => {
  it("is valid for 15 minutes", async () => {
    const app = await openOrder();
    const { orderSettingsModel: settings } = app.store;
    for (const [minutes, holds] of [
      [15, true],
      [16, false],
    ] as const) {
      orderOf(app).confirmedAt = Date.now() - minutes * 60_000;
      await app.root.user.updateSession();
      await until(() => expect(settings.locationTimeConfirmed).toBe(holds));
    }
  });

  it("clears a dine-in order once when it expires", async () => {
    const app = await openOrder();
    const { root, sandbox, store } = app;
    Object.assign(orderOf(app), { type: 5, confirmedAt: Date.now() - 3_600_000 });
    sandbox.faults.add({ effect: "refused", endpoint: "CLEAR_CART", times: 1 });
    await root.user.updateSession();
    await until(() => expect(sandbox.calls.to("CLEAR_CART")).toHaveLength(1));
    expect(store.cartItemCount).toBe(1);
    await root.user.updateSession();
    await until(() => expect(store.cartItemCount).toBe(0));
    await until(() => expect(store.isDipo).toBe(false));
    expect(sandbox.calls.to("CLEAR_CART")).toHaveLength(2);
  });

  it("doesn't clear a dine-in order that RETRY may still place", async () => {
    const app = await openOrder();
    const { root, sandbox, store } = app;
    const order = orderOf(app);
    const sentOrders = sentOrdersOf(root);
    await sentOrders.remember({ orderId: order.id });
    Object.assign(order, { type: 5, confirmedAt: Date.now() - 3_600_000 });
    await root.user.updateSession();
    await followConfirmation(store, { confirmed: true, time: order.confirmedAt });
    expect(sandbox.calls.to("CLEAR_CART")).toEqual([]);
    await sentOrders.forget(order.id);
    await root.user.updateSession();
    await until(() => expect(sandbox.calls.to("CLEAR_CART")).toHaveLength(1));
  });
});

it("a catering delivery becomes a pickup in the phone app", async () => {
  const app = await openOrder();
  Object.assign(orderOf(app), { type: 2, delivery: { address1: "1 Main Street" }, due: undefined });
  await app.root.user.updateSession();
  await until(() => expect(orderOf(app).type).toBe(0));
  await until(() => expect(app.store.orderTypeDescription).toBe("Pickup"));
  expect(app.sandbox.calls.to("LOCATION_TIME").at(-1)?.body).toMatchObject({ orderType: 0 });
});

it("all open dishes get the order's new type", async () => {
  const app = await openOrder();
  const { store } = app;
  await store.prePareMenuItemForQuickAdd(dishId("ribeye"));
  await store.prepareForCartItemEdit(store.cartModel.cartItems[0]);
  orderOf(app).type = ORDER_TYPES.ORDER_AHEAD;
  await store._loadCart();
  const { menuDetailModel, menuQuickAddModel, menuEditModel } = store;
  const open = [menuDetailModel, menuQuickAddModel, menuEditModel];
  expect(open.map((dish) => [dish.selectedProductId, dish.isDIPO])).toEqual([
    [dishId("minestrone"), true],
    [dishId("ribeye"), true],
    [dishId("minestrone"), true],
  ]);
});

it("the menu changes with the order's type, even if the cart has loaded the new type first", async () => {
  const app = await openOrder();
  const { menuListModel } = app.store;
  const before = menuListModel.categories;
  orderOf(app).type = ORDER_TYPES.ORDER_AHEAD;
  await app.store._loadCart();
  await app.root.user.updateSession();
  await until(() => expect(menuListModel.categories).not.toBe(before));
});

it("an older session is ignored if it finishes after a newer one", async () => {
  const { root, sandbox, store } = await openMenuList({ restaurant: "1001" });
  const { sessionDetails: session } = root.user;
  if (!session) throw new Error("No session");
  sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "RESTAURANT_DETAILS", times: 1 });
  const older = { ...session, restaurantDetails: { restaurantNumber: "1004" } };
  const late = store._processSessionDetails(older);
  await store._processSessionDetails(session);
  await late;
  expect(store.restaurantNumber).toBe("1001");
  expect(store.timeModel.order.session).toBe(session);
});

describe("dialogs about the order's type", () => {
  const press = ({ dialog }: App) => {
    const { okBtnOnClick } = dialog.dialogOptions ?? {};
    dialog.showErrorDialog = false;
    okBtnOnClick?.();
  };

  it("clear a dine-in order before it moves to another restaurant", async () => {
    const app = await openOrder();
    const { root, sandbox, store } = app;
    Object.assign(orderOf(app), { type: 5, confirmedAt: Date.now() });
    await root.user.updateSession();
    await until(() => expect(store.orderTypeDescription).toBe("Dine-In Pre-Order"));

    const followUp = vi.fn();
    sandbox.faults.add({ effect: "refused", endpoint: "CLEAR_CART", times: 1 });
    store.showSwitchToGoPopup({ restaurantNumber: 1002 }, followUp);
    press(app);
    await until(() => expect(app.dialog.showErrorDialog).toBe(true));
    expect(followUp).not.toHaveBeenCalled();

    store.showSwitchToGoPopup({ restaurantNumber: 1002 }, followUp);
    press(app);
    await until(() => expect(followUp).toHaveBeenCalledOnce());
    expect(orderOf(app)).toMatchObject({ type: 0, restaurant: 1002, lines: [] });
  });

  it("offer to move a delivery to a restaurant that delivers, or to switch to pickup", async () => {
    const { store, phone } = await openMenuList({ restaurant: "1001" });
    const describe = (number: string, delivers: boolean) =>
      store.handleExternalDeliveryNotEnabled(false, delivers, number);
    expect(await describe("1002", true)).toMatchObject({ title: "Update Location?" });
    expect(await describe("1002", false)).toMatchObject({ title: "Delivery Option Unavailable" });
    expect(await describe("1001", false)).toBeNull();
    expect(phone.openedRoutes.at(-1)?.path).toBe("/menu");
  });
});

it("delivery isn't offered after a switch from delivery to pickup", async () => {
  const order = await openOrder();
  const { app } = order;
  const openMenu = (type: number) => {
    orderOf(order).type = type;
    return app.restart(async (root) => {
      await root.init();
      await root.initComponent("Menu");
    });
  };
  await openMenu(ORDER_TYPES.TOGO_DELIVERY);
  await openMenu(ORDER_TYPES.TOGO_PICKUP);
  const { menuList } = app.root;
  await until(() => expect(menuList?.orderSettingsModel.isTogoDeliveryAvailable).toBe(true));
  expect(menuList?.showTogoDeliveryModal).toBe(false);
});

it("delivery is offered once for each restaurant that delivers, and never for dine-in orders", async () => {
  const { store, root } = await openMenuList({ restaurant: "1001" });
  expect(store.showTogoDeliveryModal).toBe(true);
  store.menuListModel.setOrderTypeValue(ORDER_TYPES.ORDER_AHEAD);
  expect(store.showTogoDeliveryModal).toBe(false);
  store.menuListModel.setOrderTypeValue(ORDER_TYPES.TOGO_PICKUP);
  store.orderTypeSelectionOptInModel.setKeyValueOrderTypeOptInMap(1001, true);
  expect(store.showTogoDeliveryModal).toBe(false);
  await store.selectRestaurant("1008");
  await until(() => expect(store.restaurantNumber).toBe("1008"));
  expect([store.showTogoDeliveryModal, root.appMessages.showErrorDialog]).toEqual([false, false]);
});
