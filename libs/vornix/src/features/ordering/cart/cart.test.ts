import { observe } from "mobx";
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { baconPotato, openMenuList, putTogether, until } from "../testing/open-menu-list";
import { sendDish } from "./add-dish";

async function openCart() {
  const app = await openMenuList({ restaurant: "1001" });
  const { store } = app;
  await putTogether(store, "ribeye", "12-oz", ["temperature:rare", ...baconPotato]);
  await store.addToCart();
  await store.onLocationTimeConfirm();
  await until(() => expect(app.cart()).toHaveLength(1));
  return { ...app, steak: app.cart()[0] };
}

describe("the cart", () => {
  it("adds a double-tapped dish once, and two different dishes both", async () => {
    const { store, cart, steak } = await openCart();
    const tap = (dish: string) => store.addRecommendedItemToCart(dishId(dish), true);
    const taps = [tap("garlic-breadsticks"), tap("onion-rings"), tap("garlic-breadsticks")];
    await Promise.all(taps);
    expect(cart()[0]).toEqual(steak);
    expect(cart().slice(1).sort()).toEqual([
      ["garlic-breadsticks", 1],
      ["onion-rings", 1],
    ]);
  });

  it("gets a dish as it was when the guest pressed the button, even if it has reloaded since", async () => {
    const { store, cart } = await openMenuList({ restaurant: "1001" });
    await putTogether(store, "grilled-salmon", "regular", ["first-side:rice-pilaf"]);
    await store.addToCart();
    await store.loadMenuDetail(dishId("grilled-salmon"));
    expect(store.menuDetailModel.selectedIds).toEqual(["first-side:french-fries"]);
    await store.onLocationTimeConfirm();
    expect(cart()).toEqual([["grilled-salmon", 1, "first-side:rice-pilaf"]]);
  });

  it("copies or removes one line for a double tap", async () => {
    const { store, cart, steak } = await openCart();
    const tap = () => store.duplicateCartItem(store.cartModel.cartItems[0]);
    await Promise.all([tap(), tap()]);
    expect(cart()).toEqual([steak, steak]);
    const [row] = store.cartModel.cartItems;
    await Promise.all([store.deleteCartItem(row), store.deleteCartItem(row)]);
    expect(cart()).toEqual([steak]);
    expect(await store.clearCart()).toBe(true);
    expect(store.cartItemCount).toBe(0);
  });

  it("stays empty after a signed-in guest has cleared it", async () => {
    const app = await openMenuList({ restaurant: "1001", login: "ana@example.com" });
    const { store, root, cart } = app;
    store.orderSettingsModel.setLocationTimeConfirmData(true);
    await store.addRecommendedItemToCart(dishId("onion-rings"), true);
    expect(cart()).toHaveLength(1);
    await store.clearCart();
    await root.user.updateSession();
    expect(store.cartItemCount).toBe(0);
  });

  it("accepts no dishes beside gift cards until they are cleared", async () => {
    const { store, root, sandbox, cart } = await openCart();
    const order = [...sandbox.world.orders.values()].at(-1);
    Object.assign(order ?? {}, { type: 1 });
    await root.user.updateSession();
    await until(() => expect(store.cartModel.isOrderTypeGiftCard).toBe(true));
    await store.addRecommendedItemToCart(dishId("garlic-breadsticks"), true);
    expect(store.cartModel.isGiftCardPresentMessageVisible).toBe(true);
    expect(cart()).toHaveLength(1);

    await store.clearCart();
    expect(store.cartModel.orderType).toBe(0);
    await store.addRecommendedItemToCart(dishId("garlic-breadsticks"), true);
    await store.addRecommendedItemToCart(dishId("onion-rings"), true);
    expect(cart()).toHaveLength(2);
  });
});

it.each([
  ["refused", ["garlic-breadsticks"]],
  ["broken", ["onion-rings", "garlic-breadsticks"]],
] as const)(
  "more dishes can be added after the first one's request was %s",
  async (effect, expected) => {
    const { store, root, sandbox, cart } = await openMenuList({ restaurant: "1001" });
    const { sessionDetails: session } = root.user;
    if (!session) throw new Error("No session");
    root.user.sessionDetails = {
      ...session,
      orderContext: { ...session.orderContext, orderId: "" },
    };
    sandbox.faults.add({ effect, endpoint: "CART", method: "POST", times: 1 });
    const add = (code: string) => {
      const productId = dishId(code);
      const place = { fromPage: "menu", addedFrom: "menu-list" } as const;
      return sendDish(store, { productId, skuId: `${productId}/regular`, quantity: 1, ...place });
    };
    await add("onion-rings").catch(() => {});
    await add("garlic-breadsticks");
    expect(cart().map(([dish]) => dish)).toEqual(expected);
    const lookedUp = sandbox.calls.to("CART_ORDER_DETAILS").map(({ query }) => query.orderId);
    expect(lookedUp).not.toContain(undefined);
  },
);

