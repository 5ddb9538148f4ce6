import type { Page } from "playwright-core";
import { dishId } from "../sandbox/world/menu/catalogue";

interface PlacedOrderOptions {
  brand?: string;
  restaurantNum?: number;
  /** Brought to the guest's car. */
  isAtCar?: boolean;
}

const dateOf = (daysAhead: number) => {
  const day = new Date(Date.now() + daysAhead * 86_400_000);
  return day.toLocaleDateString("en-US", { month: "2-digit", day: "2-digit", year: "numeric" });
};

/**
 * Places an order by the services alone, as if the app had ended before it heard of it: the next
 * start of the app finds the order, and confirms it. It is paid at the restaurant.
 */
export async function placeOrder(page: Page, options: PlacedOrderOptions = {}) {
  const { brand = "PQ", restaurantNum = 1001, isAtCar = true } = options;
  async function call(method: "GET" | "PUT" | "POST", path: string, data?: object) {
    const answer = await page.request.fetch(`/${brand}/api/order/${path}`, { method, data });
    if (!answer.ok()) throw new Error(`${path}: ${await answer.text()}`);
    return (await answer.json()).response;
  }
  async function firstFreeTime() {
    for (let daysAhead = 0; ; daysAhead++) {
      const date = dateOf(daysAhead);
      const query = new URLSearchParams({ restaurantNum: String(restaurantNum), pickupDate: date });
      const { capacitySlots } = await call("GET", `pickup/times?${query}`);
      const time = capacitySlots.availableSlots[0]?.startTime;
      if (time) return { requestedPickupDate: date, requestedPickupTime: time };
    }
  }
  await call("PUT", "pickup/locationTime", {
    restaurantNum,
    orderType: 0,
    ...(await firstFreeTime()),
  });
  const productId = dishId("minestrone");
  const soup = { productId, skuId: `${productId}/bowl`, selectedIds: "", quantity: 2 };
  const { order } = await call("POST", "cart", { ...soup, restaurantNum });
  const placed = await call("POST", "submit", {
    orderId: order.orderId,
    firstName: "Ana",
    lastName: "Ortega",
    emailId: "ana@example.com",
    phoneNumber: "(407) 555-0142",
    ...(isAtCar && { carType: "SUV", carColor: "Red" }),
    paymentCollection: [{ inStorePayment: { amount: order.priceInfo.total } }],
  });
  const { orderId, checkReferencePOS: token } = placed;
  const sent = [{ orderId, emailId: "ana@example.com", sentAt: Date.now() }];
  await page.evaluate(
    ([key, text]) => localStorage.setItem(key, text),
    [`${brand}:local:SENT_ORDERS`, JSON.stringify(sent)],
  );
  return { orderId: String(orderId), token: String(token) };
}
