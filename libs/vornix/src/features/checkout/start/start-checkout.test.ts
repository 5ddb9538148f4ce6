import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { PlatformType } from "vornix/foundation/platform-type";
import type { Checkout } from "../checkout";
import { orderRequest } from "../request/order-request";
import {
  beginCheckout,
  fillCart,
  noonInOrlando,
  openCheckout,
  openShop,
  press,
  soon,
  storesWithoutMenu,
  waysToPay,
} from "../testing/checkout-guest";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

describe("the start of a checkout", () => {
  it("loads the order, its restaurant and the guest's contact details", async () => {
    const app = await beginCheckout();
    app.mockSignIn("ana@example.com");
    await app.root.user.doLogin();
    await fillCart(app, "pickup");
    await app.root.initComponent("Checkout", true);
    const { store, payment } = app;
    expect([payment.flow, payment.isPayPalEnabled]).toEqual(["CHECKOUT", true]);
    expect(payment.orderTotal).toBe(store.cartOrder?.priceInfo?.total);
    expect(payment.creditCardInfo.fullAVSEnabled).toBe(true);
    expect(store.contactInfoModel.phoneNumber).toBe("(407) 555-0142");
    await soon(() =>
      expect(store.locationModel.location).toMatchObject({
        resturantNumber: "1001",
        state: "FL",
        zip: expect.stringMatching(/^\d{5}$/),
      }),
    );
  });

  it("restores what a guest has typed for an earlier order, but not what an account has filled in", async () => {
    const app = await openShop({ factories: storesWithoutMenu });
    onTestFinished(() => app.root.clearAll());
    await fillCart(app, "curbside");
    await openCheckout(app, "curbside");
    const typed = { firstName: "Ana", phoneAtCar: "(407) 555-0142", vehicle: "SUV" };
    const nextForm = async () => {
      await fillCart(app, "curbside");
      await app.root.initComponent("Checkout", true);
      const { contactInfoModel: contact, pickupInfoModel: pickup } = app.root.checkout as Checkout;
      const { curbSideMobile: phoneAtCar, vehicleType: vehicle } = pickup;
      return { firstName: contact.fName, phoneAtCar, vehicle };
    };
    const signIn = () => {
      app.mockSignIn("leo@example.com");
      return app.root.user.doLogin();
    };
    await app.restart();
    await signIn();
    await app.root.user.logout();
    expect(await nextForm()).toEqual(typed);
    await signIn();
    expect(await nextForm()).toMatchObject({ firstName: "Leo" });
    await app.restart();
    await app.root.user.logout();
    expect(await nextForm()).toEqual({ vehicle: "SUV" });
  });

  it("accepts a card even if changes of the account's cards have used up their keys", async () => {
    const app = await openShop({ factories: storesWithoutMenu });
    onTestFinished(() => app.root.clearAll());
    await fillCart(app, "pickup");
    runInAction(() => {
      const account = { flow: PaymentFlow.PROFILE, orderSessionRSARetryCount: 0 };
      Object.assign(app.root.orderPayment ?? {}, account, { isCCPaymentDisabled: true });
    });
    const checkout = await openCheckout(app, "pickup");
    waysToPay["new card"].choose(checkout);
    expect(await press(checkout, waysToPay["new card"])).toMatchObject({ status: "SUCCESS" });
  });

  it("forgets who picks up a member's orders once the member has signed out", async () => {
    const app = await openShop({ factories: storesWithoutMenu });
    onTestFinished(() => app.root.clearAll());
    app.mockSignIn("ana@example.com");
    await app.root.user.doLogin();
    await fillCart(app, "pickup");
    const { store } = await openCheckout(app, "pickup");
    Object.assign(store.pickupInfoModel, { isPickingOrder: true, pickupPerson: "Leo" });
    await app.restart();
    await app.root.user.logout();
    await fillCart(app, "pickup");
    const { pickupInfoModel: next } = (await openCheckout(app, "pickup")).store;
    expect([next.isPickingOrder, next.pickupPerson]).toEqual([false, undefined]);
  });

  it("shows an error if a request fails, and reloads the app when the error is closed", async () => {
    const { store, sandbox, root, dialog, answer } = await beginCheckout();
    sandbox.faults.add({ effect: "refused", endpoint: "CHECKOUT_INIT" });
    store.cartOrder = null;
    await store.init();
    expect(dialog()).toBe("Checkout: Something went wrong. Please try again.");
    expect(store.cartOrder).not.toBeNull();

    const details = { effect: "refused", endpoint: "CART_ORDER_DETAILS" } as const;
    sandbox.faults.add({ ...details, status: 200, body: { response: {} }, times: 1 });
    await store.init();
    expect(dialog()).toBe("Cart: Invalid State. Please Go Back.");

    sandbox.faults.add({ ...details, message: "Gone" });
    await store.init();
    expect(dialog()).toBe("Unexpected Error: Gone");
    answer();
    expect(root.checkout).toBeNull();
  });

  it("uses the menu's restaurant if the restaurant's details can't be loaded", async () => {
    const app = await openShop();
    onTestFinished(() => app.root.clearAll());
    await app.root.menuList?.selectRestaurant("1001");
    app.sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS", status: 503 });
    await fillCart(app, "pickup");
    const { store } = await openCheckout(app, "pickup");
    const restaurantName = "Orlando Millenia";
    await soon(() => expect(store.locationModel.location).toMatchObject({ restaurantName }));
  });

  it("reloads the app and opens the cart if the order has no check at the restaurant", async () => {
    const { store, sandbox, root, phone, dialog } = await beginCheckout();
    const { checkoutAttributes } = store;
    for (const order of sandbox.world.orders.values()) order.checkoutAt = undefined;
    await store.init();
    expect(store.checkoutAttributes).toBe(checkoutAttributes);
    expect([root.checkout, dialog()]).toEqual([null, null]);
    await vi.waitFor(() => expect(phone.openedRoutes.at(-1)?.path).toBe("/Cart"));
  });

  it.each([
    ["app", PlatformType.APP],
    ["site", PlatformType.WEB],
  ])("doesn't leave the page until an open dialog is closed (%s)", async (_, PLATFORM_TYPE) => {
    const ways: string[] = [];
    const go = (address?: string | null) => void ways.push(String(address));
    const platform = { PLATFORM_TYPE, navigateToRoute: go, redirectToURL: go };
    const { store, sandbox, root } = await beginCheckout("pickup", { platform });
    for (const order of sandbox.world.orders.values()) order.checkoutAt = undefined;
    root.appMessages.showError("Session Expired");
    void store.init();
    await new Promise((next) => setTimeout(next, 300));
    expect([ways, root.appMessages.showErrorDialog]).toEqual([[], true]);
    root.appMessages.showErrorDialog = false;
    await vi.waitFor(() => expect(ways).toHaveLength(1));
  });

  it("disables cards if the order is locked for suspected fraud", async () => {
    const { store, payment, sandbox } = await beginCheckout();
    const orderContext = { checkCreated: true, orderLockedForFraudSuspicion: true };
    const body = { response: { orderContext, paymentMethods: "PAY_REST" } };
    sandbox.faults.add({ effect: "refused", endpoint: "CHECKOUT_INIT", status: 200, body });
    await store.init();
    expect([payment.isCCPaymentDisabled, payment.activePaymentTab]).toEqual([true, "payatrest"]);
  });

  it("keeps the confirmed age while its page is open, as long as the order has alcohol", async () => {
    const { store, sandbox } = await beginCheckout();
    const { ageConfirmModel: age } = store;
    const startWith = (isCartContainsAlcoholItem: boolean) => {
      const orderContext = { checkCreated: true, isCartContainsAlcoholItem };
      const body = { response: { orderContext, paymentMethods: "PAY_REST" } };
      const answer = { effect: "refused", endpoint: "CHECKOUT_INIT", status: 200 } as const;
      sandbox.faults.add({ ...answer, body, times: 1 });
      return store.init();
    };
    await startWith(true);
    expect(age.isValid).toBe(false);
    age.isAgeConfirmed = true;
    await startWith(true);
    expect([age.isOrderContainAlcoholItem, age.isValid]).toEqual([true, true]);
    await startWith(false);
    expect([age.isAgeConfirmed, age.isValid]).toEqual([false, true]);
  });

  it("clears what was chosen for the last order, except contact, silverware and bread", async () => {
    const { store, payment } = await beginCheckout();
    const { orderInstructionModel: order } = store;
    const kept = { includeSilverware: false, isBreadIncluded: false };
    const forDriver = { driverInstructions: "Gate code 1234", meetAtDoor: false };
    const extras = { plates: true, ice: true, noOfGuest: 30, quantity: 30 };
    Object.assign(order, kept, forDriver, extras, { occasionSelected: "Birthday" });
    order.specialInstructions = "No salt";
    const directions = { deliveryDriverInfo: "Through the garden", orderOfDriverInfo: "last" };
    Object.assign(store.pickupInfoModel, directions);
    store.ageConfirmModel.isOrderContainAlcoholItem = true;
    // Resets the payment store, as when the page closes.
    await payment.init();
    order.orderId = "last";
    await store.init();
    order.showSpecialInstructions = true;
    expect(order).toMatchObject({
      ...kept,
      driverInstructions: "",
      meetAtDoor: true,
      plates: false,
      ice: false,
      noOfGuest: null,
      quantity: 1,
      occasionSelected: undefined,
      specialInstructions: "",
    });
    expect(store.pickupInfoModel.deliveryDriverInfo).toBe("");
    expect(store.pickupMethodModel.pickupMethod).toBe("LOTSIDE");
    expect(store.ageConfirmModel.isValid).toBe(true);
    expect(store.contactInfoModel.fName).toBe("Ana");
  });
});