it.each([
  ["lost", 2, false],
  ["unreachable", 1, true],
] as const)(
  "after a rejected RETRY, the dish is looked up in the cart: %s",
  async (effect, lines, isTold) => {
    const { store, root, sandbox, cart, dialog } = await openCart();
    const call = { endpoint: "CART", method: "POST", times: 1 } as const;
    root.network.enableNetworkRetryOnError = true;
    sandbox.faults.add({ ...call, effect });
    sandbox.faults.add({ ...call, effect: "refused", status: 400, code: "CRT499", message: "No." });
    const adding = store.addRecommendedItemToCart(dishId("onion-rings"), true);
    await until(() => expect(root.network.networkFailed).toBe(true));
    root.network.flush();
    await adding;
    expect([cart().length, dialog.subTitles?.[0] === "No."]).toEqual([lines, isTold]);
  },
);

describe("a dish whose request has timed out at a gateway", () => {
  const setUp = async (delay: number) => {
    const app = await openCart();
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
    onTestFinished(() => void vi.useRealTimers());
    const fault = { effect: "abandoned", status: 504, endpoint: "CART", method: "POST" } as const;
    const giveUp = () => app.sandbox.faults.add({ ...fault, delay, times: 1 });
    giveUp();
    const press = async (work: () => Promise<unknown>) => {
      const pressed = work();
      await vi.advanceTimersByTimeAsync(7000);
      await pressed;
      return app.cart().map(([dish]) => dish);
    };
    const add = () => press(() => app.store.addRecommendedItemToCart(dishId("onion-rings"), true));
    return { ...app, giveUp, press, add };
  };

  it("is found in the cart a moment later", async () => {
    const { add, dialog, root } = await setUp(1500);
    const isBusy: boolean[] = [];
    onTestFinished(
      observe(root, "refreshInProgress", ({ newValue }) => void isBusy.push(newValue)),
    );
    expect(await add()).toEqual(["ribeye", "onion-rings"]);
    expect([dialog.showErrorDialog, isBusy]).toEqual([false, [true, false]]);
  });

  it("isn't reported as failed, and a message shows once it is in the cart", async () => {
    const { add, dialog, store } = await setUp(8000);
    expect(await add()).toEqual(["ribeye"]);
    expect([dialog.showErrorDialog, dialog.title]).toEqual([true, "Not Confirmed Yet"]);
    await vi.advanceTimersByTimeAsync(4000);
    const { cartModel } = store;
    expect([dialog.showErrorDialog, cartModel.isItemAddedToCartMessageVisible]).toEqual([
      false,
      true,
    ]);
    expect(cartModel.noOfCartItems).toBe(2);
    expect(await add()).toEqual(["ribeye", "onion-rings", "onion-rings"]);
  });

  it("is added once, even if the guest tries again before it is in the cart", async () => {
    const { add } = await setUp(8000);
    await add();
    expect(await add()).toEqual(["ribeye", "onion-rings"]);
    expect(await add()).toEqual(["ribeye", "onion-rings", "onion-rings"]);
  });

  it("is copied once, even if the guest tries to copy it again", async () => {
    const { press, store } = await setUp(8000);
    const copy = () => press(() => store.duplicateCartItem(store.cartModel.cartItems[0]));
    expect(await copy()).toEqual(["ribeye"]);
    expect(await copy()).toEqual(["ribeye", "ribeye"]);
  });

  it("can be copied once it is in the cart", async () => {
    const { add, store, press } = await setUp(6500);
    await add();
    await press(() => store._loadCart());
    const copy = () => store.duplicateCartItem(store.cartModel.cartItems[1]);
    expect(await press(copy)).toEqual(["ribeye", "onion-rings", "onion-rings"]);
  });

  it("can be added again after an earlier one was removed", async () => {
    const { add, store, giveUp, press } = await setUp(6500);
    await add();
    await press(() => store._loadCart());
    giveUp();
    await press(() => store.duplicateCartItem(store.cartModel.cartItems[1]));
    await press(() => store._loadCart());
    const remove = () => store.deleteCartItem(store.cartModel.cartItems[1]);
    expect(await press(remove)).toEqual(["ribeye", "onion-rings"]);
    expect(await add()).toEqual(["ribeye", "onion-rings", "onion-rings"]);
  });
});

