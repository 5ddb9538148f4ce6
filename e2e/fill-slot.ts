/*
 * Fills one pickup time by ordering soup for one guest after another through the order API,
 * without a browser page. Each round asks for the time, puts a dish in the cart and submits the
 * order; the first round that doesn't get the time ends the work.
 */
import { request } from "playwright-core";
import { inject } from "vitest";
import { dishId } from "../sandbox/world/menu/catalogue";

/** More orders than a kitchen takes for one time. */
const tooManyOrders = 8;

interface Slot {
  /** "12/24/2026" */
  date: string;
  /** "05:15 PM" */
  time: string;
  brand?: string;
  restaurantNum?: number;
}

/** Places orders of other guests for a pickup time until it is full. */
export async function fillSlot({ date, time, brand = "PQ", restaurantNum = 1001 }: Slot) {
  for (let guest = 0; guest < tooManyOrders; guest++) {
    // A new context has its own cookies, so each round counts as another guest with an order of
    // its own.
    const phone = await request.newContext({ baseURL: inject("url") });
    const call = async (method: string, path: string, data: object) => {
      const response = await phone.fetch(`/${brand}/api/order/${path}`, { method, data });
      // Any failed response becomes null, which the request for the time below reads as "full".
      return response.ok() ? (await response.json()).response.order : null;
    };
    const hasRoom = await call("PUT", "pickup/locationTime", {
      restaurantNum,
      orderType: 0,
      requestedPickupDate: date,
      requestedPickupTime: time,
    });
    if (!hasRoom) return;
    const productId = dishId("minestrone");
    const dish = { productId, skuId: `${productId}/bowl`, selectedIds: "", quantity: 1 };
    const order = await call("POST", "cart", { ...dish, restaurantNum });
    // Submitting needs the id and the total that the cart returned, so the dish must be added
    // first.
    await call("POST", "submit", {
      orderId: order.orderId,
      paymentCollection: [{ inStorePayment: { amount: order.priceInfo.total } }],
    });
    await phone.dispose();
  }
  // Reached only if all eight orders were placed, so a test doesn't go on with a time that isn't
  // full.
  throw new Error(`There is still room at ${time} on ${date}`);
}
