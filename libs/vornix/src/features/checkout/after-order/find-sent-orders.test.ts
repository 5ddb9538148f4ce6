import { when } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import { PlatformType } from "vornix/foundation/platform-type";
import type { Payment } from "../payment/payment";
import { enterGiftCard } from "../payment/testing/open-payment";
import {
  chargedFor,
  fillCart,
  noonInOrlando,
  openCheckout,
  openShop,
  press,
  soon,
  type TestApp,
  waysToPay,
} from "../testing/checkout-guest";
import { findSentOrders, reportOrderAfterReload } from "./find-sent-orders";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

const routes = ({ phone }: TestApp) => phone.openedRoutes.map(({ path }) => path);

/**
 * Sends an order whose response takes a minute. Resolves once the order is paid, so that the caller
 * can restart the app before the response arrives.
 */
async function killWhileOrdering(login?: string, options?: TestAppOptions) {
  const app = await openShop(options);
  if (login) {
    app.mockSignIn(login);
    await app.root.user.doLogin();
  }
  await fillCart(app, "pickup");
  const checkout = await openCheckout(app, "pickup");
  const way = waysToPay["new card"];
  way.choose(checkout);
  const orderId = checkout.store.cartOrder?.orderId;
  app.sandbox.faults.add({ effect: "late", endpoint: "SUBMIT_ORDER", delay: 60_000, times: 1 });
  // The order must be found even if the profile hasn't loaded.
  app.root.user.userProfile = null;
  void press(checkout, way);
  await vi.waitFor(() => expect(chargedFor(app, orderId)).toBeGreaterThan(0));
  return { app, orderId };
}

const open = async (app: TestApp) => {
  await app.restart();
  await app.root.initComponent("DOVU");
};

it("after the app was killed, the next start opens the order's confirmation", async () => {
  const { app, orderId } = await killWhileOrdering();
  await open(app);
  await vi.waitFor(() => expect(routes(app)).toEqual(["/commerce/order-confirmation"]));
  expect(app.phone.openedRoutes[0].params).toEqual([{ name: "orderId", value: orderId }]);
  const { texts } = app.phone;
  await vi.waitFor(() => expect(texts.local.get("POS_TOKEN")).toMatch('"curbsideEnabled":"true"'));
  expect(texts.local.get("POS_TOKEN")).toMatch("ana@example.com");

  // The app ends before the guest has seen the confirmation.
  await open(app);
  await vi.waitFor(() => expect(routes(app)).toEqual(["/commerce/order-confirmation"]));
});

