/*
 * Checks the data layer that AnalyticsModel builds from what its setters receive. A test makes a
 * model on an in-memory platform, feeds it carts, orders, sessions or restaurants, and then reads
 * dataLayerJSON or a single record such as the cart or the page. The model keeps state between
 * setter calls, so the order of the calls within a test is part of what it checks. Several tests
 * share one order with a single line, and its numbers lead to the expected totals.
 */
import { expect, test } from "vitest";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { replaceEnvProps } from "vornix/foundation/environment";
import { createMemoryPlatform } from "../testing/memory-platform";
import { AnalyticsModel } from "./analytics-model";

const newModel = (replaced = {}) => new AnalyticsModel(createMemoryPlatform(replaced).platform);

const session = (details: object) => details as SessionDetails;

/**
 * Two servings with 1 breadstick of their own and 2 from the sauce give 2 * (1 + 2 + 0) = 6. The
 * options cost 1.50 + 0.75 = 2.25, which leaves 12.99 - 2.25 = 10.74 for the dish alone.
 */
const line = {
  id: "c1",
  productId: "p1",
  catalogRefId: "s1",
  displayName: "Pasta",
  quantity: 2,
  breadCount: 1,
  priceInfo: { listPrice: 12.99, amount: 25.98 },
  subItem: [
    { displayName: "Sauce", unitPrice: 1.5, breadCount: 2 },
    { displayName: "Cheese", unitPrice: 0.75, breadCount: 0 },
  ],
};

const order: CommerceOrder = { orderId: "o1", orderType: 0, commerceItems: [line] };

test("At the start the data layer is complete and empty", () => {
  // The cart is compared separately because its own orderType is empty without an order, while
  // that of the layer is already "togo".
  const { cart, ...layer } = newModel().dataLayerJSON ?? {};
  expect(cart).toEqual({
    attributes: { orderSubType: "", orderType: "", pickupDate: "", pickupTime: "" },
    cartID: "",
    kvId: "",
    item: [],
    price: {
      basePrice: 0,
      currency: "USD",
      voucherCode: "",
      voucherDiscount: "",
      voucherName: "",
      voucherType: "",
    },
    totalBreadCount: 0,
  });
  // The round trip through JSON drops keys whose value is undefined, so only what would be
  // serialized is compared.
  expect(JSON.parse(JSON.stringify(layer))).toEqual({
    orderType: "togo",
    page: expect.anything(),
    product: expect.anything(),
    user: expect.anything(),
    event: [],
  });
});

test("The cart counts options and breadsticks by the quantity", () => {
  const model = newModel();
  // The first two parts of the slug become the subcategories, and "long" is dropped.
  model.menuListMap = { p1: { breadCrumbSlug: "entrees/pasta/long" } };
  model.setCartData({ ...order, orderNumber: "123" });
  // This cart has no order number, so cartID must still hold the "123" of the cart before it.
  model.setCartData(order);
  expect(model.cart).toMatchObject({
    attributes: { orderSubType: "new", pickupDate: expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/) },
    cartID: "123",
    totalBreadCount: 6,
  });
  // The line's own count is 2 * 1 = 2. The sauce's 2 * 2 = 4 appears in its modifier and joins the
  // line's count only in the total.
  expect(model.cart?.item).toMatchObject([
    {
      breadCount: 2,
      category: { primaryCategory: "menu", subCategory1: "entrees", subCategory2: "pasta" },
      price: { basePrice: 10.74 },
      productInfo: { modifiers: [[{ breadCount: 4 }], [{ breadCount: 0 }]] },
    },
  ]);
});

