import { autorun, reaction } from "mobx";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import {
  AppCrash,
  addNetworkFaults,
  loadStores,
  retryLostCalls,
  runTimersUntil,
  settled,
  wait,
} from "vornix/core/testing/bad-network";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { createRandom } from "../../../../../sandbox/frame/random";
import { findSentOrders } from "./after-order/find-sent-orders";
import {
  chargedFor,
  fillCart,
  openCheckout,
  openShop,
  press,
  seeConfirmation,
  storesWithoutMenu,
  type TestApp,
  type WayToPay,
  waysToPay,
} from "./testing/checkout-guest";

/**
 * More orders find more faults: `ORDERS=10000 npx vitest run orders.simulation`. A failure names the
 * guest's number: `SEED=17 ORDERS=20` repeats guest 17.
 */
const orders = Number(process.env.ORDERS ?? 500);
const firstSeed = Number(process.env.SEED ?? 1);
const ordersOfEach = 20;
/** Late in the day there are fewer times to choose from, which keeps the test short. */
const evening = new Date("2026-05-01T22:00:00Z");
const ways: WayToPay[] = ["new card", "Apple Pay", "gift card", "at the restaurant", "PayPal"];

/**
 * The codes with which the service rejects a second request for a placed order. Without a code, it
 * returns the first response again if the request has the same id.
 */
const copyCodes = [undefined, "CRT443", "sessionExpired", "CRT410", "OrderService-CCPayAuth-Fail"];
const copyCodeOf = (seed: number) => copyCodes[seed % copyCodes.length];

beforeEach(async () => {
  // Load this code before the timers are fake. Otherwise much fake time passes meanwhile.
  await Promise.all([storesWithoutMenu.checkout?.load?.(), import("vornix/api/encryption/rsa")]);
  vi.useFakeTimers({ now: evening });
});
afterEach(() => {
  vi.useRealTimers();
  Logger.setWriter(() => {});
});

/**
 * Presses RETRY and closes dialogs while the app or a page is open. Returns functions that end
 * this.
 */
const playGuest = (root: Root) => [
  retryLostCalls(root),
  // Observe these values, as a page does. Otherwise MobX computes them again at each access.
  autorun(() => [root.checkout?.isValid, root.checkout?.timeModel.currentTimeSlot]),
  reaction(
    () => {
      const { appMessages, initInProgress } = root;
      const { showErrorDialog, showSuccessDialog } = appMessages;
      // Each start of the app creates new `appMessages`. `initInProgress` makes this run again.
      return { showErrorDialog, showSuccessDialog, initInProgress };
    },
    ({ showErrorDialog, showSuccessDialog }) => {
      if (showSuccessDialog) setTimeout(() => followNotice(root), 1000);
      if (showErrorDialog) setTimeout(() => closeError(root), 1000);
    },
  ),
];

/** Closes the error. A checkout without an order stays open until then. */
function closeError({ appMessages }: Root) {
  appMessages.showErrorDialog = false;
}

/** Presses the button of the success dialog if it is open. */
function followNotice({ appMessages }: Root) {
  if (!appMessages.showSuccessDialog) return;
  const { okBtnOnClick } = appMessages.dialogOptions ?? {};
  appMessages.showSuccessDialog = false;
  okBtnOnClick?.();
}

/**
 * A guest who places many orders over a bad network. Sometimes the app ends meanwhile. Every third
 * guest uses the site instead, and either reloads the checkout or returns to another page.
 */
class Guest {
  /**
   * By order id, the total at each press of the button. Changing to payment at the restaurant
   * removes the tip.
   */
  readonly agreed = new Map<string, number[]>();
  /** The ids of the orders whose confirmation the guest has seen. */
  readonly confirmed = new Set<string>();
  readonly hasAccount: boolean;
  /** True if the phone can't recognise the guest, who then continues without their account. */
  readonly losesSignIn: boolean;
  app!: TestApp;
  private readonly isOnSite: boolean;
  private readonly random: () => number;
  private leave: (() => void)[] = [];
  private crash!: AppCrash;

