import { when } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { pageStores } from "../../page-stores";
import {
  chargedFor,
  fillCart,
  openCheckout,
  openShop,
  press,
  shopOpens,
  type TestApp,
  waysToPay,
} from "../testing/checkout-guest";

beforeEach(() => {
  vi.useFakeTimers({ now: shopOpens, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

const routes = ({ phone }: TestApp) => phone.openedRoutes.map(({ path }) => path);

/** The app is killed while the guest's order is on its way, and carried out after so long. */
async function killWhileOrdering(login?: string) {
  const app = await openShop({ factories: pageStores });
  if (login) {
    app.signInPageAnswers(login);
    await app.root.user.doLogin();
  }
  await fillCart(app, "pickup");
  const checkout = await openCheckout(app, "pickup");
  const way = waysToPay["new card"];
  way.choose(checkout);
  const orderId = checkout.store.cartOrder?.orderId;
  app.sandbox.faults.add({ effect: "late", endpoint: "SUBMIT_ORDER", delay: 60_000, times: 1 });
  void press(checkout, way);
  await vi.waitFor(() => expect(chargedFor(app, orderId)).toBeGreaterThan(0));
  return { app, orderId };
}

const open = async (app: TestApp) => {
  await app.restart();
  await app.root.initComponent("DOVU");
};

it("brings the guest of a killed app to the confirmation of their order", async () => {
  const { app, orderId } = await killWhileOrdering();
  await open(app);
  await vi.waitFor(() => expect(routes(app)).toEqual(["/commerce/order-confirmation"]));
  expect(app.phone.openedRoutes[0].params).toEqual([{ name: "orderId", value: orderId }]);
  const { texts } = app.phone;
  await vi.waitFor(() => expect(texts.local.get("POS_TOKEN")).toMatch('"curbsideEnabled":"true"'));
  expect(texts.local.get("POS_TOKEN")).toMatch("ana@example.com");
  expect(texts.local.has("SENT_ORDERS")).toBe(false);
});

it("tells of an account's order to its own guest only", async () => {
  const { app } = await killWhileOrdering("ana@example.com");
  // The sign-in has run out meanwhile.
  app.phone.texts.secure.clear();
  await open(app);
  for (const login of ["leo@example.com", "ana@example.com"]) {
    expect(routes(app)).toEqual([]);
    app.signInPageAnswers(login);
    await app.root.user.doLogin();
    await new Promise((settled) => setTimeout(settled, 50));
    // Another guest has made the app start anew, whose tabs then ask who is there.
    await when(() => !app.root.reloadInProgress);
    await app.root.user.trySilentLogin();
  }
  await vi.waitFor(() => expect(routes(app)).toEqual(["/commerce/order-confirmation"]));
});
