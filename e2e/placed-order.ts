import type { Page } from "playwright-core";
import { dishId } from "../sandbox/world/menu/catalogue";

interface PlacedOrderOptions {
  brand?: string;
  restaurantNum?: number;
  /** True for curbside pickup, the default. */
  isAtCar?: boolean;
}

const dateOf = (daysAhead: number) => {
  const day = new Date(Date.now() + daysAhead * 86_400_000);
  return day.toLocaleDateString("en-US", { month: "2-digit", day: "2-digit", year: "numeric" });
};

type Call = (method: "GET" | "PUT" | "POST", path: string, data?: object) => Promise<ResponseBody>;
// biome-ignore lint/suspicious/noExplicitAny: each call returns another shape
type ResponseBody = any;

/** Calls the order service with the guest's session. */
const callsOf =
  (page: Page, brand: string): Call =>
  async (method, path, data) => {
    const response = await page.request.fetch(`/${brand}/api/order/${path}`, { method, data });
    if (!response.ok()) throw new Error(`${path}: ${await response.text()}`);
    return (await response.json()).response;
  };

async function takeFirstTime(call: Call, order: { restaurantNum: number; orderType: number }) {
  for (let daysAhead = 0; ; daysAhead++) {
    const requestedPickupDate = dateOf(daysAhead);
    const query = new URLSearchParams({
      restaurantNum: String(order.restaurantNum),
      pickupDate: requestedPickupDate,
    });
    const { capacitySlots } = await call("GET", `pickup/times?${query}`);
    const requestedPickupTime = capacitySlots.availableSlots[0]?.startTime;
    if (!requestedPickupTime) continue;
    await call("PUT", "pickup/locationTime", {
      ...order,
      requestedPickupDate,
      requestedPickupTime,
    });
    return;
  }
}

const addDish = (call: Call, code: string, restaurantNum: number, quantity = 1) => {
  const productId = dishId(code);
  const dish = { productId, skuId: `${productId}/bowl`, selectedIds: "", quantity };
  return call("POST", "cart", { ...dish, restaurantNum });
};

/**
 * Places an order outside of the app, which doesn't store its id. The order is paid at the
 * restaurant.
 */
export async function placeUnknownOrder(page: Page, options: PlacedOrderOptions = {}) {
  const { brand = "PQ", restaurantNum = 1001, isAtCar = true } = options;
  const call = callsOf(page, brand);
  await takeFirstTime(call, { restaurantNum, orderType: 0 });
  const { order } = await addDish(call, "minestrone", restaurantNum, 2);
  const placed = await call("POST", "submit", {
    orderId: order.orderId,
    firstName: "Ana",
    lastName: "Ortega",
    emailId: "ana@example.com",
    phoneNumber: "(407) 555-0142",
    ...(isAtCar && { carType: "SUV", carColor: "Red" }),
    paymentCollection: [{ inStorePayment: { amount: order.priceInfo.total } }],
  });
  return { orderId: String(placed.orderId), token: String(placed.checkReferencePOS) };
}

/**
 * Places an order outside of the app, and stores its id as if the app had closed before the
 * response. The next start then shows the confirmation.
 */
export async function placeOrder(page: Page, options: PlacedOrderOptions = {}) {
  const order = await placeUnknownOrder(page, options);
  const sent = [{ orderId: order.orderId, emailId: "ana@example.com", sentAt: Date.now() }];
  await page.evaluate(
    ([key, text]) => localStorage.setItem(key, text),
    [`${options.brand ?? "PQ"}:local:SENT_ORDERS`, JSON.stringify(sent)],
  );
  return order;
}