it.each([
  ["keeps the directions for a catering delivery's driver", {}, "Gate 7"],
  ["drops them if the order has moved to another street", { address1: "1 New Street" }, ""],
])("the checkout in another tab %s", async (_, to, directions) => {
  const { app, store } = await beginCheckout("catering delivery");
  store.pickupInfoModel.deliveryDriverInfo = "Gate 7";
  const order = app.sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
  Object.assign(order?.delivery ?? {}, to);
  await app.restart();
  // Each tab has its own session storage. This one has shown another address before.
  const lastAddress = JSON.stringify({ _knownStreet: "1 New Street, Orlando" });
  await app.root.platformUtil.clearSessionStorage();
  await app.root.platformUtil.saveInSessionStorage("LOCATION_MODEL", lastAddress);
  const { store: other } = await openCheckout(app, "catering delivery");
  expect(other.pickupInfoModel.deliveryDriverInfo).toBe(directions);
});

it("a catering delivery that becomes a pickup is sent without its extras", async () => {
  const app = await beginCheckout("catering delivery");
  const extras = { plates: true, heatingkit: true, bowls: true, ice: true };
  Object.assign(app.store.orderInstructionModel, extras);
  await openCheckout(app, "catering delivery");
  expect(app.store.orderInstructionModel).toMatchObject(extras);
  await fillCart(app, "pickup");
  await openCheckout(app, "pickup");
  expect(orderRequest(app.store, noonInOrlando).utensilsBean).toMatchObject({
    plateQty: 0,
    heatingKitIncluded: false,
    bowlsQty: 0,
    iceIncluded: false,
  });
});

