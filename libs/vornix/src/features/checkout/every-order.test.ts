import { afterEach, beforeEach, describe, expect, it, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import type { Fault } from "../../../../../sandbox/frame/faults";
import {
  acceptDeliveryTime,
  chargedFor,
  fillCart,
  noonInOrlando,
  openCheckout,
  openShop,
  press,
  soon,
  type TestApp,
  type WayToOrder,
  type WayToPay,
  waysToPay,
} from "./testing/checkout-guest";

const online: WayToPay[] = ["new card", "gift card", "gift card and new card", "PayPal"];
const wallets: WayToPay[] = ["Apple Pay", "Google Pay"];
/** "saved card" comes last, because it needs a signed-in guest. */
const everyWay: WayToPay[] = ["at the restaurant", ...online, ...wallets, "saved card"];
const toTheDoor = everyWay.slice(1);

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

/** Prepares an order up to the last press of the button. */
async function prepareOrder(app: TestApp, order: WayToOrder, way: WayToPay) {
  await fillCart(app, order);
  const checkout = await openCheckout(app, order);
  waysToPay[way].choose(checkout);
  if (order === "to-go delivery") {
    await press(checkout, waysToPay[way]);
    await acceptDeliveryTime(app);
  }
  const total = Math.round(checkout.payment.orderTotalIncludingGratuity * 100);
  return { checkout, total, orderId: checkout.store.cartOrder?.orderId };
}

test.each<[WayToOrder, WayToPay[]]>([
  ["pickup", everyWay],
  ["curbside", everyWay],
  ["to-go delivery", toTheDoor],
  ["catering pickup", everyWay],
  // Catering deliveries can't be paid with Apple Pay or Google Pay.
  ["catering delivery", [...online, "saved card"]],
])("%s orders can be paid in every allowed way, one after another", async (order, ways) => {
  const isOnSite = order === "catering delivery";
  const opened: string[] = [];
  const app = await openShop({
    platform: {
      ...(isOnSite && { PLATFORM_TYPE: PlatformType.WEB }),
      navigateToRoute: (path, params) => void opened.push(path + JSON.stringify(params)),
      redirectToURL: (address) => void opened.push(String(address)),
    },
  });
  const { root, sandbox } = app;
  for (const way of ways) {
    if (way === "saved card") {
      app.mockSignIn("ana@example.com");
      await root.user.doLogin();
    }
    const { checkout, total, orderId } = await prepareOrder(app, order, way);
    await press(checkout, waysToPay[way]);

    const confirmation = new RegExp(`order-confirmation.*${orderId}`);
    await soon(() => expect(opened.at(-1), way).toMatch(confirmation));
    expect(chargedFor(app, orderId), way).toBe(total);
    expect(root.appMessages.showErrorDialog, way).toBe(false);
    // On the site, the confirmation opens with new stores.
    if (isOnSite) await checkout.payment.init();
  }
  expect(sandbox.calls.submittedTwice()).toEqual([]);
});

describe.each<WayToOrder>(["pickup", "curbside", "to-go delivery", "catering pickup"])(
  "the confirmation of a placed %s order opens",
  (order) => {
    it.each<[string, WayToPay, Fault]>([
      ["a 502", "new card", { effect: "abandoned", status: 502, delay: 10_000 }],
      ["a late 504", "Apple Pay", { effect: "abandoned", status: 504, delay: 45_000 }],
      ["a lost response", "PayPal", { effect: "lost" }],
      ["the end of the app", "gift card", { effect: "late", delay: 100_000 }],
    ])("after %s", async (trouble, way, fault) => {
      const app = await openShop();
      const { checkout, total, orderId } = await prepareOrder(app, order, way);
      vi.useFakeTimers();
      app.sandbox.faults.add({ ...fault, endpoint: "SUBMIT_ORDER", times: 1 });
      void press(checkout, waysToPay[way]);
      await vi.advanceTimersByTimeAsync(5_000);
      if (trouble === "the end of the app") {
        await app.restart();
        void app.root.initComponent("DOVU");
      }
      app.root.network.flush();
      await vi.advanceTimersByTimeAsync(100_000);
      expect(app.phone.openedRoutes.at(-1)).toEqual({
        path: "/commerce/order-confirmation",
        params: [{ name: "orderId", value: orderId }],
      });
      expect(chargedFor(app, orderId)).toBe(total);
      expect(app.root.appMessages.showErrorDialog).toBe(false);
    });
  },
);
