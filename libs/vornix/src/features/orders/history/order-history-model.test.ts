import { afterEach, expect, it, vi } from "vitest";
import { createInstance } from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu, UnavailableItemsData } from "vornix/api/types/menu-types";
import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails, SessionRestaurant } from "vornix/api/types/user-types";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { createSandbox } from "../../../../../../sandbox/sandbox";
import { findGuest, issueToken } from "../../../../../../sandbox/world/guests";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { OrderHistoryModel } from "./order-history-model";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY } = ORDER_TYPES;

afterEach(() => {
  vi.useRealTimers();
});

const item = (productId: string, more: Partial<CommerceItem> = {}) =>
  ({
    id: `line-${productId}`,
    productId,
    displayName: productId,
    quantity: 2,
    ...more,
  }) as CommerceItem;

const placed = (orderId: string, ...commerceItems: CommerceItem[]) => ({
  order: { orderId, orderType: TOGO_PICKUP, commerceItems } as CommerceOrder,
});

const session = (orderTypeValue: number, restaurantDetails: SessionRestaurant = {}) =>
  ({ orderContext: { orderTypeValue }, restaurantDetails }) as SessionDetails;

/** Soup and wine are nested at different depths. */
const menu = {
  subCategories: [
    { menu: [{ id: "soup" }] },
    { menucategories: [{ menucategories: [{ menu: [{ id: "wine" }] }] }] },
  ],
} as Menu;

function openModel() {
  const model = new OrderHistoryModel();
  model.setMenuDetailData(menu);
  model.setSessionDetails(session(TOGO_PICKUP));
  return model;
}

it("an account's order shows which of its items can be reordered", async () => {
  const sandbox = createSandbox({ now: "2026-05-01T16:00:00Z" });
  const services = createInstance();
  sandbox.connect().attach(services);
  const ana = findGuest(sandbox.world, "ana@example.com");
  const token = ana && issueToken(sandbox.world, ana);
  sandbox.world.soldOut.set(1001, new Set(["iced-tea"]));

  const { orderSummary } = await services.User.getProfileOrders(token);
  const { orderId } = orderSummary[0];
  const model = new OrderHistoryModel();
  model.setInitialOrderHistoryForReorder(orderSummary);
  expect(model.getRequiredAddAllToCartData(orderId)).toEqual([]);

  model.setSessionDetails(session(TOGO_PICKUP));
  model.setMenuDetailData(await services.Menu.getMenu({ restaurantNum: 1001 }));
  model.setUnavailableItemsData(await services.Menu.get86edItemIds(1001));
  const details = await services.Confirmation.getLastOrder(orderId, token);
  model.setOrderHistoryForReorderEachItem("another", details);
  expect(model.recentOrder?.isOrderAlreadyDecoded).toBe(false);
  model.setOrderHistoryForReorderEachItem(orderId, details);

  expect(model.recentOrder?.isOrderUnAvailable).toBe(false);
  const found = model.recentOrder?.decodedItems.map(({ name, isAvailable }) => [name, isAvailable]);
  expect(found).toEqual([
    ["Grilled Salmon", true],
    ["Cheesecake", true],
    ["Iced Tea, Large", false],
  ]);
  const [salmon] = model.getRequiredAddAllToCartData(orderId) ?? [];
  const { order } = await services.Cart.addItem(token, {
    ...salmon,
    skuId: [salmon.catalogRefIds],
    restaurantNum: "1001",
  });
  expect(order.commerceItems?.[0]).toMatchObject({
    productId: dishId("grilled-salmon"),
    quantity: 1,
  });
});

it.each([
  [TOGO_PICKUP, "isAlcoholAllowedForToGo"],
  [TOGO_DELIVERY, "alcoholForExternalDeliveryEnabled"],
  [CATERING_DELIVERY, "isAlcoholAllowedForDelivery"],
  [CATERING_PICKUP, undefined],
  [ORDER_AHEAD, undefined],
])("for alcohol, order type %s needs this permission: %s", (type, permission) => {
  const model = openModel();
  model.setSessionDetails(session(type));
  expect(model.makeItemUnavailbeIfAlcohol(true)).toBe(permission !== undefined);
  expect(model.makeItemUnavailbeIfAlcohol(false)).toBe(false);
  model.setSessionDetails(session(type, permission ? { [permission]: true } : {}));
  expect(model.makeItemUnavailbeIfAlcohol(true)).toBe(false);
});

it("orders stored on the device are checked again after the session or the menu has changed", () => {
  const model = openModel();
  const soup = item("soup", { subItem: [{ catalogRefId: "basil" }] });
  const stored = [placed("new", item("wine", { isAlcohol: true })), placed("old", soup), {}];
  model.setProfileOrdersAndHistoryForNonLoggedInUsersApp(stored);
  expect(model.userProfileOrders.map(({ orderId }) => orderId)).toEqual(["new", "old"]);
  expect(model.previousOrdersBasicDetails[0].items?.[0].productid).toBe("soup");

  const unavailable = () => {
    model.checkProfileOrderAvailabilityForNonLoggedInUsersApp();
    return model.orderHistoryForReorder
      ?.filter(({ isOrderUnAvailable }) => isOrderUnAvailable)
      .map(({ orderId }) => orderId);
  };
  expect(unavailable()).toEqual(["new"]);
  model.setSessionDetails(session(ORDER_AHEAD));
  expect(unavailable()).toEqual([]);
  const missing: UnavailableItemsData = { productsMap: {}, modifiersMap: { basil: true } };
  model.setUnavailableItemsData(missing);
  expect(unavailable()).toEqual(["old"]);
  model.setMenuDetailData(null);
  expect(unavailable()).toEqual(["new", "old"]);
});

it("an order's options, calories and payments are decoded", () => {
  const model = openModel();
  const subItem = [{ displayName: "Toppings", skuDisplayName: "No onions", optionType: "No" }];
  const decode = (more: Partial<CommerceItem>) =>
    model._decodeOrderHistoryItems([item("soup", more)])[0];
  expect(decode({ subItem, calValue: "", fdamessage: "Varies" })).toMatchObject({
    customizations: ["Toppings - No onions"],
    calorieCount: "Varies",
  });
  expect(decode({}).calorieCount).toBe("");

  expect(model.getPaymentDetails()).toEqual([]);
  const paymentGroup = [{ amount: 20.1, tipAmount: 0.2, paygrpTipAmount: null }];
  const { order } = placed("o1");
  model.currentOrderHistoryItemSummary = { order: { ...order, paymentGroup } };
  expect(model.getPaymentDetails()).toMatchObject([{ amount: 20.3, tipAmount: 0.2 }]);
});

it.each([
  ["2025-01-01", "90", "3 months "],
  ["2025-01-10", "45", "1 month 14 days"],
  ["2025-01-10", "-45", "1 month 14 days"],
  ["2025-03-01", "365", "1 year "],
  ["2025-03-01", "0", ""],
  ["2025-03-01", undefined, ""],
])(
  "the lookup period from %s, with the setting %s, is %j",
  (today, orderLookupExpiryDays, text) => {
    vi.useFakeTimers({ now: new Date(`${today}T12:00`) });
    const model = openModel();
    model.setAppAttributesData({ configs: { orderLookupExpiryDays } } as unknown as AppAttributes);
    expect(model.expiryTime).toBe(text);
  },
);