it("a delivery that becomes a pickup gets the default pickup method", async () => {
  const { app, payment, root, store } = await beginCheckout("to-go delivery");
  await payment.init();
  await fillCart(app, "pickup");
  await root.initComponent("Checkout", true);
  expect(store.pickupMethodModel.pickupMethod).toBe("LOTSIDE");
});

it("a to-go delivery is sent without the person who picked up the last order", async () => {
  const app = await beginCheckout("pickup");
  const { pickupInfoModel: pickup } = app.store;
  Object.assign(pickup, { isPickingOrder: true, pickupPerson: "Leo" });
  await fillCart(app, "to-go delivery");
  await openCheckout(app, "to-go delivery");
  expect(pickup.isPickingOrder).toBe(false);
  expect(orderRequest(app.store, noonInOrlando).pickupName).toBe("");
});

it("instructions are kept when the guest signs in on the page or reopens it", async () => {
  const { payment, root, mockSignIn, store } = await beginCheckout();
  const { contactInfoModel: contact, orderInstructionModel: order } = store;
  Object.assign(order, { showSpecialInstructions: true, specialInstructions: "No nuts" });
  order.selectCondiment(order.condimentsList[0], true);
  mockSignIn("ana@example.com");
  await root.user.doLogin();
  contact.phoneNumber = "(407) 555-0199";
  await root.user.fetchAndUpdateUserProfile();
  await root.initComponent("Checkout", true);
  const wishes = () => [order.specialInstructions, order.selectedCondiments, contact.phoneNumber];
  expect(wishes()).toEqual(["No nuts", "Ketchup", "(407) 555-0199"]);
  await payment.init();
  await root.initComponent("Checkout", true);
  expect(wishes()).toEqual(["No nuts", "Ketchup", "(407) 555-0142"]);
});

