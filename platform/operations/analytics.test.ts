import { afterEach, expect, test } from "vitest";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

const page = globalThis as { digitalData?: unknown };
afterEach(() => {
  page.digitalData = undefined;
});

function track(name: string, data: object | null, type?: string) {
  const device = createMemoryDevice();
  createAppUtil(device).dispatchEvent("AnalyticsEvent", name, data, type);
  return device.analytics.events[0];
}

test("an event contains its own data, flattened for the cart, and the flattened data layer", () => {
  page.digitalData = { page: { name: "Home", tags: ["a", null] }, cart: {} };
  expect(track("x", { note: undefined, count: 1 })).toEqual({
    type: "action",
    name: "x",
    context: { count: 1, "digitalData.page.name": "Home", "digitalData.page.tags.0": "a" },
  });
  expect(track("CartView", { cart: { items: [{ id: 7 }, {}] } })?.context).toMatchObject({
    "cart.items.0.id": "7",
  });
  expect(track("x", {}, "STATE")).toMatchObject({ type: "state", name: "AnalyticsEvent" });
  expect(track("x", null)).toBeUndefined();
});

test("an event that can't be serialised is dropped without an error", () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  expect(track("x", circle)).toBeUndefined();
  expect(track("CartView", circle)).toBeUndefined();
});

test("an order's event has one entry for each product, and the order number", () => {
  const item = {
    quantity: 2,
    category: { subCategory2: "Pasta Dishes" },
    productInfo: { productID: "P-100" },
    price: { basePrice: 12.5 },
    breadCount: 1,
  };
  const salad = { quantity: 3, productInfo: { productID: "s1" }, price: { basePrice: "$0.10" } };
  const transaction = { transactionID: "order 7", item: [item, salad, { ...item, quantity: 3 }] };
  page.digitalData = { transaction };
  expect(track("OrderConfirmation", {})?.context["&&products"]).toBe(
    "pasta dishes;p 100;5;62.5;;eVar167=2,not available;s1;3;0.3;;eVar167=0",
  );
  expect(track("Purchase", {})?.context).toMatchObject({
    "m.purchaseid": "order 7",
    "m.purchase": "1",
  });
});
