// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeAll, expect } from "vitest";
import { wait } from "vornix/core/testing/bad-network";
import { StoreProvider } from "vornix/core/use-store";
import type { Payment } from "vornix/features/checkout/payment/payment";
import { card } from "vornix/features/checkout/payment/testing/open-payment";
import { fillCart, openCheckout } from "vornix/features/checkout/testing/checkout-guest";
import { PaymentPage } from "vornix/features/checkout/view/page/payment-page";
import { useCheckoutStart } from "vornix/features/checkout/view/page/use-checkout-start";
import { SiteCheckout } from "vornix/features/checkout/web/testing/site-checkout";
import { pageStores } from "vornix/features/page-stores";
import { initi18n } from "vornix/foundation/texts";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import appConfigData from "../../../../../sandbox/domains/texts.json";
import { findGuest } from "../../../../../sandbox/world/guests";
import { PageGuest, testJourneys } from "./testing/page-guest";

const stepsOfEach = 60;
const { restaurant, menuList, orderPayment, checkout, orderConfirmation } = pageStores;
const factories = { restaurant, menuList, orderPayment, checkout, orderConfirmation };

beforeAll(() =>
  Promise.all([initi18n({ appConfigData }), checkout.load?.(), orderConfirmation.load?.()]),
);
// The stores end with the test, and the page needs them.
afterEach(cleanup);

function AppCheckout() {
  const { state } = useCheckoutStart();
  return state === "ready" && <PaymentPage showDetails={() => {}} />;
}

const toCents = (text = "") => Math.round(Number(/\d+(\.\d+)?/.exec(text)?.[0] ?? 0) * 100);

/** Returns the sum beside a label, in cents. */
function sumBeside(label: string) {
  let part = screen.queryAllByText(label).at(0) ?? null;
  while (part?.textContent === label) part = part.parentElement;
  return toCents(part?.textContent?.replace(label, ""));
}

/** Returns the selected card, or that the guest pays at the restaurant. */
function selectedMethod() {
  const radio = document.querySelector('[role="radio"][aria-checked="true"]');
  if (radio?.getAttribute("aria-label") === "Pay at Restaurant") return "inStorePayment";
  const number = screen.queryAllByLabelText<HTMLInputElement>(/^Card Number/).at(0)?.value;
  const tiles = [...document.querySelectorAll('[aria-pressed="true"]')];
  const saved = tiles.map(({ textContent }) => /xxxx (\d{4})/.exec(textContent ?? "")?.[1]);
  return `creditCard ${radio ? number?.slice(-4) : saved.at(-1)}`;
}

/** Reads from the page who pays how much, in cents. */
function readBill() {
  const bill: Record<string, number> = { tip: sumBeside("Add a tip") };
  let toPay = sumBeside("Total");
  const giftCards = /Ending With (\d{4})(?:Remove)?-\s\$([\d.]+)/g;
  for (const [, digits, sum] of document.body.textContent?.matchAll(giftCards) ?? []) {
    bill[`giftCard ${digits}`] = toCents(sum);
    toPay -= toCents(sum);
  }
  if (toPay) bill[selectedMethod()] = toPay;
  return bill;
}

function type(label: string | RegExp, value: string) {
  const field = screen.queryAllByLabelText(label).at(0);
  if (field) fireEvent.change(field, { target: { value } });
}

/** Changes again and again how an order is paid. */
class PayingGuest extends PageGuest<"checkout"> {
  protected page = "checkout" as const;
  /** What the page has shown at each press of the button. */
  private readonly bills: object[] = [];

  constructor(seed: number) {
    // The site's checkout loads its stores itself.
    super(seed, factories, { checkout: "" });
    const guest = findGuest(this.app.sandbox.world, "ana@example.com");
    guest?.giftCards.push({ ...guest.giftCards[0], giftCardNumber: "6006491000000010" });
  }

  async travel() {
    await this.load("checkout");
    await this.app.root.user.doLogin();
    await this.open();
    for (let count = 0; count < stepsOfEach; count += 1) {
      const [name, step] = this.oneOf(Object.entries(this.steps));
      this.note(name);
      await step();
      await this.rest();
      this.compareCharges();
    }
  }

