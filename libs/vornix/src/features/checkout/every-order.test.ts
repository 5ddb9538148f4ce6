import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import {
  acceptDeliveryTime,
  chargedFor,
  fillCart,
  openCheckout,
  openShop,
  press,
  shopOpens,
  soon,
  type WayToOrder,
  type WayToPay,
  waysToPay,
} from "./testing/checkout-guest";

const online: WayToPay[] = ["new card", "gift card", "gift card and new card", "PayPal"];
const wallets: WayToPay[] = ["Apple Pay", "Google Pay"];
/** The last guest has an account. */
const everyWay: WayToPay[] = ["at the restaurant", ...online, ...wallets, "saved card"];
const toTheDoor = everyWay.slice(1);

beforeEach(() => {
  vi.useFakeTimers({ now: shopOpens, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

test.each<[WayToOrder, WayToPay[]]>([
  ["pickup", everyWay],
  ["curbside", everyWay],
  ["to-go delivery", toTheDoor],
  ["catering pickup", everyWay],
  // Of the web site alone, and no wallet is offered for it.
  ["catering delivery", [...online, "saved card"]],
])("%s can be paid in each way, one order after the other", async (order, ways) => {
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
      app.signInPageAnswers("ana@example.com");
      await root.user.doLogin();
    }
    await fillCart(app, order);
    const checkout = await openCheckout(app, order);
    waysToPay[way].choose(checkout);
    if (order === "to-go delivery") {
      await press(checkout, waysToPay[way]);
      await acceptDeliveryTime(app);
    }
    const total = checkout.payment.orderTotalIncludingGratuity;
    const orderId = checkout.store.cartOrder?.orderId;
    await press(checkout, waysToPay[way]);

    const confirmation = new RegExp(`order-confirmation.*${orderId}`);
    await soon(() => expect(opened.at(-1), way).toMatch(confirmation));
    expect(chargedFor(app, orderId), way).toBe(Math.round(total * 100));
    expect(root.appMessages.showErrorDialog, way).toBe(false);
    // Each page of the site starts the stores anew.
    if (isOnSite) await checkout.payment.init();
  }
  expect(sandbox.calls.submittedTwice()).toEqual([]);
});