  constructor(private readonly seed: number) {
    this.random = createRandom(seed);
    this.hasAccount = seed % 2 === 0;
    this.isOnSite = seed % 3 === 0;
    this.losesSignIn = seed % 4 === 2 && !this.isOnSite;
  }

  async spendDay() {
    const platform = this.isOnSite
      ? { PLATFORM_TYPE: PlatformType.WEB, redirectToURL: this.openAddress }
      : {
          navigateToRoute: this.openScreen,
          isBiometricsEnabled: async () => !this.losesSignIn,
        };
    const app = await openShop({ seed: this.seed, factories: storesWithoutMenu, platform });
    this.app = app;
    const code = copyCodeOf(this.seed);
    if (code) app.sandbox.world.resubmitError = { code, message: "Not once more.", status: 409 };
    this.crash = new AppCrash(app.sandbox);
    await this.open();
    if (this.hasAccount) {
      app.mockSignIn("ana@example.com");
      await app.root.user.doLogin();
    }
    for (let index = 0; index < ordersOfEach; index += 1) {
      const orderId = await this.fillCart();
      const isLucky = index % 4 !== 3;
      const calls = isLucky ? Number.POSITIVE_INFINITY : Math.ceil(this.random() * 12);
      const way = ways[index % ways.length];
      const givesUp = index % 2 === 0;
      const checkout = this.checkOut(orderId, way, givesUp);
      if ((await this.crash.during(checkout, calls)) !== "dead") continue;
      await this.comeBack();
      if (!this.confirmed.has(orderId)) await this.checkOut(orderId, way, givesUp);
    }
    await this.comeBack();
    for (const end of this.leave) end();
  }

  /**
   * Opens the app again. The network stays bad for a while, and the profile fails to load at first.
   */
  private async comeBack() {
    const { faults } = this.app.sandbox;
    faults.add({ effect: "refused", endpoint: "PROFILE", times: Math.ceil(this.random() * 6) });
    await this.open();
    await wait(this.random() * 30);
    faults.clear();
    await settled();
  }

  private async open() {
    const { app } = this;
    const page = this.isOnSite ? (this.random() < 0.5 ? "Checkout" : "Curbside") : "DOVU";
    await app.restart(async (root) => {
      for (const end of this.leave) end();
      // The network's timer would slow the test down, because fake time would pass in small steps.
      root.network.init = async () => {};
      this.leave = playGuest(root);
      await loadStores(root, page);
      if (this.isOnSite) void findSentOrders(root);
    });
    if (this.hasAccount) await app.root.user.trySilentLogin();
  }

  private readonly openScreen = async (path: string, params?: unknown) => {
    if (path !== "/commerce/order-confirmation") return;
    const orderId = await seeConfirmation(this.app, params);
    if (orderId) this.confirmed.add(orderId);
  };

  private readonly openAddress = (address?: string | null) => {
    const [path, orderId] = address?.split("?orderId=") ?? [];
    if (path === "/commerce/order-confirmation") this.confirmed.add(orderId);
  };

  /** Fills the cart over a good network, then makes the network bad for the checkout. */
  private async fillCart() {
    const { app } = this;
    const { sandbox } = app;
    sandbox.faults.clear();
    await settled();
    // On the site, the next order begins on a new page with new stores.
    if (this.isOnSite) await this.open();
    const { root } = app;
    const giftCard = sandbox.world.payments.giftCards.get("6006491000000100");
    if (giftCard) giftCard.balance = 10_000;
    const { orderID: leftBehind } = root.common;
    const token = await root.user.getTokenSilentIfLoggedIn();
    if (leftBehind) await ApiServices.Cart.clearCart(token, { orderId: leftBehind });
    await fillCart(app, "pickup");
    addNetworkFaults(sandbox, "SUBMIT_ORDER");
    const orderId = String(root.common.orderID);
    this.agreed.set(orderId, []);
    return orderId;
  }

