/*
 * Checks `CartModel` from the outside: the tests feed it orders, sessions, restaurants or
 * attributes through its setters and read the derived values. One test gets its order from
 * services attached to a sandbox, and the others build small partial objects and cast them to the
 * full types. The order of the setter calls matters, because a loaded cart takes precedence over
 * the session's item count, and a session for another order drops the cart.
 */
import moment from "moment";
import { expect, it } from "vitest";
import { createInstance } from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { createSandbox } from "../../../../../../sandbox/sandbox";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { CartModel } from "./cart-model";

const { TOGO_PICKUP, GIFT_CARD, CATERING_DELIVERY, CATERING_PICKUP, ORDER_AHEAD, TOGO_DELIVERY } =
  ORDER_TYPES;

/**
 * The count of 4 differs from the 3 items of `order`, so a test can tell which source
 * `noOfCartItems` has used. `more` goes beside `orderContext`, where the model looks for the
 * amount limits.
 */
const session = (orderTypeValue: number, more: object = {}) =>
  ({ orderContext: { orderTypeValue, itemCount: 4 }, ...more }) as SessionDetails;

const attributes = (configs: Record<string, unknown>) => ({ configs }) as unknown as AppAttributes;

/**
 * `more` is spread last, so it can replace the default items as well as add fields.
 */
const order = (subTotalWithoutItemDiscount: number | string, more: object = {}) =>
  ({
    orderId: "o1",
    subTotalWithoutItemDiscount,
    commerceItems: [{ id: "ci1", displayName: "Soup", quantity: 3, breadCount: 2 }],
    ...more,
  }) as CommerceOrder;

function openModel(type: number, details = {}) {
  const model = new CartModel();
  model.setSessionDetails(session(type, details));
  return model;
}

it("converts the order from the services to rows", async () => {
  const services = createInstance();
  // The fixed clock keeps the result independent of the day on which the test runs.
  createSandbox({ now: "2026-05-01T16:00:00Z" }).connect().attach(services);
  const evening = moment("2026-05-01 18:00", "YYYY-MM-DD HH:mm").toDate();
  await services.Times.setOrderRestaurantAndPickupTime(evening, "1001", undefined, null);
  const steak = { productId: dishId("ribeye"), quantity: 2 };
  const response = await services.Cart.addItem(null, {
    ...steak,
    skuId: [`${steak.productId}/12-oz`],
    restaurantNum: "1001",
    selectedIds: ["temperature:rare", "first-side:rice-pilaf"],
    guestName: "Ana",
  });
  const model = new CartModel();
  model.setCartData(response.order);
  // The steaks are the only line, so the row's price must equal the cart's total. The price is
  // text, while the total is a number.
  expect(model.cartItems).toMatchObject([
    {
      ...steak,
      skuId: `${steak.productId}/12-oz`,
      breadCount: 4,
      label: "Ana",
      price: String(model.totalCartAmount),
      selectedProperties: [
        { selectedId: "temperature:rare", options: [{ name: "Rare" }] },
        { selectedId: "first-side:rice-pilaf", options: [{ name: "Rice pilaf" }] },
      ],
    },
  ]);
  expect(model.noOfCartItems).toBe(2);
});

it("names the chosen options, and uses the brand's picture for rows without one", () => {
  const model = new CartModel();
  // Goes through `order` just for its cast, so that partial items pass as `CommerceItem`.
  const rows = (item: object) =>
    model.getCartItemsFromCommerceItems(order(0, { commerceItems: [item] }).commerceItems);
  // Three ways to a name: "No" takes the description as it is, "Extra" puts the option type before
  // `configOptionName` and ignores the description, and an option without a type is named by
  // `skuDisplayName` under its `displayName`.
  const subItem = [
    { optionType: "No", description: "No Onions", displayName: "Toppings" },
    { optionType: "Extra", configOptionName: "Onions", description: "Red onions" },
    { skuDisplayName: "Rice", displayName: "Side" },
  ];
  const [{ selectedProperties, price }] = rows({ quantity: 1, subItem });
  expect(selectedProperties.map(({ name, options }) => [name, options[0].name])).toEqual([
    ["", "No Onions"],
    ["", "Extra Onions"],
    ["Side", "Rice"],
  ]);
  expect(price).toBe("");

  // Without attributes there is no picture to fall back on. Once they are set, an item's own
  // picture still wins over the brand's.
  expect(rows({})[0].imageUrl).toBeUndefined();
  model.setAppAttributesData(attributes({ mediaRoot_stoneimage_url: "/stone.png" }));
  expect(rows({})[0].imageUrl).toBe("/stone.png");
  expect(rows({ productRef: { largeImage: "/a.png" } })[0].imageUrl).toBe("/a.png");
  expect(model.getCartItemsFromCommerceItems(null)).toEqual([]);
});

it("uses the session's item count only until the cart has loaded", () => {
  const model = openModel(TOGO_PICKUP);
  expect(model.noOfCartItems).toBe(4);
  model.setCartData(order(20));
  expect(model.noOfCartItems).toBe(3);

  // The current session still has the old item count.
  model.setCartData(null);
  // Setting the very same session object again must not bring back its count of 4. A new object
  // with equal contents does so below.
  model.setSessionDetails(model._sessionDetails);
  expect(model.noOfCartItems).toBe(0);
  model.setSessionDetails(session(TOGO_PICKUP));
  expect(model.noOfCartItems).toBe(4);
});

