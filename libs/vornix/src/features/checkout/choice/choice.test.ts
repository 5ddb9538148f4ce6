import { afterEach, beforeEach, describe, expect, it, test, vi } from "vitest";
import {
  beginCheckout,
  fillCart,
  noonInOrlando,
  openCheckout,
  soon,
} from "../testing/checkout-guest";
import { tipSettings } from "./tip-settings";
import { allowedWallets, firstOnlineType } from "./wallet-offer";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

test.each([
  ["for today", {}, {}, 0, false, [true, true]],
  ["for tomorrow", {}, {}, 1, false, [false, false]],
  ["within the wallet's number of days", { applePayThresholdDays: 3 }, {}, 3, false, [true, false]],
  ["for a past date", {}, {}, -1, false, [true, true]],
  ["if the order excludes Google Pay", {}, { webGooglePay: false }, 0, false, [true, false]],
  [
    "in development, even if a setting excludes them",
    { webApplePay: false },
    {},
    0,
    true,
    [true, true],
  ],
] as const)(
  "allowed wallets %s",
  (_, attributes, checkout, days, isDevelopment, [apple, google]) => {
    expect(allowedWallets(attributes, checkout, days, isDevelopment)).toEqual({ apple, google });
  },
);

const both = { apple: true, google: true };
const appleOnly = { apple: true, google: false };
const neither = { apple: false, google: false };
test.each([
  ["none", both, both, "none", "ap"],
  ["none", both, { apple: false, google: true }, "none", "gp"],
  ["none", both, neither, "cc", "cc"],
  ["gp", appleOnly, appleOnly, "none", "ap"],
  ["gp", both, appleOnly, "none", "gp"],
  ["ap", neither, neither, "none", "none"],
  ["cc", neither, neither, "none", "cc"],
  ["paypal", both, both, "none", "paypal"],
] as const)(
  "with %s chosen, %j allowed, %j available and the fallback %s, %s is preselected",
  (chosen, allowed, available, otherwise, expected) => {
    expect(firstOnlineType(chosen, allowed, available, otherwise)).toBe(expected);
  },
);

test("tip settings that are 0 or not a number fall back to the defaults", () => {
  const texts = { min_tip_percentage: "0", defaultTipPercentage: "12.5", max_tip_label_step: "x" };
  expect(tipSettings(false, texts)).toEqual({ least: 0, most: 25, step: 5, usual: 12.5 });
  const ofDelivery = {
    togo_delivery_min_tip_percentage: "0",
    defaultTogoDeliveryTipPercentage: "12.5",
  };
  expect(tipSettings(true, ofDelivery)).toEqual({ least: 10, most: 25, step: 5, usual: 12 });
});

describe("the offered wallets", () => {
  it("ignore the phone's response for an earlier pickup time, and leave out a wallet whose check fails", async () => {
    const answers: ((isAvailable: boolean) => void)[] = [];
    const { store, payment, root } = await beginCheckout("pickup", {
      platform: {
        canMakeApplePayPayment: () => new Promise((resolve) => answers.push(resolve)),
        canMakeGooglePayPayment: () => Promise.reject(new Error("No such service")),
      },
    });
    expect(root.refreshInProgress).toBe(true);
    // No wallet is allowed for an order in eight days.
    store.timeModel.setPickupTimeResponse({ actualPickupDateTime: "2026-05-09 18:00:00" });
    store.determinePaymentMethods();
    for (const answer of answers) answer(true);
    await soon(() => expect(root.refreshInProgress).toBe(false));
    expect([payment.isApplePayEnabled, payment.activeOtherOptionTab]).toEqual([false, "none"]);

    store.timeModel.setPickupTimeResponse(null);
    store.determinePaymentMethods();
    answers.at(-1)?.(true);
    await soon(() => expect(payment.activeOtherOptionTab).toBe("ap"));
    expect([payment.isApplePayEnabled, payment.isGooglePayEnabled]).toEqual([true, false]);
  });

  it("leave a saved card chosen", async () => {
    const app = await beginCheckout();
    app.mockSignIn("ana@example.com");
    await app.root.user.doLogin();
    await fillCart(app, "pickup");
    const { store, payment } = await openCheckout(app, "pickup");
    payment.selectCreditCard(payment.creditCards[0]);
    store.determinePaymentMethods();
    await soon(() => expect(app.root.refreshInProgress).toBe(false));
    expect(payment.isSavedCreditCardSelected).toBe(true);
  });
});

test("a coupon changes the price, and a rejected one marks its field without a dialog", async () => {
  const { store, payment, phone, dialog } = await beginCheckout();
  const { couponModel } = payment;
  couponModel.couponCode = " NOPE ";
  await store.applyCoupon();
  expect([couponModel.isCouponValid, couponModel.isCouponLoading]).toEqual([false, false]);
  expect(phone.events.at(-1)).toMatchObject({
    name: "couponFail",
    data: { couponCode: " NOPE ", errorCode: "CPN401" },
  });
  expect(dialog()).toBeNull();

  const before = payment.orderTotal;
  couponModel.couponCode = " WELCOME10 ";
  await store.applyCoupon();
  expect(payment.orderTotal).toBeLessThan(before);
  expect(couponModel).toMatchObject({ couponCode: "", appliedCouponCode: "10% off" });
  await store.removeCoupon();
  expect(payment.orderTotal).toBe(before);
});

test("a chosen tip is reset when the type of order changes", async () => {
  const app = await beginCheckout();
  const { gratuityModel } = app.payment;
  expect(gratuityModel.selectedTipPercentage).toBe(15);
  gratuityModel.selectedTipPercentage = 20;
  await openCheckout(app, "pickup");
  expect(gratuityModel.selectedTipPercentage).toBe(20);
  await fillCart(app, "catering pickup");
  await openCheckout(app, "catering pickup");
  expect(gratuityModel.selectedTipPercentage).toBe(15);
});
