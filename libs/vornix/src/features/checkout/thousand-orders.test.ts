import { autorun } from "mobx";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import {
  retryLostCalls,
  SuddenEnd,
  settled,
  spoilNetwork,
  wait,
} from "vornix/core/testing/bad-network";
import { Logger } from "vornix/foundation/logger";
import { createRandom } from "../../../../../sandbox/frame/random";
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

/** Half of them find most faults in a few seconds; `ORDERS=20000 npx vitest run thousand` finds more. */
const orders = Number(process.env.ORDERS ?? 500);
const ordersOfEach = 20;
/** Late in the day there are fewer times to choose from, which keeps the test short. */
const evening = new Date("2026-05-01T22:00:00Z");
const ways: WayToPay[] = ["new card", "Apple Pay", "gift card", "at the restaurant", "PayPal"];

beforeEach(() => {
  vi.useFakeTimers({ now: evening });
});
afterEach(() => {
  vi.useRealTimers();
  Logger.setWriter(() => {});
});

/** What goes on while the app is open, until it is closed. */
const holdPhone = ({ root }: TestApp) => [
  retryLostCalls(root),
  // While a page shows them, the times and what is missing aren't worked out for each question.
  autorun(() => [root.checkout?.isValid, root.checkout?.timeModel.currentTimeSlot]),
];

/** One guest orders again and again, over a bad network, and sometimes the app ends on them. */
class Guest {
  /** What each order costs; nothing until they have pressed the button. */
  readonly totals = new Map<string, number>();
  /** Those whose confirmation they have seen. */
  readonly confirmed = new Set<string>();
  private readonly random: () => number;
  readonly hasAccount: boolean;
  private leave: (() => void)[] = [];
  private readonly suddenEnd: SuddenEnd;

  constructor(
    readonly app: TestApp,
    seed: number,
  ) {
    this.random = createRandom(seed);
    this.hasAccount = seed % 2 === 0;
    this.suddenEnd = new SuddenEnd(app.sandbox);
  }

  async spendDay() {
    const { app } = this;
    await this.openApp();
    if (this.hasAccount) {
      app.signInPageAnswers("ana@example.com");
      await app.root.user.doLogin();
    }
    for (let index = 0; index < ordersOfEach; index += 1) {
      const orderId = await this.fillCart();
      const isLucky = index % 4 !== 3;
      const calls = isLucky ? Number.POSITIVE_INFINITY : Math.ceil(this.random() * 12);
      const way = ways[index % ways.length];
      const givesUp = index % 2 === 0;
      const checkout = this.checkOut(orderId, way, givesUp);
      if ((await this.suddenEnd.during(checkout, calls)) !== "dead") continue;
      app.sandbox.faults.clear();
      await this.openApp();
      await settled();
      this.readPhone();
      if (!this.confirmed.has(orderId)) await this.checkOut(orderId, way, givesUp);
    }
    app.sandbox.faults.clear();
    await settled();
    await this.openApp();
    await settled();
    this.readPhone();
    for (const end of this.leave) end();
  }

  private readPhone() {
    for (const { path, params } of this.app.phone.openedRoutes) {
      const [{ value }] = (params ?? [{}]) as [{ value?: string }];
      if (path === "/commerce/order-confirmation") this.confirmed.add(String(value));
    }
  }

  private async openApp() {
    const { app } = this;
    this.readPhone();
    for (const end of this.leave) end();
    await app.restart();
    // Its timer would make time pass in small steps.
    await app.root.network.dispose();
    this.leave = holdPhone(app);
    await app.root.initComponent("DOVU");
    if (this.hasAccount) await app.root.user.trySilentLogin();
  }

  /** Over a good network; from the checkout on it is a bad one. */
  private async fillCart() {
    const { app } = this;
    const { root, sandbox } = app;
    sandbox.faults.clear();
    await settled();
    const giftCard = sandbox.world.payments.giftCards.get("6006491000000100");
    if (giftCard) giftCard.balance = 10_000;
    const { orderID: leftBehind } = root.common;
    if (leftBehind) await ApiServices.Cart.clearCart(null, { orderId: leftBehind });
    await fillCart(app, "pickup");
    spoilNetwork(sandbox, "SUBMIT_ORDER");
    const orderId = String(root.common.orderID);
    this.totals.set(orderId, 0);
    return orderId;
  }

  /** They press the button twice at a time, until the order is confirmed or they have enough. */
  private async checkOut(orderId: string, way: WayToPay, givesUp: boolean) {
    const { app } = this;
    const { root } = app;
    let checkout = await openCheckout(app, "pickup");
    waysToPay[way].choose(checkout);
    for (let tries = 1; tries <= 20 && root === app.root; tries += 1) {
      const { store, payment } = checkout;
      if (store.cartOrder?.orderId !== orderId || !store.checkoutAttributes) {
        checkout = await openCheckout(app, "pickup");
        waysToPay[way].choose(checkout);
        continue;
      }
      this.totals.set(orderId, Math.round(payment.orderTotalIncludingGratuity * 100));
      await Promise.all([press(checkout, waysToPay[way]), press(checkout, waysToPay[way])]);
      await wait(0.5);
      this.readPhone();
      if (this.confirmed.has(orderId) || givesUp) return;
      root.appMessages.showErrorDialog = false;
      if (tries === 3) way = "at the restaurant";
      if (tries >= 3) waysToPay[way].choose(checkout);
    }
  }
}

/** What can't be meant for others: card numbers, security codes, what wallets and keys say. */
const secrets = /4000-?0030|\b737\b|secret|nonce-1|rsa-|9999\d+1111/;

test(`of ${orders} orders over a bad network, each is charged as its guest was told`, async () => {
  const written: string[] = [];
  Logger.setWriter((entry) => written.push(String(entry)));
  let [count, disturbedCalls, calls] = [0, 0, 0];
  for (let seed = 1; count < orders; seed += 1) {
    vi.setSystemTime(evening);
    const app = await openShop({ seed, factories: storesWithoutMenu });
    const guest = new Guest(app, seed);
    let isOver = false;
    const day = guest.spendDay().finally(() => {
      isOver = true;
    });
    while (!isOver) await vi.advanceTimersToNextTimerAsync();
    await day;

    const { sandbox, phone, root } = app;
    expect(root.user.isLoggedIn).toBe(guest.hasAccount);
    for (const [orderId, total] of guest.totals) {
      const told = guest.confirmed.has(orderId) ? total : 0;
      expect([seed, orderId, chargedFor(app, orderId)]).toEqual([seed, orderId, told]);
    }
    expect(sandbox.calls.submittedTwice()).toEqual([]);
    written.push(...phone.texts.local.values(), ...phone.texts.session.values());
    count += guest.totals.size;
    calls += sandbox.calls.all.length;
    disturbedCalls += sandbox.calls.all.filter(({ fault }) => fault).length;
    root.clearAll();
  }
  expect(disturbedCalls / calls).toBeGreaterThan(0.04);
  expect(written.filter((text) => secrets.test(text))).toEqual([]);
}, 3_600_000);