  /** Opens the payment of the order, or of a new one. */
  private async open() {
    const { app } = this;
    cleanup();
    if (this.isOnSite) await this.load("checkout");
    app.phone.platform.getDFPSessionId = () => wait(1).then(() => "fingerprint");
    app.root.onAppLayout({ width: 390, height: 844 });
    if (!this.order?.lines.length) await fillCart(app, "pickup", this.oneOf([1, 2, 4]));
    await openCheckout(app, "pickup");
    this.route = "";
    render(
      <StoreProvider store={app.root}>
        <OverlayHost>
          {this.isOnSite ? (
            <SiteCheckout path="/commerce/checkout?step=payment" />
          ) : (
            <AppCheckout />
          )}
        </OverlayHost>
      </StoreProvider>,
    );
  }

  /** Waits until nothing covers the page, and closes dialogs. Then opens a page that was left. */
  private async rest() {
    const { root } = this.app;
    const { appMessages, network } = root;
    const isCovered = () =>
      root.initInProgress || root.refreshInProgress || network.isNetworkBusy();
    do {
      await wait(0.3);
      if (!appMessages.showErrorDialog) continue;
      this.note(`  ${appMessages.title}: ${appMessages.subTitles}`);
      appMessages.showErrorDialog = false;
      appMessages.dialogOptions?.okBtnOnClick?.();
    } while (isCovered() && !this.route);
    if (this.route) await this.open();
  }

  /** Presses an element of the page, by its text or label, if there is one. */
  private press(name: string | RegExp) {
    let found = screen.queryAllByText(name);
    if (!found.length) found = screen.queryAllByLabelText(name);
    if (found.length) fireEvent.click(this.oneOf(found));
  }

  private readonly steps: Record<string, () => unknown> = {
    "a tip": () => this.press(/^\d+%$/),
    "a typed tip": () => {
      this.press("Custom");
      type(/^\$ \d/, this.oneOf(["125", "1250"]));
    },
    "a tip or none": () => this.press("Add a tip"),
    "a gift card": () => this.press(this.oneOf(["0025", "0010"])),
    "a saved card": () => {
      this.press(this.oneOf(["1111", "2222"]));
      type(/^CV/, "123");
    },
    "a new card": () => {
      this.press("Credit/Debit Card");
      const number = this.oneOf(["4000003000003331", "4000003000000402"]);
      Object.assign((this.app.root.orderPayment as Payment).creditCardInfo, card(number));
    },
    "at the restaurant": () => this.press("Pay at Restaurant"),
    "a coupon": () => {
      this.press("ADD");
      type("Add Coupon Code", this.oneOf(["WELCOME10", "save5"]));
      this.press("APPLY");
    },
    "no coupon": () => this.press("Remove"),
    "another device changes the cart": () => {
      const [line] = this.order?.lines ?? [];
      if (line) line.quantity = this.oneOf([1, 2, 3]);
    },
    "open again": () => this.open(),
    pay: () => this.pay(),
    "pay, too": () => this.pay(),
  };

  private async pay() {
    const button = screen.queryByText("Place Order");
    if (!button) return;
    const bill = { order: this.order?.id, ...readBill() };
    this.note(`  ${JSON.stringify(bill)}`);
    this.bills.push(bill);
    fireEvent.click(button);
    if (!this.isOnSite || this.happens(0.7)) return;
    // The browser's back button works even while the page is covered.
    await wait(0.3);
    this.press("Order Details");
    await this.rest();
    this.press("Payment");
  }

  private compareCharges() {
    const charged: Record<string, Record<string, number>> = {};
    for (const charge of this.app.sandbox.world.payments.charges) {
      const { subject, method, lastDigits = "", amount, tip } = charge;
      charged[subject] ??= { tip: 0 };
      charged[subject].tip += tip;
      charged[subject][`${method} ${lastDigits}`.trim()] = amount + tip;
    }
    const bills = Object.entries(charged);
    for (const [order, bill] of bills) expect(this.bills).toContainEqual({ order, ...bill });
    this.placedOrders = bills.length;
  }
}

testJourneys("in journey %i, orders are paid as the checkout has shown", PayingGuest);
