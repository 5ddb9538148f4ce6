import { expect } from "vitest";
import { wait } from "vornix/core/testing/bad-network";
import { toCents } from "vornix/features/checkout/payment/amounts/cents";
import { enterGiftCard } from "vornix/features/checkout/payment/testing/open-payment";
import {
  chargedFor,
  type ShownPayment,
  tableGuest,
} from "vornix/features/mobile-pay/testing/table-guest";
import { findCheck } from "../../../../../../../sandbox/world/checks";
import type { Activity, SimulatedGuest, Steps } from "../simulated-guest";

const total = 7546;

/** Pays the checks of meals at the table. */
export class CheckActivity implements Activity {
  private readonly shownPayments = new Map<string, ShownPayment>();
  private code = "";
  private checks = 0;

  constructor(private readonly guest: SimulatedGuest) {}

  steps(): Steps {
    return {
      "pay their check": () => this.pay(),
      ...(this.code && { "pay the rest of their check": () => this.pay(this.code) }),
    };
  }

  private async pay(code = `1002004${10_000 + this.checks++}`) {
    const { guest } = this;
    const { root } = guest;
    this.code = code;
    await guest.root.initComponent("MobilePay", true);
    const table = tableGuest(guest.app);
    const { store, payment } = table;
    await store.reset();
    await table.enter(code);
    // If the check doesn't load, the app shows nothing new about it.
    if (table.page() !== "CHECK" && !/paid|closed/.test(store.checkModel.errorMessage ?? ""))
      return;
    this.shownPayments.delete(code);
    if (table.page() === "CHECK") {
      payment.deSelectGiftCards();
      if (guest.happens(0.3)) enterGiftCard(payment, "6006491000000025", 25);
      table.chooseCard(guest.happens(0.2) ? "4000003000000402" : undefined);
      await Promise.all([store.payCheck(), guest.happens(0.5) && store.payCheck()]);
      await wait(70);
    }
    // An app that has ended shows no result.
    if (root !== guest.root) return;
    const shown = table.shownPayment();
    guest.note(`  ${code}: ${shown.isPaid ? "paid" : "open"}, ${shown.paid} by them`);
    if (!guest.dialog()?.startsWith("Not Confirmed Yet")) this.shownPayments.set(code, shown);
  }

  compare() {
    const { sandbox } = this.guest.app;
    for (const [code, { isPaid, paid }] of this.shownPayments) {
      const payments = findCheck(sandbox.world, this.guest.brand, code)?.payments ?? [];
      const sum = payments.reduce((cents, { amount }) => cents + toCents(amount), 0);
      expect([code, isPaid]).toEqual([code, sum === total]);
      expect(sum).toBeLessThanOrEqual(total);
      if (paid !== null) expect([code, paid]).toEqual([code, chargedFor(this.guest.app, code)]);
    }
  }
}