describe("the page of a dish", () => {
  it("shows the dish that was opened last", async () => {
    const { store, sandbox } = await openMenuList({ restaurant: "1001" });
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "MENU_ITEM_DETAILS", times: 1 });
    const late = store.loadMenuDetail(dishId("minestrone"));
    await store.loadMenuDetail(dishId("ribeye"));
    await late;
    expect(store.menuDetailModel.selectedProductId).toBe(dishId("ribeye"));
    expect(store.menuDetailModel.isMenuItemLoading).toBe(false);
    expect(store.breadCrumbLinks.categoryName.name).not.toBe("");
  });

  it("links to the dish's own category, also after another dish", async () => {
    const { store } = await openMenuList({ restaurant: "1001" });
    await store.loadMenuDetail(dishId("minestrone"));
    store.menuDetailModel.selectedItemSlug = store.menuDetailModel.menuItem.breadCrumbSlug ?? "";
    const { link } = store.breadCrumbLinks.categoryName;
    await store.loadMenuDetail(dishId("ribeye"));
    expect(store.breadCrumbLinks.categoryName.link).not.toBe(link);
  });

  it("keeps the guest's input while another dish is added", async () => {
    const { store, cart } = await openCart();
    await putTogether(store, "minestrone", "bowl");
    const input = { specialInstructions: "No nuts", label: "Ana", quantity: 3 };
    Object.assign(store.menuDetailModel, input);
    await store.addRecommendedItemToCart(dishId("onion-rings"), true);
    expect(cart()).toHaveLength(2);
    expect(store.menuDetailModel).toMatchObject(input);
  });

  it("never shows the recommendations of an earlier dish", async () => {
    const { store, sandbox } = await openMenuList({ restaurant: "1001" });
    const { menuDetailModel: page } = store;
    await store.loadMenuDetail(dishId("ribeye"));
    await until(() => expect(page.recommendations).not.toEqual([]));
    sandbox.faults.add({ effect: "refused", endpoint: "RECOMMENDATION_LIST_API" });
    await store.loadMenuDetail(dishId("minestrone"));
    expect(page.recommendations).toEqual([]);
  });
});

describe("the checkout of a delivery", () => {
  const openDelivery = async () => {
    const app = await openCart();
    const order = [...app.sandbox.world.orders.values()].at(-1);
    Object.assign(order ?? {}, { type: 6, delivery: { address1: "1 Main Street" } });
    await app.root.user.updateSession();
    await until(() => expect(app.store.orderSettingsModel.isTogoDeliveryOrder).toBe(true));
    return app;
  };

  it("sends the time at which the driver comes", async () => {
    const { store, sandbox, phone } = await openDelivery();
    await store.tryCheckout();
    expect(sandbox.calls.to("INITIATE_CHECKOUT").at(-1)?.body).toMatchObject({
      pickupDate: "05/01/2026",
      pickupTime: "12:30 PM",
    });
    expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout");
  });

  it("sends a time of today if the cart has been open since yesterday", async () => {
    const { store, sandbox } = await openDelivery();
    vi.setSystemTime(Date.now() + 24 * 60 * 60_000);
    onTestFinished(() => void vi.useRealTimers());
    await store.tryCheckout();
    const { pickupDate } = (sandbox.calls.to("INITIATE_CHECKOUT").at(-1)?.body ?? {}) as {
      pickupDate?: string;
    };
    expect(pickupDate).toBe("05/02/2026");
  });

  it("first asks for another time if the chosen one is over", async () => {
    const { store, sandbox, root, phone } = await openDelivery();
    const order = sandbox.world.orders.get(root.common.orderID ?? "");
    Object.assign(order ?? {}, { scheduled: true, due: Date.now() - 60_000 });
    await root.user.updateSession();
    await store.tryCheckout();
    expect(phone.openedRoutes.at(-1)?.path).toBe("/delivery/togo-delivery-address");
    expect(sandbox.calls.to("INITIATE_CHECKOUT")).toEqual([]);
  });

  it("shows only the delivery's pop-up if it is rejected", async () => {
    const { store, sandbox, root, dialog } = await openDelivery();
    const refusal = { effect: "refused", status: 400, code: "CRT448" } as const;
    sandbox.faults.add({ ...refusal, endpoint: "INITIATE_CHECKOUT" });
    await store.tryCheckout();
    await until(() => expect(root.common.deliveryErrorPopUp).toBe(1));
    await new Promise((shown) => setTimeout(shown));
    expect(dialog.showErrorDialog).toBe(false);
  });

  it("first asks for the address, which a change of restaurant has removed", async () => {
    const { store, sandbox, phone } = await openDelivery();
    await store.switchBetweenExternalDeliveryEnabledLocations("1003");
    await putTogether(store, "minestrone", "bowl");
    await store.addToCart();
    phone.openedRoutes.length = 0;
    await store.tryCheckout();
    expect(phone.openedRoutes.map(({ path }) => path)).toEqual(["/delivery/togo-delivery-address"]);
    expect(sandbox.calls.to("INITIATE_CHECKOUT")).toEqual([]);
  });

  it("doesn't start without a time", async () => {
    const { store, sandbox, root } = await openDelivery();
    sandbox.faults.add({ effect: "refused", endpoint: "PICKUP_TIMES", times: 1 });
    await store.tryCheckout();
    expect(sandbox.calls.to("INITIATE_CHECKOUT")).toEqual([]);
    expect(root.common.deliveryErrorPopUp).toBe(1);
  });
});