it("special instructions are kept after a restart of the app", async () => {
  const app = await openShop({ factories: storesWithoutMenu });
  await fillCart(app, "pickup");
  const { store } = await openCheckout(app, "pickup");
  const wish = { showSpecialInstructions: true, specialInstructions: "No nuts" };
  Object.assign(store.orderInstructionModel, wish);
  await app.restart();
  await app.root.initComponent("Checkout", true);
  expect((app.root.checkout as Checkout).orderInstructionModel).toMatchObject(wish);
});

it("the name on a card fills in an empty name in the contact form", async () => {
  const { store, payment } = await beginCheckout();
  store.contactInfoModel.lName = "";
  payment.creditCardInfo.firstAndLastName = "Leo Park";
  payment.creditCardInfo.onUpdateCCName();
  const { fName, lName } = store.contactInfoModel;
  expect([fName, lName]).toEqual(["Ana", "Park"]);
});

it("a new suite invalidates the delivery's quote, and is kept until the address changes", async () => {
  const { app, store } = await beginCheckout("to-go delivery");
  const { formState, locationModel } = store;
  runInAction(() => {
    if (locationModel.deliveryAddress) locationModel.deliveryAddress.address2 = "Suite 9";
  });
  expect(formState).toMatchObject({ _isQuoteValid: false, _isQuoteUpdated: false });
  const suiteAfterRestart = async () => {
    await app.restart();
    const { store } = await openCheckout(app, "to-go delivery");
    return store.locationModel.deliveryAddress?.address2;
  };
  expect(await suiteAfterRestart()).toBe("Suite 9");

  const order = app.sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
  for (const address of [{ address2: "Suite 4" }, { address1: "1 New Street", address2: "" }]) {
    Object.assign(order?.delivery ?? {}, address);
    expect(await suiteAfterRestart()).toBe(address.address2);
  }
});

it.each([
  ["to-go delivery", { address1: "1 New Street" }],
  ["to-go delivery", { city: "Tampa" }],
  ["catering delivery", { city: "Tampa" }],
] as const)("the driver of a %s gets no instructions from before %o", async (way, to) => {
  const { app, store } = await beginCheckout(way);
  const texts = () => [
    store.orderInstructionModel.driverInstructions,
    store.pickupInfoModel.deliveryDriverInfo,
  ];
  store.orderInstructionModel.driverInstructions = "Gate 7";
  store.pickupInfoModel.deliveryDriverInfo = "Gate 7";
  await openCheckout(app, way);
  expect(texts()).toEqual(["Gate 7", "Gate 7"]);
  const order = app.sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
  Object.assign(order?.delivery ?? {}, to);
  await openCheckout(app, way);
  expect(texts()).toEqual(["", ""]);
});

it("two presses charge for a bag only once", async () => {
  const { store, payment, sandbox, dialog } = await beginCheckout();
  const before = payment.orderTotal;
  await Promise.all([store.applyBagFee(), store.applyBagFee()]);
  expect(sandbox.calls.to("APPLY_BAG_FEE", "POST")).toHaveLength(1);
  expect(payment.orderTotal).toBeGreaterThan(before);
  sandbox.faults.add({ effect: "refused", endpoint: "REMOVE_BAG_FEE", method: "DELETE" });
  await store.removeBagFee();
  expect(store.orderInstructionModel.isBagFeeSelected).toBe(true);
  expect(dialog()).toBe("Error: Something went wrong, try again later.");
});