it("drops the cart when the session changes to another order", () => {
  const model = new CartModel();
  const sessionOf = (orderId: string, itemCount: number) =>
    ({ orderContext: { orderId, itemCount } }) as SessionDetails;
  model.setSessionDetails(sessionOf("o1", 0));
  model.setCartData(order(20));
  // A new session object with the same order id keeps the cart: the count stays 3, although this
  // session says 0.
  model.setSessionDetails(sessionOf("o1", 0));
  expect(model.noOfCartItems).toBe(3);
  // The id changes from o1 to o2, so the old order goes and the session's count of 5 applies.
  model.setSessionDetails(sessionOf("o2", 5));
  expect([model.orderId, model.noOfCartItems]).toEqual([undefined, 5]);
});

it("isOrderTypeGiftCard is true until the cart is cleared or the order type changes", () => {
  const model = openModel(GIFT_CARD);
  expect(model.isOrderTypeGiftCard).toBe(true);
  // Clearing the cart overrides the session, which still has the gift card type. Loading an order
  // lifts that again.
  model.setCartData(null);
  expect(model.isOrderTypeGiftCard).toBe(false);
  model.setCartData(order(25));
  expect(model.isOrderTypeGiftCard).toBe(true);
  model.setOrderTypeValue(ORDER_AHEAD);
  expect(model.isOrderTypeGiftCard).toBe(false);
});

const qualified = "Your order qualifies for delivery";
const missing = (amount: string) => `$${amount} of items needed to qualify for delivery`;

it.each([
  [CATERING_DELIVERY, 200, missing("50.00"), false, true],
  [CATERING_DELIVERY, "249.99", missing("0.01"), false, true],
  [CATERING_DELIVERY, 250, qualified, true, true],
  // A sum with a rounding error.
  [CATERING_DELIVERY, 1000.0000000000001, qualified, true, true],
  [CATERING_DELIVERY, 1000.01, qualified, true, false],
  [CATERING_DELIVERY, "", undefined, false, true],
  [TOGO_PICKUP, 5000, undefined, false, true],
])(
  "order type %s with a subtotal of %j has the message %j",
  (type, subtotal, header, isQualified, isCheckoutEnabled) => {
    // With these limits, 200 lacks 50.00 and 249.99 lacks 0.01. Both limits are inclusive: 250
    // qualifies, and 1000 can still be checked out.
    const limits = {
      cateringDeliveryMinOrderAmountThreshold: 250,
      cateringDeliveryOrderAmountThreshold: 1000,
    };
    const model = openModel(type, limits);
    // Read before the cart is set, because this text belongs to the state without a cart and is
    // gone by the end of the test.
    const emptyText = model.deliveryCartMessage;
    // Other order types have no text, so the optional call gives undefined. `|| undefined` turns
    // the expected false into the same value.
    expect(emptyText?.startsWith("Minimum of $250. 10%")).toBe(
      type === CATERING_DELIVERY || undefined,
    );
    expect(model.deliveryOrderCartHeaderMessage).toBeUndefined();

    model.setCartData(order(subtotal, { priceInfo: { total: 1100 } }));
    expect(model.deliveryOrderCartHeaderMessage).toBe(header);
    expect(model.isOrderQualifiedForCateringDelivery).toBe(isQualified);
    expect(model.isCheckoutEnabled).toBe(isCheckoutEnabled);
    // The total of 1100 differs from the subtotals in the table, which shows which amount the
    // button takes.
    expect(model.checkoutButtonDisplayAmount).toBe(type === CATERING_DELIVERY ? 1100 : subtotal);
    expect(model.deliveryCartMessage).toBeUndefined();
  },
);

it.each([
  [TOGO_PICKUP, "false", 100],
  [CATERING_PICKUP, "false", 200],
  [CATERING_DELIVERY, "false", 300],
  [ORDER_AHEAD, "false", 400],
  [TOGO_DELIVERY, "false", 100],
  [TOGO_DELIVERY, "true", 500],
  [TOGO_DELIVERY, true, 500],
  [GIFT_CARD, "false", undefined],
])("the limit of order type %s with scheduled deliveries %j is %s", (type, isScheduled, limit) => {
  // The limits 100, 200, 400 and 500 come from the session, and 300 comes from the restaurant. No
  // two are equal, so the result reveals its source.
  const model = openModel(type, {
    orderAmountThreshold: 100,
    cateringPickupOrderAmountThreshold: 200,
    orderAheadOrderAmountThreshold: 400,
    externalDeliveryOrderAmountThreshold: 500,
  });
  model.setRestaurantDetailData({ catDeliveryMaxOrderAmount: 300 } as RestaurantDetails);
  // The setting may be a boolean or a text. The text "false" is truthy in JavaScript, so the table
  // also checks that it doesn't count as on: a to-go delivery then has the limit 100 instead of
  // 500.
  model.setAppAttributesData(attributes({ extDeliveryScheduledEnabled: isScheduled }));
  expect(model._maxThresholdOrderAmount).toBe(limit);
});
