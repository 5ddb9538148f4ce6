// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { PlatformUtil } from "vornix/core/platform-util";
import { StoreProvider } from "vornix/core/use-store";
import {
  beginCheckout,
  chargedFor,
  noonInOrlando,
  soon,
  type WayToPay,
  waysToPay,
} from "vornix/features/checkout/testing/checkout-guest";
import { Errors } from "vornix/foundation/error-texts";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { PaymentButton } from "./payment-button";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

/** Renders the button for an order that is ready to be paid. `platform` can replace the wallets. */
async function openButton(way: WayToPay, platform: Partial<PlatformUtil> = {}) {
  const checkout = await beginCheckout("pickup", { platform });
  waysToPay[way].choose(checkout);
  const onPress = vi.fn();
  render(
    <StoreProvider store={checkout.root}>
      <OverlayHost>
        <PaymentButton handleIsPlaceOrderClicked={onPress} />
      </OverlayHost>
    </StoreProvider>,
  );
  const button = screen.getByRole("button");
  return { ...checkout, button, onPress, isBusy: () => checkout.root.refreshInProgress };
}

test("several presses place one order and charge its total once", async () => {
  const { button, orders, onPress, payment, store, routes, ...app } = await openButton("new card");
  const total = Math.round(payment.orderTotalIncludingGratuity * 100);
  for (const _ of "four") fireEvent.click(button);
  await soon(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));
  expect(orders()).toHaveLength(1);
  expect(onPress).toHaveBeenCalledOnce();
  expect(chargedFor(app, store.cartOrder?.orderId)).toBe(total);
});

test("a press without the zip code's city loads the city first", async () => {
  const { button, payment, routes } = await openButton("new card");
  const { creditCardInfo: card } = payment;
  Object.assign(card, {
    fullAVSEnabled: true,
    addressLine1: "120 Lake Avenue",
    city: "",
    state: "",
  });
  fireEvent.click(button);
  await soon(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));
});

test("without the guest's name nothing is sent, and the form shows errors", async () => {
  const { button, orders, onPress, store } = await openButton("at the restaurant");
  expect(button.textContent).toBe("Place Order");
  store.contactInfoModel.fName = "";
  fireEvent.click(button);
  expect([store.contactInfoModel.showFormError, orders()]).toEqual([true, []]);
  store.contactInfoModel.fName = "Ana";
  fireEvent.click(button);
  expect(store.contactInfoModel.showFormError).toBe(false);
  expect(onPress).toHaveBeenCalledTimes(2);
  await soon(() => expect(orders()).toHaveLength(1));
});

test("two presses open a wallet's sheet once, and it closes with the order's result", async () => {
  let approve = (_: Record<string, unknown>) => {};
  const performApplePay = vi.fn(
    () =>
      new Promise<Record<string, unknown>>((resolve) => {
        approve = resolve;
      }),
  );
  // The page must not stay covered even if this never ends.
  const completeApplePay = vi.fn(() => new Promise<void>(() => {}));
  const platform = { performApplePay, completeApplePay };
  const { button, orders, isBusy } = await openButton("Apple Pay", platform);
  expect(button.textContent).toBe("Pay WithPay");
  for (const _ of "two") fireEvent.click(button);
  expect([performApplePay.mock.calls.length, isBusy()]).toEqual([1, true]);
  approve({ billingContact: {}, token: {} });
  await soon(() => expect(completeApplePay).toHaveBeenCalledExactlyOnceWith(true));
  expect(orders()).toHaveLength(1);
  await soon(() => expect(isBusy()).toBe(false));
});

type Guest = Awaited<ReturnType<typeof openButton>>;

/** Reloads the app: unmounts the screens, then drops the stores. */
function reloadApp({ root }: Guest) {
  cleanup();
  root.clearAll();
}

test.each<[string, (guest: Guest) => unknown]>([
  ["if the total has changed", ({ payment }) => (payment.gratuityModel.selectedTipPercentage = 30)],
  ["after a reload of the app", reloadApp],
  ["after the timeout", () => vi.advanceTimersByTimeAsync(6 * 60_000)],
])("a wallet's approval isn't used %s, and an error is shown", async (_, change) => {
  let approve = (_: Record<string, unknown>) => {};
  const performApplePay = () => new Promise<Record<string, unknown>>((done) => (approve = done));
  const completeApplePay = vi.fn(async () => {});
  const guest = await openButton("Apple Pay", { performApplePay, completeApplePay });
  vi.useFakeTimers({ now: noonInOrlando });
  fireEvent.click(guest.button);
  await change(guest);
  approve({ billingContact: {}, token: {} });
  await soon(() => expect(completeApplePay).toHaveBeenCalledExactlyOnceWith(false));
  const { title } = guest.root.appMessages;
  expect([title, guest.orders(), guest.isBusy()]).toEqual(["Payment Not Sent", [], false]);
});

test("a wallet's sheet doesn't open again while the order is being sent", async () => {
  const performGooglePay = vi.fn(async () => ({ paymentMethodData: { info: {} } }));
  const { button, orders, sandbox, isBusy } = await openButton("Google Pay", { performGooglePay });
  sandbox.faults.add({ effect: "slow", delay: 100, endpoint: "SUBMIT_ORDER" });
  fireEvent.click(button);
  await soon(() => expect(isBusy()).toBe(false));
  for (const _ of "three") fireEvent.click(button);
  await soon(() => expect(orders()).toHaveLength(1));
  expect(performGooglePay).toHaveBeenCalledOnce();
});

test.each([
  ["Apple Pay", { performApplePay: () => Promise.resolve(null) }, "Apple Pay authorization failed"],
  [
    "Apple Pay",
    { performApplePay: () => Promise.reject(Errors.APPLE_PAY_CANCELLED) },
    "Apple Pay cancelled",
  ],
  [
    "Google Pay",
    { performGooglePay: () => Promise.reject(Errors.GOOGLE_PAY_ERRORED) },
    "Would you like to Pay at Restaurant?",
  ],
  [
    "PayPal",
    { performPayPal: () => Promise.reject(Errors.PAYPAL_CANCELLED) },
    "PayPal payment cancelled",
  ],
] as const)(
  "$0 without an approval shows $2 and enables the button again",
  async (way, platform, words) => {
    const { button, dialog, isBusy, orders } = await openButton(way, platform);
    fireEvent.click(button);
    await soon(() => expect(dialog()).toContain(words));
    await soon(() => expect(button.getAttribute("aria-disabled")).not.toBe("true"));
    expect([isBusy(), orders()]).toEqual([false, []]);
  },
);