it("a member's order is reported only once the same member has signed in", async () => {
  const { app } = await killWhileOrdering("ana@example.com");
  expect(app.phone.texts.local.get("SENT_ORDERS")).toMatch(/"account":"\w/);
  // The sign-in has expired meanwhile.
  app.phone.texts.secure.clear();
  await open(app);
  for (const login of ["leo@example.com", "ana@example.com"]) {
    expect(routes(app)).toEqual([]);
    app.mockSignIn(login);
    await app.root.user.doLogin();
    await new Promise((settled) => setTimeout(settled, 50));
    // Signing in as another guest reloads the app. Sign in again after the reload.
    await when(() => !app.root.reloadInProgress);
    await app.root.user.trySilentLogin();
  }
  await vi.waitFor(() => expect(routes(app)).toEqual(["/commerce/order-confirmation"]));
});

it("an order that is found late leaves the next order's cart and gift card unchanged", async () => {
  const { app } = await killWhileOrdering();
  const stop = app.sandbox.faults.add({ effect: "refused", endpoint: "CART_ORDER_DETAILS" });
  await open(app);
  await fillCart(app, "pickup");
  stop();
  const { menuList } = app.root;
  const payment = app.root.orderPayment as Payment;
  payment.orderPriceInfo = { rawSubTotal: 5 };
  enterGiftCard(payment, "6006491000000010", 10);
  await menuList?.callOrderDetailsOnCartOprn();
  expect([menuList?.cartModel.noOfCartItems, routes(app)]).toEqual([2, []]);
  await soon(() => expect(routes(app)).toEqual(["/commerce/order-confirmation"]));
  expect(menuList?.cartModel.noOfCartItems).toBe(2);
  expect(payment.giftCards[0].card.giftCardBalance).toBe(10);
});

it("a member's order is found even if their profile loads late", async () => {
  const { app } = await killWhileOrdering("ana@example.com");
  const stop = app.sandbox.faults.add({ effect: "refused", endpoint: "PROFILE" });
  await open(app);
  await app.root.user.trySilentLogin();
  expect([app.root.user.isLoggedIn, app.root.user.userProfile]).toEqual([true, null]);
  stop();
  await soon(() => expect(routes(app)).toEqual(["/commerce/order-confirmation"]));
});

it("an error doesn't replace for good the notice of an order whose member isn't signed in", async () => {
  const { app, orderId = "" } = await killWhileOrdering("ana@example.com");
  app.phone.texts.secure.clear();
  await open(app);
  void reportOrderAfterReload(app.root, orderId);
  const { appMessages } = app.root;
  const notice = () => appMessages.showSuccessDialog && appMessages.title;
  await soon(() => expect(notice()).toBe("Your Order Is Placed"));
  appMessages.showError("No menu");
  appMessages.showErrorDialog = false;
  expect(notice()).toBe("Your Order Is Placed");
  appMessages.showSuccessDialog = false;
  expect(notice()).toBe(false);
});

describe("on the site", () => {
  const openPages = async () => {
    const opened: string[] = [];
    const redirectToURL = (address?: string | null) => void opened.push(String(address));
    const platform = { PLATFORM_TYPE: PlatformType.WEB, redirectToURL };
    return { opened, ...(await killWhileOrdering(undefined, { platform })) };
  };
  const confirmation = "/commerce/order-confirmation?orderId=";

  it("a reloaded checkout redirects to its order's confirmation", async () => {
    const { app, opened, orderId } = await openPages();
    await app.restart();
    await app.root.initComponent("Checkout");
    await soon(() => expect(opened).toEqual([confirmation + orderId]));
    expect(app.phone.texts.local.has("SENT_ORDERS")).toBe(false);
  });

  const openPage = async (app: TestApp) => {
    await app.restart();
    void findSentOrders(app.root);
    const { appMessages } = app.root;
    await soon(() => expect(appMessages.showSuccessDialog).toBe(true));
    expect(appMessages.title).toBe("Your Order Is Placed");
    return appMessages;
  };

  it("other pages show a notice of the order until the guest closes it", async () => {
    const { app, opened, orderId } = await openPages();
    await openPage(app);
    const notice = await openPage(app);
    expect(opened).toEqual([]);
    const { okBtnOnClick } = notice.dialogOptions ?? {};
    notice.showSuccessDialog = false;
    okBtnOnClick?.();
    await soon(() => expect(opened).toEqual([confirmation + orderId]));
    expect(app.phone.texts.local.has("SENT_ORDERS")).toBe(false);
  });

  it("an error replaces the notice only until the error is closed", async () => {
    const { app } = await openPages();
    const messages = await openPage(app);
    const { dialogOptions: notice } = messages;
    const isKept = () => app.phone.texts.local.has("SENT_ORDERS");
    const shown = () => [messages.showErrorDialog, messages.showSuccessDialog, messages.title];
    for (const title of ["No menu", "No times"]) {
      const error = { okBtnText: "Try Again", okBtnOnClick: () => messages.showError("Nothing") };
      messages.showError(title, "", null, error);
      expect([...shown(), messages.dialogOptions]).toEqual([true, false, title, error]);
      // The dialog's button closes the dialog, then calls its callback, which fails again.
      messages.showErrorDialog = false;
      error.okBtnOnClick();
      expect(shown()).toEqual([true, false, "Nothing"]);
      messages.showErrorDialog = false;
      expect(shown()).toEqual([false, true, "Your Order Is Placed"]);
      await new Promise((next) => setTimeout(next));
      expect([messages.dialogOptions, isKept()]).toEqual([notice, true]);
    }
    messages.showSuccess("Saved");
    messages.showSuccessDialog = false;
    expect([...shown(), isKept()]).toEqual([false, true, "Your Order Is Placed", true]);
    messages.showSuccessDialog = false;
    await soon(() => expect(isKept()).toBe(false));
  });
});
