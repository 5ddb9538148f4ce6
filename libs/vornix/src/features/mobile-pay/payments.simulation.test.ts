import { afterEach, beforeEach, expect, test, vi } from "vitest";
import {
  AppCrash,
  addNetworkFaults,
  retryLostCalls,
  runTimersUntil,
  settled,
  wait,
} from "vornix/core/testing/bad-network";
import { openTestApp } from "vornix/core/testing/test-app";
import { toCents } from "vornix/features/checkout/payment/amounts/cents";
import { enterGiftCard } from "vornix/features/checkout/payment/testing/open-payment";
import { Logger } from "vornix/foundation/logger";
import { createRandom } from "../../../../../sandbox/frame/random";
import type { Check } from "../../../../../sandbox/world/checks";
import { mobilePayStores, printedCode, type ShownPayment, tableGuest } from "./testing/table-guest";

/** Run more or other payments with `PAYMENTS=20000 SEED=1001 npx vitest run payments.simulation`. */
const payments = Number(process.env.PAYMENTS ?? 100);
const firstSeed = Number(process.env.SEED ?? 1);
const checksOfEach = 20;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-01T22:00:00Z") });
});
afterEach(() => {
  vi.useRealTimers();
  Logger.setWriter(() => {});
});

type App = ReturnType<typeof openTestApp>;
const apple = { billingContact: {}, token: { transactionIdentifier: "a-1" } };

/** With the bad card, only the gift card's part is paid. */
const ways = ["card", "gift card and card", "gift card and bad card", "Apple Pay"] as const;

/** Pays one check after another over a bad network. Sometimes the app ends during a payment. */
class Guest {
  readonly shownPayments = new Map<string, ShownPayment>();
  private readonly random: () => number;
  private readonly crash: AppCrash;
  private table!: ReturnType<typeof tableGuest>;
  private stopRetrying = () => {};

  constructor(
    readonly app: App,
    seed: number,
  ) {
    this.random = createRandom(seed);
    this.crash = new AppCrash(app.sandbox);
  }

  async spendDay() {
    const { sandbox } = this.app;
    await this.openApp();
    for (let index = 0; index < checksOfEach; index += 1) {
      const code = String(200_000_000_000 + index);
      this.addCheck(code);
      addNetworkFaults(sandbox, "MOBILE_PAY_PAYMENT_API");
      const givesUp = index % 2 === 0;
      const isLucky = index % 4 !== 3;
      const calls = isLucky ? Number.POSITIVE_INFINITY : Math.ceil(this.random() * 12);
      const visit = this.pay(code, index, givesUp);
      const isDead = (await this.crash.during(visit, calls)) === "dead";
      sandbox.faults.clear();
      await settled();
      if (!isDead) continue;
      await this.openApp();
      await this.pay(code, index, false);
    }
    this.stopRetrying();
  }

  private async openApp() {
    const { app } = this;
    this.stopRetrying();
    await app.restart();
    // The network's timer would make the fake clock advance in small steps.
    await app.root.network.dispose();
    this.stopRetrying = retryLostCalls(app.root);
    await app.root.initComponent("MobilePay", true);
    this.table = tableGuest(app);
  }

  private addCheck(code: string) {
    const { world } = this.app.sandbox;
    const sample = this.table.checkOf(printedCode) as Check;
    const check = { ...sample, code, number: world.nextId(), payments: [] };
    world.checks.set(`PQ ${code}`, check);
    world.payments.giftCards.set("6006491000000025", { balance: 2500, pin: "1234" });
  }

  /** Tries to pay the check. With `givesUp`, stops at the first definite error. */
  private async pay(code: string, index: number, givesUp: boolean) {
    const { app, table } = this;
    const { store } = table;
    await store.reset();
    for (let tries = 0; tries < 40 && table === this.table; tries += 1) {
      if (tries === 20) app.sandbox.faults.clear();
      const page = table.page();
      if (page === "CHECK") {
        // Another guest at the table pays a part just before.
        if (tries === 1 && index % 5 === 0) this.payPartInCash(code);
        await this.press(ways[(index + tries) % ways.length]);
      } else if (page === "CHECK_UPDATED") await store.loadCheck();
      else if (page === "PAYMENT_FAILURE") store.closePaymentFailure();
      else await table.enter(code);
      await wait(70);
      const shown = table.shownPayment();
      this.shownPayments.set(code, shown);
      if (shown.isPaid) return;
      const dialog = table.dialog();
      const isRefused = Boolean(dialog) || table.page() === "PAYMENT_FAILURE";
      if (givesUp && isRefused && !dialog?.startsWith("Not Confirmed Yet")) return;
      if (dialog) table.answer();
    }
  }

  private payPartInCash(code: string) {
    const check = this.table.checkOf(code);
    if (check?.payments.length) return;
    check?.payments.push({ paymentMethod: "cash", amount: 20, tipAmount: 0 });
  }

  private async press(way: (typeof ways)[number]) {
    const { store, payment, chooseCard } = this.table;
    payment.deSelectGiftCards();
    if (way.startsWith("gift card")) enterGiftCard(payment, "6006491000000025", 25);
    chooseCard(way.endsWith("bad card") ? "4000003000000402" : undefined);
    const pay = () => store.payCheck();
    if (way !== "Apple Pay") return Promise.all([pay(), pay()]);
    payment.activeOtherOptionTab = "ap";
    return store.onApplePayAuthorized({ payment: apple });
  }
}

/** Card numbers, security codes and tokens, which must not be logged. */
const secrets = /4000-?0030|\b737\b|rsa-|9999\d+1111/;

test(`for ${payments} checks paid over a bad network, the app shows what was charged`, async () => {
  const written: string[] = [];
  Logger.setWriter((entry) => written.push(String(entry)));
  let [count, disturbedCalls, calls, paidChecks] = [0, 0, 0, 0];
  for (let seed = firstSeed; count < payments; seed += 1) {
    const app = openTestApp({ seed, factories: mobilePayStores });
    const guest = new Guest(app, seed);
    await runTimersUntil(guest.spendDay());

    const { sandbox } = app;
    for (const [code, { isPaid, paid }] of guest.shownPayments) {
      const { checkOf, charged } = tableGuest(app);
      const amounts = checkOf(code)?.payments.map(({ amount }) => toCents(amount)) ?? [];
      const sum = amounts.reduce((total, amount) => total + amount, 0);
      expect([seed, code, isPaid]).toEqual([seed, code, sum === 7546]);
      expect(sum).toBeLessThanOrEqual(7546);
      if (paid !== null) expect([seed, code, paid]).toEqual([seed, code, charged(code)]);
      if (isPaid) paidChecks += 1;
    }
    count += guest.shownPayments.size;
    calls += sandbox.calls.all.length;
    disturbedCalls += sandbox.calls.all.filter(({ fault }) => fault).length;
    app.root.clearAll();
  }
  expect(disturbedCalls / calls).toBeGreaterThan(0.08);
  expect(paidChecks / count).toBeGreaterThan(0.5);
  expect(written.filter((text) => secrets.test(text))).toEqual([]);
}, 3_600_000);