test("A placed order replaces the curbside transaction", () => {
  const model = newModel();
  const curbside = { transactionID: "t1" };
  model.setCurbsideTransaction(curbside);
  expect(model.dataLayerJSON?.transaction).toEqual(curbside);

  const wallet = { paymentMethod: "digitalWalletPayPaymentGroup", walletType: "ApplePay" };
  model.setLastOrderDetails({
    order: {
      ...order,
      orderNumber: "456",
      commerceItems: [{ ...line, fromPage: "reorder" }],
      pickupTime: "05:30 PM",
      priceInfo: { total: 30, tax: 2, currencyCode: "USD" },
      paymentGroup: [{ ...wallet, amount: 30 }],
      paymentDetails: [{ amount: 30, tipAmount: 4 }],
    },
  });
  // Unlike in the cart, the item's breadCount stays at 1 per serving and basePrice is the line's
  // whole amount. The total is text here, and the wallet's type replaces the general payment
  // method.
  expect(model.dataLayerJSON).toMatchObject({
    transaction: {
      item: [{ breadCount: 1, price: { basePrice: 25.98 } }],
      total: { total: 30, priceTotal: 30, taxTotal: 2, tipAmount: 4 },
      attributes: { pickupTime: "17:30:00" },
      payment: [{ paymentMethod: "ApplePay", paymentCurrency: "USD" }],
      transactionId: "456",
      reorder: true,
    },
    totalBreadCount: "6",
  });
});

test("The order type comes from the cart, else from the last order, else from the session", () => {
  const model = newModel();
  model.setSessionDetails(session({ orderContext: { orderTypeValue: 6 }, asapSelected: true }));
  expect(model.dataLayerJSON).toMatchObject({
    orderType: "togo delivery",
    togoDeliveryType: "asap",
  });
  model.setLastOrderDetails({ order: { ...order, orderType: 6 }, asapSelected: false });
  expect(model.dataLayerJSON?.togoDeliveryType).toBe("scheduled");
  // Type 0 is a valid order type, so the cart must win over the last order's 6 although its value
  // is falsy.
  model.setCartData({ ...order, orderType: 0 });
  expect(model.dataLayerJSON?.orderType).toBe("togo");
  expect(model.getOrderTypeString(4)).toBe("");
});

test.each([
  ["a guest without a session", null, "logged-out", "guest"],
  ["an account", {}, "logged-in", "standard"],
  ["a session without a guest", { profile: { transient: true } }, "logged-out", "guest"],
])("%s counts as %s", (_name, details, loginStatus, profileType) => {
  // The platform reports a login in all three cases, so the differing results come from the
  // session details alone.
  const model = newModel({ isUserLoggedIn: () => true });
  if (details) model.setSessionDetails(session(details));
  expect(model.user.profile.profileInfo).toMatchObject({ loginStatus, profileType });
});

test("The page record names the device, the environment and the language", async () => {
  const device = { operatingSystem: "iOS", osVersion: "19", browserType: "", browserVersion: "" };
  const model = newModel({ getDeviceInfo: async () => device, getHostName: () => "korvel.ca" });
  // The device info comes from a promise that is still pending here, so the record has to work
  // without it.
  expect(model.page?.pageInfo).toMatchObject({ deviceOS: "Unknown", sysEnv: "development" });
  // Lets the model's handler for the resolved device info run before the next check.
  await Promise.resolve();
  replaceEnvProps({ APP_KV_ENV: "production" });
  model.setPageAnalyticsDetails({ pageName: "pq|menu", pageType: "menu" });
  expect(model.page?.pageInfo).toMatchObject({
    pageName: "pq|menu",
    channel: "APP",
    deviceOS: "iOS",
    browserType: "Unknown",
    sysEnv: "PROD",
    language: "en_CA",
  });
  // Clears the production value so that it doesn't carry over into the next test.
  replaceEnvProps({});
});

test("A record that can't be built is left out, and the others stay", () => {
  const model = newModel();
  // Reading the fields of a null item throws while the cart record is built. Only the cart may be
  // missing afterwards.
  model.setCartData({ ...order, commerceItems: [null] } as unknown as CommerceOrder);
  model.setRestaurantDetailData({
    restaurantNumber: 1003,
    restaurantName: "Harbour",
    contactDetail: { address: { zipCode: "32801-1234" } },
  });
  // A null restaurant must not erase the one set before, whose ZIP code is still expected below.
  model.setRestaurantDetailData(null);
  expect(model.dataLayerJSON?.cart).toBeUndefined();
  expect(model.dataLayerJSON?.location?.locationInfo.locationZip).toBe("32801");
});
