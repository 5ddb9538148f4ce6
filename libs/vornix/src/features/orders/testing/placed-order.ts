import { onTestFinished, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import {
  fillCart,
  noonInOrlando,
  openShop,
  type WayToOrder,
} from "vornix/features/checkout/testing/checkout-guest";
import { pageStores } from "vornix/features/page-stores";

type App = Awaited<ReturnType<typeof openShop>>;

/** Opens the app without any order, at noon in Orlando. */
export async function openPhone({ factories, ...options }: TestAppOptions = {}) {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
  const app = await openShop({
    factories: { restaurant: pageStores.restaurant, curbside: pageStores.curbside, ...factories },
    ...options,
  });
  onTestFinished(() => {
    app.root.clearAll();
    vi.useRealTimers();
  });
  return app;
}

/**
 * Places an order through the services only, which is faster than a whole checkout. Without a card,
 * the guest pays at the restaurant.
 */
export async function placeOrder(app: App, way: WayToOrder = "curbside", card?: object) {
  await fillCart(app, way);
  const { root, sandbox } = app;
  const { orderContext } = root.user.sessionDetails ?? {};
  const orderId = orderContext?.orderId ?? "";
  const { order } = await ApiServices.Cart.getCartDetails({ orderId });
  const amount = order?.priceInfo?.total;
  const isAtCar = way === "curbside" && { carType: "SUV", carColor: "Red" };
  const placed = await ApiServices.Cart.submitOrder({
    orderId,
    firstName: "Ana",
    lastName: "Ortega",
    emailId: "ana@example.com",
    phoneNumber: "(407) 555-0142",
    ...isAtCar,
    paymentCollection: [
      card ? { creditCards: [{ ...card, amount }] } : { inStorePayment: { amount } },
    ],
  });
  const record = sandbox.world.orders.get(orderId);
  if (!record?.placed || !record.due) throw new Error("The order wasn't placed");
  return { orderId, token: placed.checkReferencePOS ?? "", due: record.due, record: record.placed };
}

/** Stores an order on the phone, as the checkout does. */
export function rememberOrder(
  { phone }: App,
  order: { orderId: string; token: string },
  isAtCar = true,
) {
  const { orderId, token: checkReference } = order;
  const email = "ana@example.com";
  const record = { checkReference, orderId, email, curbsideEnabled: String(isAtCar) };
  phone.texts.local.set("POS_TOKEN", JSON.stringify(record));
}

/** Sets the clock of the phone and the services to the given minutes after the pickup time. */
export const goTo = (due: number, minutes = 0) => vi.setSystemTime(due + minutes * 60_000);
