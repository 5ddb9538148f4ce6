import { AxiosError, type InternalAxiosRequestConfig } from "axios";
import { autorun, reaction } from "mobx";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import { defaultClient } from "vornix/api/default-client";
import { Logger } from "vornix/foundation/logger";
import {
  chargedFor,
  fillCart,
  openCheckout,
  openShop,
  press,
  storesWithoutMenu,
  type TestApp,
  type WayToPay,
  waysToPay,
} from "./testing/checkout-guest";

const phones = 50;
const ordersOfEach = 20;
/** Late in the day there are fewer times to choose from, which keeps the test short. */
const evening = new Date("2026-05-01T22:00:00Z");
const ways: WayToPay[] = ["new card", "Apple Pay", "gift card", "at the restaurant", "PayPal"];

/** Together they meet a tenth of all calls. */
const troubles = [
  { effect: "slow", delay: 4000 },
  { effect: "silent" },
  { effect: "unreachable" },
  { effect: "lost" },
  { effect: "doubled" },
  { effect: "refused" },
  { effect: "broken", as: "page" },
  { effect: "broken", as: "half" },
] as const;
const chance = 0.1 / troubles.length;

beforeEach(() => {
  vi.useFakeTimers({ now: evening });
});
afterEach(() => {
  vi.useRealTimers();
  Logger.setWriter(() => {});
});

/** A phone's own system gives up on a call that is never answered. */
function endSilentCalls() {
  for (const client of [ApiServices.Core.client, defaultClient]) {
    const send = client.defaults.adapter as (config: InternalAxiosRequestConfig) => Promise<never>;
    client.defaults.adapter = (config) =>
      new Promise((resolve, reject) => {
        const giveUp = () => reject(new AxiosError("Lost", "ERR_NETWORK", config));
        const timer = setTimeout(giveUp, 60_000);
        send(config)
          .then(resolve, reject)
          .finally(() => clearTimeout(timer));
      });
  }
}

/** The guest tries again when the network is lost; every third time they cancel first. */
function watchNetwork({ root: { network } }: TestApp) {
  let losses = 0;
  return reaction(
    () => network.networkFailed,
    (isLost) => {
      if (!isLost) return;
      losses += 1;
      if (losses % 3 === 0) setTimeout(() => network.cancel(), 1000);
      setTimeout(() => network.flush(), 2000);
    },
  );
}

/** While a page shows them, the times and what is missing aren't worked out for each question. */
const showPage = ({ root }: TestApp) =>
  autorun(() => [root.checkout?.isValid, root.checkout?.timeModel.currentTimeSlot]);

/** Fills a new cart over a good network; from the checkout on it is a bad one. */
async function beginOrder(app: TestApp) {
  const { root, sandbox } = app;
  sandbox.faults.clear();
  // By then no call of the order before is silent any more, and the guest has dealt with its losses.
  await new Promise((settled) => setTimeout(settled, 70_000));
  const giftCard = sandbox.world.payments.giftCards.get("6006491000000100");
  if (giftCard) giftCard.balance = 10_000;
  const { orderID: leftBehind } = root.common;
  if (leftBehind) await ApiServices.Cart.clearCart(null, { orderId: leftBehind });
  await fillCart(app, "pickup");
  for (const trouble of troubles) sandbox.faults.add({ ...trouble, chance });
  return String(root.common.orderID);
}

/**
 * Goes through the checkout as a guest does, who presses the button twice at a time. Answers what
 * the app has told them in the end: what the order costs, or 0 for one that isn't placed.
 */
async function checkOut(app: TestApp, orderId: string, way: WayToPay, givesUp: boolean) {
  const { root, phone } = app;
  let checkout = await openCheckout(app, "pickup");
  waysToPay[way].choose(checkout);
  for (let tries = 1; tries <= 20; tries += 1) {
    const { store, payment } = checkout;
    if (store.cartOrder?.orderId !== orderId || !store.checkoutAttributes) {
      checkout = await openCheckout(app, "pickup");
      waysToPay[way].choose(checkout);
      continue;
    }
    const total = Math.round(payment.orderTotalIncludingGratuity * 100);
    await Promise.all([press(checkout, waysToPay[way]), press(checkout, waysToPay[way])]);
    await new Promise((seen) => setTimeout(seen, 500));
    if (JSON.stringify(phone.openedRoutes.at(-1))?.includes(`"${orderId}"`)) return total;

    const isUnclear = root.appMessages.subTitles?.[0]?.includes("couldn't find out");
    if (givesUp && !isUnclear) return 0;
    root.appMessages.showErrorDialog = false;
    if (tries === 3) way = "at the restaurant";
    if (tries >= 3) waysToPay[way].choose(checkout);
  }
  return 0;
}

/** What can't be meant for others: card numbers, security codes, what wallets and keys say. */
const secrets = /4000-?0030|\b737\b|secret|nonce-1|rsa-|9999\d+1111/;

test("of 1,000 orders over a bad network, each is charged as its guest was told", async () => {
  const written: string[] = [];
  Logger.setWriter((entry) => written.push(String(entry)));
  let [orders, disturbedCalls, calls] = [0, 0, 0];
  for (let seed = 1; seed <= phones; seed += 1) {
    vi.setSystemTime(evening);
    const app = await openShop({ seed, factories: storesWithoutMenu });
    const { root, sandbox, phone } = app;
    endSilentCalls();
    // Its timer would make time pass in small steps.
    await root.network.dispose();
    const stopWatching = watchNetwork(app);
    const leavePage = showPage(app);
    const told = new Map<string, number>();
    let isOver = false;
    const day = (async () => {
      for (let index = 0; index < ordersOfEach; index += 1) {
        const orderId = await beginOrder(app);
        const givesUp = index % 2 === 0;
        told.set(orderId, await checkOut(app, orderId, ways[index % ways.length], givesUp));
      }
      // Whatever is still on its way arrives.
      await new Promise((later) => setTimeout(later, 120_000));
    })().finally(() => {
      isOver = true;
    });
    while (!isOver) await vi.advanceTimersToNextTimerAsync();
    await day;
    stopWatching();
    leavePage();

    const charged = new Map([...told.keys()].map((orderId) => [orderId, chargedFor(app, orderId)]));
    expect(charged).toEqual(told);
    expect(sandbox.calls.submittedTwice()).toEqual([]);
    written.push(...phone.texts.local.values(), ...phone.texts.session.values());
    orders += told.size;
    calls += sandbox.calls.all.length;
    disturbedCalls += sandbox.calls.all.filter(({ fault }) => fault).length;
    root.clearAll();
  }
  expect(orders).toBe(1000);
  expect(disturbedCalls / calls).toBeGreaterThan(0.05);
  expect(written.filter((text) => secrets.test(text))).toEqual([]);
}, 300_000);