  /**
   * Opens the checkout. Returns null if the order is confirmed, the app restarts or 20 tries fail.
   */
  private async openCheckout(orderId: string) {
    const { app } = this;
    const { root } = app;
    for (let tries = 1; tries <= 20 && root === app.root; tries += 1) {
      if (this.confirmed.has(orderId)) return null;
      const [failure, checkout] = await handle(openCheckout(app, "pickup"));
      if (!failure) return checkout;
      if (root.checkout) throw failure;
      await wait(5);
    }
    return null;
  }

  /** Presses the button twice at a time, until the order is confirmed or the guest gives up. */
  private async checkOut(orderId: string, way: WayToPay, givesUp: boolean) {
    const { app } = this;
    const { root } = app;
    let checkout = await this.openCheckout(orderId);
    if (checkout) waysToPay[way].choose(checkout);
    for (let tries = 1; tries <= 20 && root === app.root; tries += 1) {
      if (this.confirmed.has(orderId) || !checkout) return;
      const { store, payment } = checkout;
      if (store.cartOrder?.orderId !== orderId || !store.checkoutAttributes) {
        checkout = await this.openCheckout(orderId);
        if (checkout) waysToPay[way].choose(checkout);
        continue;
      }
      this.agreed.get(orderId)?.push(Math.round(payment.orderTotalIncludingGratuity * 100));
      await Promise.all([press(checkout, waysToPay[way]), press(checkout, waysToPay[way])]);
      await wait(0.5);
      if (givesUp) return;
      root.appMessages.showErrorDialog = false;
      if (tries === 3) way = "at the restaurant";
      if (tries >= 3) waysToPay[way].choose(checkout);
    }
  }
}

/** Matches data that mustn't be logged or stored: card numbers, security codes, tokens and keys. */
const secrets = /4000-?0030|\b737\b|secret|nonce-1|rsa-|9999\d+1111/;

test(`each of ${orders} orders over a bad network is charged as its guest was shown`, async () => {
  const written: string[] = [];
  Logger.setWriter((entry) => written.push(String(entry)));
  const wrong: string[] = [];
  const figures: Record<string, { orders: number; placed: number; refusedCopies: number }> = {};
  let [count, disturbedCalls, calls] = [0, 0, 0];
  for (let seed = firstSeed; count < orders; seed += 1) {
    vi.setSystemTime(evening);
    const guest = new Guest(seed);
    await runTimersUntil(guest.spendDay());

    const { app } = guest;
    const { sandbox, phone, root } = app;
    if (!guest.losesSignIn) expect(root.user.isLoggedIn).toBe(guest.hasAccount);
    for (const [orderId, agreed] of guest.agreed) {
      const told = guest.confirmed.has(orderId) ? agreed : [0];
      const charged = chargedFor(app, orderId);
      if (told.includes(charged)) continue;
      wrong.push(`Guest ${seed} was told ${told} of order ${orderId}, which took ${charged}`);
    }
    for (const { path, body } of sandbox.calls.submittedTwice()) {
      wrong.push(`Guest ${seed} sent ${path} twice: ${JSON.stringify(body)}`);
    }
    written.push(...phone.texts.local.values(), ...phone.texts.session.values());
    const code = copyCodeOf(seed) ?? "by tag, or else CRT443";
    figures[code] ??= { orders: 0, placed: 0, refusedCopies: 0 };
    figures[code].orders += guest.agreed.size;
    figures[code].placed += guest.confirmed.size;
    const sent = sandbox.calls.to("SUBMIT_ORDER");
    figures[code].refusedCopies += sent.filter(({ status }) => status === 409).length;
    count += guest.agreed.size;
    calls += sandbox.calls.all.length;
    disturbedCalls += sandbox.calls.all.filter(({ fault }) => fault).length;
    root.clearAll();
  }
  if (process.env.ORDERS) console.table(figures);
  expect(wrong).toEqual([]);
  expect(disturbedCalls / calls).toBeGreaterThan(0.04);
  expect(written.filter((text) => secrets.test(text))).toEqual([]);
}, 3_600_000);
