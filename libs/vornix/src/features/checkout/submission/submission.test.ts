import { autorun, runInAction, when } from "mobx";
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import { pageStores } from "vornix/features/page-stores";
import { PlatformType } from "vornix/foundation/platform-type";
import { findGuest } from "../../../../../../sandbox/world/guests";
import { card, enterGiftCard } from "../payment/testing/open-payment";
import {
  acceptDeliveryTime,
  beginCheckout,
  chargedFor,
  fillCart,
  noonInOrlando,
  openCheckout,
  openShop,
  press,
  soon,
  storesWithoutMenu,
  type WayToOrder,
  waysToPay,
} from "../testing/checkout-guest";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

const placed = { status: "SUCCESS" };

describe("an order", () => {
  it("is sent only once if the guest presses several times", async () => {
    const { store, payment, orders, routes, sandbox } = await beginCheckout();
    payment.activePaymentTab = "payatrest";
    sandbox.faults.add({ effect: "slow", endpoint: "SUBMIT_ORDER", delay: 30 });
    const presses = [store.submitOrder(), store.submitOrder()];
    await soon(() => expect(orders()).toHaveLength(1));
    presses.push(store.submitOrder());
    expect(await Promise.all(presses)).toEqual([placed, placed, placed]);
    expect(await store.submitOrder()).toEqual(placed);
    expect(orders()).toHaveLength(1);
    await soon(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));
  });

  it("can't be changed while it waits for a slow phone's fingerprint", async () => {
    const getDFPSessionId = () => new Promise<string>((done) => setTimeout(done, 4_000, "id"));
    const { store, payment, root } = await beginCheckout("pickup", {
      platform: { getDFPSessionId },
    });
    payment.activePaymentTab = "payatrest";
    vi.useFakeTimers({ now: noonInOrlando });
    const submitted = store.submitOrder();
    await vi.advanceTimersByTimeAsync(3_000);
    expect([root.network.pendingRequests, root.refreshInProgress]).toEqual([0, true]);
    await vi.advanceTimersByTimeAsync(3_000);
    expect(await submitted).toEqual(placed);
    expect(root.refreshInProgress).toBe(false);
  });

  it("is sent for its new time if the menu store is still changing it", async () => {
    const { store, payment, root, sandbox, orders } = await beginCheckout("pickup", {
      factories: pageStores,
    });
    payment.activePaymentTab = "payatrest";
    sandbox.faults.add({ effect: "slow", endpoint: "SETPICKUP_TIME", delay: 100, times: 1 });
    void root.menuList?.setOrderPickupTime(new Date("2026-05-01T20:15:00"));
    expect(await store.submitOrder()).toEqual(placed);
    expect(orders()[0].body).toMatchObject({ requestedPickupTime: "08:15 PM" });
  });

  it("is sent for the time saved just before, even if the guest's token loads slowly", async () => {
    const { store, payment, root, orders } = await beginCheckout();
    payment.activePaymentTab = "payatrest";
    vi.spyOn(root.user, "getTokenSilentIfLoggedIn").mockImplementationOnce(
      () => new Promise((done) => setTimeout(done, 100, null)),
    );
    void store.setNewPickupTime(true, Date.parse("2026-05-01T20:15:00"));
    expect(await store.submitOrder()).toEqual(placed);
    expect(orders()[0].body).toMatchObject({ requestedPickupTime: "08:15 PM" });
  });

  it("can be sent again after it was rejected", async () => {
    const { store, payment, sandbox, dialog, orders } = await beginCheckout();
    payment.activePaymentTab = "payatrest";
    const code = "OrderService-605";
    const refusal = { effect: "refused", endpoint: "SUBMIT_ORDER", times: 1, status: 400 } as const;
    const reason = "The kitchen has just closed.";
    sandbox.faults.add({ ...refusal, code, message: reason });
    const result = { status: "ERROR", faultCode: code, serverCode: code, reason };
    expect(await store.submitOrder()).toEqual(result);
    expect(dialog()).toBe("Error: The kitchen has just closed.");
    expect(await store.submitOrder()).toEqual(placed);
    expect(orders()).toHaveLength(2);
  });

  it("counts as placed if only its response is lost", async () => {
    const checkout = await beginCheckout();
    const { store, payment, sandbox, dialog } = checkout;
    payment.activePaymentTab = "payatrest";
    const orderId = store.cartOrder?.orderId;
    const total = payment.orderTotalIncludingGratuity;
    sandbox.faults.add({ effect: "broken", endpoint: "SUBMIT_ORDER", as: "half", times: 1 });
    expect(await store.submitOrder()).toEqual(placed);
    expect(chargedFor(checkout, orderId)).toBe(Math.round(total * 100));
    expect(dialog()).toBeNull();
  });

  it("includes the discount of a coupon that was still being applied", async () => {
    const checkout = await beginCheckout();
    await fillCart(checkout, "pickup", 4);
    const { store, payment } = await openCheckout(checkout, "pickup");
    waysToPay["new card"].choose(checkout);
    const orderId = store.cartOrder?.orderId;
    const total = payment.orderTotalIncludingGratuity;
    payment.couponModel.couponCode = "SAVE5";
    checkout.sandbox.faults.add({ effect: "slow", endpoint: "APPLY_COUPON", delay: 200 });
    const coupon = store.applyCoupon();
    expect(await store.submitOrder()).toEqual(placed);
    await coupon;
    expect(chargedFor(checkout, orderId)).toBeLessThan(Math.round(total * 100));
  });

  it.each(["new card", "gift card"] as const)(
    "isn't sent if it becomes dearer after the press, because a coupon was still being removed (%s)",
    async (way) => {
      const checkout = await beginCheckout();
      const { store, payment, orders, sandbox } = checkout;
      waysToPay[way].choose(checkout);
      payment.couponModel.couponCode = "WELCOME10";
      await store.applyCoupon();
      sandbox.faults.add({ effect: "slow", endpoint: "REMOVE_COUPON", delay: 100 });
      void store.removeCoupon();
      expect(await store.submitOrder()).toMatchObject({ faultCode: "PAYMENT_PROCESSING_ERROR" });
      expect(orders()).toEqual([]);
      expect(await store.submitOrder()).toEqual(placed);
    },
  );

  it("is paid by a gift card alone if a coupon that was still being applied makes that enough", async () => {
    const checkout = await beginCheckout();
    const { store, payment, sandbox } = checkout;
    enterGiftCard(payment, "6006491000000100", payment.orderTotalIncludingGratuity - 1);
    waysToPay["new card"].choose(checkout);
    payment.couponModel.couponCode = "WELCOME10";
    void store.applyCoupon();
    expect(await store.submitOrder()).toEqual(placed);
    expect(sandbox.world.payments.charges).toMatchObject([{ method: "giftCard" }]);
  });

  it("isn't sent without the contact details that a wallet would have given", async () => {
    const checkout = await beginCheckout();
    const { store, payment, orders } = checkout;
    enterGiftCard(payment, "6006491000000100", payment.orderTotalIncludingGratuity - 1);
    waysToPay["Google Pay"].choose(checkout);
    Object.assign(store.contactInfoModel, { fName: "", lName: "", emailId: "" });
    payment.couponModel.couponCode = "WELCOME10";
    void store.applyCoupon();
    await press(checkout, waysToPay["Google Pay"]);
    expect(orders()).toEqual([]);
  });

  it("isn't paid by another card if the site loads the saved cards late", async () => {
    const platform = { PLATFORM_TYPE: PlatformType.WEB };
    const checkout = await beginCheckout("pickup", { platform });
    const { store, payment, orders, root, sandbox } = checkout;
    const cards = findGuest(sandbox.world, "ana@example.com")?.creditCards;
    waysToPay["new card"].choose(checkout);
    root.platformUtil.getDFPSessionId = async () => {
      payment.setCreditCards(cards);
      payment.setDefaultCreditCard(cards);
      return "id";
    };
    expect(await store.submitOrder()).toMatchObject({ faultCode: "PAYMENT_PROCESSING_ERROR" });
    expect([payment.isSavedCreditCardSelected, orders()]).toEqual([true, []]);
  });

  it("can be sent again after a failure before the request", async () => {
    const { store, payment, root, dialog, orders } = await beginCheckout();
    payment.activePaymentTab = "payatrest";
    const { getTokenSilentIfLoggedIn } = root.user;
    root.user.getTokenSilentIfLoggedIn = () => Promise.reject(new Error("No token"));
    const result = { status: "ERROR", faultCode: "ORDER_PROCESSING_ERROR" };
    expect(await store.submitOrder()).toEqual(result);
    expect([dialog(), orders()]).toEqual([
      "Error: Unable to proceed with order submission. Please try again.",
      [],
    ]);
    root.user.getTokenSilentIfLoggedIn = getTokenSilentIfLoggedIn;
    expect(await store.submitOrder()).toEqual(placed);
  });

  it("isn't sent without a selected payment method, even if a card was entered earlier", async () => {
    const { store, payment, dialog, orders, phone } = await beginCheckout();
    Object.assign(payment.creditCardInfo, card("4000003000001111"));
    payment.activeOtherOptionTab = "none";
    expect(await store.submitOrder()).toEqual({ status: "ERROR", faultCode: "FORM_INVALID" });
    expect(dialog()).toBe("Missing Details: Please select a Payment method.");
    expect(orders()).toEqual([]);
    expect(phone.events.at(-1)).toMatchObject({ name: "Payment", data: { success: false } });
  });

  it.each([
    ["moved it to another restaurant", "pickup", { restaurant: 1002 }],
    ["made it a delivery", "pickup", { type: 2 }],
    ["changed its address", "catering delivery", { delivery: { address1: "90 Lake Avenue" } }],
    [
      "deleted its suite",
      "catering delivery",
      { delivery: { address1: "12 Lake Street", city: "Orlando" } },
    ],
  ] as const)("isn't sent if another device has %s", async (_, way, change) => {
    const checkout = await beginCheckout(way);
    const { store, sandbox, dialog, answer, routes, orders } = checkout;
    const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
    Object.assign(order ?? {}, change);
    waysToPay["new card"].choose(checkout);
    expect(await store.submitOrder()).toMatchObject({ faultCode: "ORDER_MOVED" });
    expect(dialog()).toMatch("Order Not Sent");
    answer();
    expect([routes(), orders()]).toEqual([["/Cart"], []]);
  });

  it("is confirmed without a spinner while the session doesn't respond", async () => {
    const { store, root, sandbox, routes } = await beginWithTimers();
    sandbox.faults.add({ effect: "silent", endpoint: "INIT_DETAILS", times: 1 });
    const submitted = store.submitOrder();
    await vi.advanceTimersByTimeAsync(8_000);
    expect(await submitted).toEqual(placed);
    expect(routes()).toEqual(["/commerce/order-confirmation"]);
    expect([root.refreshInProgress, root.network.pendingRequests]).toEqual([false, 0]);
  });

  it("is confirmed even if the session can't be refreshed", async () => {
    const { store, sandbox, routes } = await beginWithTimers();
    sandbox.faults.add({ effect: "silent", endpoint: "INIT_DETAILS" });
    void store.submitOrder();
    await vi.advanceTimersByTimeAsync(15_000);
    expect(routes()).toEqual(["/commerce/order-confirmation"]);
  });

  it("isn't sent if its check has expired, and the cart opens", async () => {
    const { store, dialog, answer, routes, orders } = await beginCheckout();
    vi.setSystemTime(noonInOrlando.getTime() + 16 * 60_000);
    expect(await store.submitOrder()).toEqual({ status: "ERROR", faultCode: "sessionExpired" });
    expect(dialog()).toMatch("Session Expired");
    answer();
    expect([routes(), orders()]).toEqual([["/Cart"], []]);
  });

  it("expires by the services' clock, even if the phone's clock is ahead", async () => {
    const now = noonInOrlando.getTime() - 60 * 60_000;
    const app = await beginCheckout("pickup", { now });
    const [order] = app.sandbox.world.orders.values();
    order.due = now + 30 * 60_000;
    await app.root.user.updateSession();
    const { store, payment } = await openCheckout(app, "pickup");
    payment.activePaymentTab = "payatrest";
    vi.setSystemTime(noonInOrlando.getTime() + 16 * 60_000);
    expect(await store.submitOrder()).toMatchObject({ faultCode: "sessionExpired" });
    vi.setSystemTime(noonInOrlando.getTime() + 14 * 60_000);
    expect(await store.submitOrder()).toEqual(placed);
  });
});

async function beginWithTimers(way: WayToOrder = "pickup") {
  const checkout = await beginCheckout(way);
  waysToPay[way === "pickup" ? "at the restaurant" : "new card"].choose(checkout);
  vi.useFakeTimers({ now: noonInOrlando });
  return checkout;
}

describe("an order without a response", () => {
  it.each([
    ["is found if the service places it after the gateway's timeout", 504, 20_000],
    ["is found if the service has placed it at once", 502, 0],
  ] as const)("%s", async (_, status, delay) => {
    const { store, sandbox, dialog, orders } = await beginWithTimers();
    sandbox.faults.add({ effect: "abandoned", endpoint: "SUBMIT_ORDER", status, delay });
    const submitted = store.submitOrder();
    await vi.advanceTimersByTimeAsync(30_000);
    expect(await submitted).toEqual(placed);
    expect([dialog(), orders().length]).toEqual([null, 1]);
  });

  it("is never reported as failed, and its confirmation opens once it is placed", async () => {
    const { store, root, sandbox, dialog, orders, routes } = await beginWithTimers();
    sandbox.faults.add({ effect: "abandoned", endpoint: "SUBMIT_ORDER", delay: 50_000 });
    const submitted = store.submitOrder();
    // Between two look-ups, the app still has to show its spinner.
    await vi.advanceTimersByTimeAsync(9_000);
    expect([root.network.pendingRequests, root.refreshInProgress]).toEqual([0, true]);
    await vi.advanceTimersByTimeAsync(22_000);
    expect((await submitted).status).toBe("ERROR");
    expect(root.refreshInProgress).toBe(false);
    const warning = expect.stringMatching("Please don't order again");
    expect(dialog()).toEqual(warning);
    // An error replaces the warning only until the guest closes the error.
    root.appMessages.showError("No menu");
    root.appMessages.showErrorDialog = false;
    expect(dialog()).toEqual(warning);
    root.appMessages.showError("No times");
    await vi.advanceTimersByTimeAsync(30_000);
    expect(dialog()).toMatch("No times");
    root.appMessages.showErrorDialog = false;
    expect([dialog(), routes()]).toEqual([null, ["/commerce/order-confirmation"]]);
    expect(orders()).toHaveLength(1);
  });

  it("isn't sent again before it has been looked up", async () => {
    const { store, sandbox, orders, routes } = await beginWithTimers();
    sandbox.faults.add({ effect: "broken", endpoint: "SUBMIT_ORDER", times: 1 });
    const endFault = sandbox.faults.add({ effect: "refused", endpoint: "CART_ORDER_DETAILS" });
    const submitted = store.submitOrder();
    await vi.advanceTimersByTimeAsync(100_000);
    expect((await submitted).status).toBe("ERROR");
    endFault();
    expect(await store.submitOrder()).toEqual(placed);
    await vi.advanceTimersByTimeAsync(10_000);
    expect([orders().length, routes().length]).toEqual([1, 1]);
  });

  it("is placed when the guest presses RETRY", async () => {
    const { store, sandbox, root, orders } = await beginWithTimers();
    sandbox.faults.add({ effect: "silent", endpoint: "SUBMIT_ORDER", times: 1 });
    const submitted = store.submitOrder();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(root.network.networkFailed).toBe(true);
    root.network.flush();
    await vi.advanceTimersByTimeAsync(1_000);
    expect(await submitted).toEqual(placed);
    expect(orders().filter(({ succeeded }) => succeeded)).toHaveLength(1);
  });
});

describe("an order that waits for RETRY while the app reloads", () => {
  const endpoint = "SUBMIT_ORDER";
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

  /** Submits an order, and reloads the app twenty minutes later. */
  async function submitAndReload(first: "lost" | "unreachable", way?: WayToOrder) {
    const checkout = await beginWithTimers(way);
    const { store, sandbox, root } = checkout;
    store.formState._isQuoteUpdated = true;
    sandbox.faults.add({ effect: first, endpoint, times: 1 });
    void store.submitOrder();
    await pass(60);
    expect(root.network.networkFailed).toBe(true);
    vi.setSystemTime(Date.now() + 20 * 60_000);
    void root.reloadApp();
    await pass(1);
    return checkout;
  }

  it.each([
    ["pickup", "placed before", "lost"],
    ["pickup", "placed slowly by RETRY", "unreachable"],
    ["to-go delivery", "placed before", "lost"],
    ["catering delivery", "placed slowly by RETRY", "unreachable"],
  ] as const)("is confirmed if it is a %s that was %s", async (way, _, first) => {
    const { root, sandbox, dialog, orders, routes, phone } = await submitAndReload(first, way);
    if (first === "unreachable") sandbox.faults.add({ effect: "slow", delay: 8_000, endpoint });
    root.network.flush();
    await pass(30);
    expect([dialog(), routes()]).toEqual([null, ["/commerce/order-confirmation"]]);
    expect(orders().filter(({ succeeded }) => succeeded).length).toBeGreaterThan(0);
    expect(phone.texts.local.has("SENT_ORDERS")).toBe(true);
  });

  it("is reported as not confirmed if the member's session has ended", async () => {
    const app = await openShop({ factories: storesWithoutMenu });
    onTestFinished(() => app.root.clearAll());
    app.mockSignIn("ana@example.com");
    await app.root.user.doLogin();
    await fillCart(app, "pickup");
    const { store, payment } = await openCheckout(app, "pickup");
    payment.activePaymentTab = "payatrest";
    vi.useFakeTimers({ now: noonInOrlando });
    const { root, sandbox } = app;
    sandbox.faults.add({ effect: "lost", endpoint, times: 1 });
    void store.submitOrder();
    await pass(60);
    // As its page does, restart the checkout when the guest is signed out.
    when(
      () => !root.user.isLoggedIn,
      () => void root.initComponent("Checkout", true),
    );
    const { sessions, signIns, tokens } = sandbox.world;
    for (const session of sessions.values())
      Object.assign(session, { guestId: undefined, orderId: undefined });
    tokens.clear();
    signIns.refreshTokens.clear();
    sandbox.faults.add({ effect: "refused", endpoint, status: 401, code: "UNAUTHORIZED" });
    root.network.flush();
    await pass(10);
    const { showErrorDialog, title } = root.appMessages;
    expect(showErrorDialog && title).toBe("Not Confirmed Yet");
    root.appMessages.showErrorDialog = false;
    await pass(5);
    expect(app.phone.openedRoutes.at(-1)?.path).toBe("/Cart");
  });

  it("isn't sent if the app reloads before the request", async () => {
    const { store, sandbox, root, dialog, orders } = await beginWithTimers();
    sandbox.faults.add({ effect: "slow", delay: 2_000, endpoint: "INIT_DETAILS", times: 1 });
    void store.submitOrder();
    await pass(1);
    void root.reloadApp();
    await pass(30);
    expect(dialog()).toMatch("Please try again");
    expect(orders()).toEqual([]);
  });

  it("shows the bank's reason if the card is declined", async () => {
    const { root, sandbox, dialog } = await submitAndReload("unreachable");
    const message = "Your bank declined the card.";
    const code = "OrderService-CCPayAuth-Fail";
    sandbox.faults.add({ effect: "refused", endpoint, status: 400, code, message });
    root.network.flush();
    await pass(60);
    expect(dialog()).toBe(`Error: ${message}`);
  });
});

describe("a rejected order", () => {
  const endpoint = "SUBMIT_ORDER";
  const declined = "OrderService-CCPayAuth-Fail";
  const confirmation = ["/commerce/order-confirmation"];
  const message = "Not today.";
  const refused = (code: string) =>
    ({ effect: "refused", endpoint, status: 400, code, message, times: 1 }) as const;
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

  it.each([
    ["sessionExpired", "is placed", { effect: "lost" }],
    ["sessionExpired", "is still being processed", { effect: "slow", delay: 200_000 }],
    [declined, "is placed", { effect: "lost" }],
  ] as const)(
    "is confirmed if RETRY is rejected with %s, but the first try %s",
    async (code, _, first) => {
      const { store, sandbox, root, dialog, routes } = await beginWithTimers();
      sandbox.faults.add({ ...first, endpoint, times: 1 });
      sandbox.faults.add(refused(code));
      const submitted = store.submitOrder();
      await pass(60);
      root.network.flush();
      await pass(240);
      expect([dialog(), routes()]).toEqual([null, confirmation]);
      const isToldFirst = code === declined || first.effect === "slow";
      expect((await submitted).status).toBe(isToldFirst ? "ERROR" : "SUCCESS");
    },
  );

  it.each([
    ["the error is closed", null],
    ["another dialog stays open", "Other: Not today."],
  ])(
    "is found if only the browser's copy of the request was rejected, and %s",
    async (_, other) => {
      const { store, sandbox, dialog, routes, phone } = await beginWithTimers();
      sandbox.world.resubmitError = { code: "CRT415", message, status: 400 };
      sandbox.faults.add({ effect: "doubled", endpoint });
      sandbox.faults.add({ effect: "unreachable", endpoint: "CART_ORDER_DETAILS", times: 2 });
      void store.submitOrder();
      await pass(0.5);
      expect(dialog()).toBe("Error: Not today.");
      if (other) store.appMessages.showError("Other", message);
      await pass(5);
      expect([dialog(), routes()]).toEqual([other, confirmation]);
      expect(phone.texts.local.get("SENT_ORDERS")).toMatch('"isRefused":false');
    },
  );

  it("doesn't replace the next order's confirmation if it turns out to be placed", async () => {
    const { app, store, sandbox, root, routes } = await beginWithTimers();
    const first = store.cartOrder?.orderId;
    sandbox.world.resubmitError = { code: "CRT415", message, status: 400 };
    sandbox.faults.add({ effect: "doubled", endpoint, times: 1 });
    const silence = sandbox.faults.add({ effect: "unreachable", endpoint: "CART_ORDER_DETAILS" });
    void store.submitOrder();
    await pass(0.5);
    silence();
    sandbox.faults.add({ effect: "slow", endpoint: "CART_ORDER_DETAILS", delay: 10_000, times: 1 });
    const filled = fillCart(app, "pickup");
    await pass(2);
    await filled;
    const opened = openCheckout(app, "pickup");
    await pass(2);
    const next = await opened;
    next.payment.activePaymentTab = "payatrest";
    expect(next.store.cartOrder?.orderId).not.toBe(first);
    void next.store.submitOrder();
    await pass(60);
    const { showSuccessDialog, title, dialogOptions } = root.appMessages;
    expect([routes(), showSuccessDialog && title]).toEqual([
      confirmation,
      "Your Other Order Is Placed",
    ]);
    root.appMessages.showSuccessDialog = false;
    dialogOptions?.okBtnOnClick?.();
    await pass(1);
    expect(app.phone.openedRoutes.at(-1)?.params).toEqual([{ name: "orderId", value: first }]);
  });

  it("an order with a declined card is reported without a look-up, and can be sent again at once", async () => {
    const { store, sandbox, root, dialog } = await beginWithTimers();
    sandbox.faults.add(refused(declined));
    // The first request for the order reloads its amounts. Later ones look for the order.
    sandbox.faults.add({ effect: "slow", delay: 1, endpoint: "CART_ORDER_DETAILS", times: 1 });
    sandbox.faults.add({ effect: "silent", endpoint: "CART_ORDER_DETAILS" });
    void store.submitOrder();
    await pass(0.5);
    expect([dialog(), root.network.isNetworkBusy()]).toEqual(["Error: Not today.", false]);
    await pass(45);
    expect(root.network.networkFailed).toBe(false);
    expect(await store.submitOrder()).toEqual(placed);
  });

  it("an order rejected with CRT443 is reported after one look-up, and forgotten soon afterwards", async () => {
    const { store, sandbox, dialog, phone } = await beginWithTimers();
    sandbox.faults.add(refused("CRT443"));
    sandbox.faults.add({ effect: "slow", delay: 1000, endpoint: "CART_ORDER_DETAILS" });
    void store.submitOrder();
    await pass(0.5);
    expect(dialog()).toBeNull();
    await pass(1);
    expect(dialog()).toBe("Error: Not today.");
    await pass(80);
    expect(phone.texts.local.has("SENT_ORDERS")).toBe(false);
  });
});

describe("a time that is fully booked during the checkout", () => {
  const fill = ({ sandbox, store }: Awaited<ReturnType<typeof beginCheckout>>) => {
    const slot = new Date(store.timeModel.currentTimeSlot?.startTimeInMs ?? 0);
    const time = slot.toTimeString().slice(0, 5);
    sandbox.world.fullSlots.add(`1001 2026-05-01 ${time}`);
  };

  it("opens the sheet with the next free time, which the next press accepts", async () => {
    const checkout = await beginCheckout();
    const { store, payment } = checkout;
    const { timeModel } = store;
    payment.activePaymentTab = "payatrest";
    fill(checkout);
    expect(await store.submitOrder()).toMatchObject({ faultCode: "CAPACITY_ERROR" });
    expect([timeModel.isTimeModalShown, timeModel.isCapacityError]).toEqual([true, true]);
    expect(timeModel.selectedTimeSlot?.startTime).toBe("6:00 PM");
    await store.resubmitOrderFromCapacityError();
    await soon(() => expect(checkout.routes()).toHaveLength(1));
    expect([timeModel.isTimeModalShown, timeModel.isCapacityError]).toEqual([false, false]);
    expect(checkout.sandbox.calls.submittedTwice()).toEqual([]);
  });

  it("is replaced by the next free one, not by another day that the guest has only looked at", async () => {
    const checkout = await beginCheckout();
    const { store, payment, orders } = checkout;
    payment.activePaymentTab = "payatrest";
    fill(checkout);
    await store.submitOrder();
    store.timeModel.choice.lookAt(new Date("2026-05-02T12:00:00"));
    await store.fetchTimes();
    store.cancelCapacityError();
    expect(await store.submitOrder()).toEqual(placed);
    expect(orders().at(-1)?.body).toMatchObject({
      requestedPickupDate: "05/01/2026",
      requestedPickupTime: "06:00 PM",
    });
  });

  it("can be changed again without placing the order, once the payment is declined", async () => {
    const checkout = await beginCheckout();
    const { store, payment, sandbox, dialog } = checkout;
    payment.activePaymentTab = "payatrest";
    fill(checkout);
    await store.submitOrder();
    const code = "OrderService-CCPayAuth-Fail";
    sandbox.faults.add({ effect: "refused", endpoint: "SUBMIT_ORDER", code });
    await store.resubmitOrderFromCapacityError();
    await soon(() => expect(dialog()).not.toBeNull());
    expect(store.timeModel.isCapacityError).toBe(false);
  });

  it("is replaced by one without curbside pickup only if the order is picked up inside", async () => {
    const checkout = await beginCheckout("curbside");
    const { store, payment, orders } = checkout;
    payment.activePaymentTab = "payatrest";
    fill(checkout);
    await store.submitOrder();
    const offer = vi.spyOn(ApiServices.Restaurant, "checkLotsideAvailable");
    onTestFinished(() => offer.mockRestore());
    offer.mockImplementation(() => new Promise((answer) => setTimeout(answer, 50, false)));
    await store.resubmitOrderFromCapacityError();
    await soon(() => expect(orders()).toHaveLength(2));
    expect(orders()[1].body).toMatchObject({ carService: false });
  });

  it("leaves a scheduled delivery's new time to the guest, who can use the screen", async () => {
    const app = await beginCheckout("to-go delivery");
    const { store, root, sandbox } = app;
    const order = [...sandbox.world.orders.values()].at(-1);
    Object.assign(order ?? {}, { scheduled: true, due: Date.parse("2026-05-01T22:05:00Z") });
    await root.user.updateSession();
    waysToPay["new card"].choose(app);
    const refusal = { effect: "refused", endpoint: "SUBMIT_ORDER", times: 1, status: 500 } as const;
    sandbox.faults.add({ ...refusal, code: "OrderService-800" });
    expect(await store.submitOrder()).toMatchObject({ faultCode: "CAPACITY_ERROR" });
    await acceptDeliveryTime(app);
  });

  it("isn't replaced silently if the app has already reloaded the times", async () => {
    const checkout = await beginCheckout();
    const { store, payment, orders } = checkout;
    payment.activePaymentTab = "payatrest";
    fill(checkout);
    await store.fetchTimes();
    expect(await store.submitOrder()).toMatchObject({ faultCode: "CAPACITY_ERROR" });
    expect([store.timeModel.isTimeModalShown, orders()]).toEqual([true, []]);
  });

  it("opens the sheet, too, if it has passed while the page shows it", async () => {
    const { store, payment, orders } = await beginCheckout();
    const { timeModel } = store;
    onTestFinished(autorun(() => timeModel.displayDate));
    payment.activePaymentTab = "payatrest";
    expect(timeModel.displayDate).toBe("Today, 5:45 PM");
    vi.setSystemTime("2026-05-01T21:46:00Z");
    Object.assign(store.checkoutAttributes?.orderContext ?? {}, { checkCreatedAt: Date.now() });
    expect(await store.submitOrder()).toMatchObject({ faultCode: "CAPACITY_ERROR" });
    expect([timeModel.isTimeModalShown, orders()]).toEqual([true, []]);
  });

  it("isn't assumed after the guest has only looked at another day's times", async () => {
    const { store, payment, sandbox, orders } = await beginCheckout();
    payment.activePaymentTab = "payatrest";
    sandbox.world.fullSlots.add("1001 2026-05-02 17:45");
    store.timeModel.selectedCalendarDate = new Date("2026-05-02T12:00:00");
    await store.fetchTimes();
    store.timeModel.choice.drop();
    expect(await store.submitOrder()).toEqual(placed);
    expect(orders()[0].body).toMatchObject({
      requestedPickupDate: "05/01/2026",
      requestedPickupTime: "05:45 PM",
    });
  });

  it("a delivery needs another press, and the suite is kept until the order is placed", async () => {
    const checkout = await beginCheckout("to-go delivery");
    const { store, payment, dialog, root, orders } = checkout;
    const { locationModel } = store;
    waysToPay["new card"].choose(checkout);
    runInAction(() => {
      if (locationModel.deliveryAddress) locationModel.deliveryAddress.address2 = "Suite 9";
    });
    expect(await store.submitOrder()).toMatchObject({ faultCode: "FORM_INVALID" });
    await acceptDeliveryTime(checkout);
    checkout.sandbox.faults.add({
      effect: "refused",
      endpoint: "SUBMIT_ORDER",
      times: 1,
      status: 500,
      code: "OrderService-801",
    });
    expect(await store.submitOrder()).toMatchObject({ faultCode: "CAPACITY_ERROR" });
    expect(dialog()).toMatch("Delivery Time Update");
    expect(locationModel.deliveryAddressTwo).toBe("Suite 9");
    expect(payment.creditCardInfo.paymentToken).not.toBeNull();

    // The services may keep the suite of a refused order.
    const order = checkout.sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
    Object.assign(order?.delivery ?? {}, { address2: "Suite 9" });
    await store.submitOrder();
    await acceptDeliveryTime(checkout);
    expect(await store.submitOrder()).toEqual(placed);
    expect(orders().at(-1)?.body).toMatchObject({ address2: "Suite 9", quote: expect.anything() });
    expect(locationModel.deliveryAddressTwo).toBe("");
    expect(root.user.userProfileModel.isSuiteSynced).toBe("false");
  });
});

it.each(["while it is being sent", "at once", "after a restart"])(
  "a suite that the services have kept of a refused order can be deleted %s",
  async (when) => {
    const getDFPSessionId = async () => {
      if (when === "while it is being sent") type("");
      return "";
    };
    const options = { platform: { getDFPSessionId } };
    const { app, store, orders } = await beginCheckout("to-go delivery", options);
    const { delivery = {} } = app.sandbox.world.orders.get(store.cartOrder?.orderId ?? "") ?? {};
    delivery.address2 = undefined;
    await app.root.user.refreshSessionDetails();
    let checkout = await openCheckout(app, "to-go delivery");
    const type = (address2: string) => {
      const { locationModel } = checkout.store;
      locationModel.deliveryAddress = { ...locationModel.deliveryAddress, address2 };
    };
    const press = async () => {
      waysToPay["new card"].choose(checkout);
      await checkout.store.submitOrder();
      await acceptDeliveryTime(app);
      return checkout.store.submitOrder();
    };
    type("Suite 9 ");
    const refusal = { effect: "refused", endpoint: "SUBMIT_ORDER", times: 1, status: 400 } as const;
    app.sandbox.faults.add({ ...refusal, code: "OrderService-605" });
    expect(await press()).toMatchObject({ faultCode: "OrderService-605" });
    delivery.address2 = "SUITE 9";
    type("");
    if (when === "after a restart") {
      await app.restart();
      checkout = await openCheckout(app, "to-go delivery");
    }
    expect(await press()).toEqual(placed);
    expect(orders().at(-1)?.body).toHaveProperty("address2", "");
  },
);

it.each(["pickup", "to-go delivery"] as const)(
  "the cart names a dish that has sold out during the checkout of a %s",
  async (way) => {
    const checkout = await beginCheckout(way, { factories: pageStores });
    const { store, sandbox, dialog, answer, routes, root } = checkout;
    waysToPay["new card"].choose(checkout);
    if (way === "to-go delivery") {
      await store.submitOrder();
      await acceptDeliveryTime(checkout);
    }
    sandbox.world.soldOut.set(1001, new Set(["minestrone"]));
    expect(await store.submitOrder()).toMatchObject({ faultCode: "OrderService-601" });
    expect(dialog()).toBe("Error: Some items are no longer available.");
    answer();
    await soon(() => expect(dialog()).toMatch("Item(s) Not Available."));
    expect(root.appMessages.dialogOptions?.normalHtml).toMatch("Minestrone");
    expect(routes()).toEqual(["/Cart"]);
  },
);

describe("a card that can't pay", () => {
  it.each([
    ["the gateway rejects it", "4000004000000400", "Credit Card: Sorry, we're unable"],
    ["the gateway fails", "4000008000000500", ": Unfortunately, We are unable to process"],
  ])("shows an error if %s", async (_, number, text) => {
    const { store, payment, dialog, orders } = await beginCheckout();
    payment.activeOtherOptionTab = "cc";
    Object.assign(payment.creditCardInfo, card(number));
    const result = { status: "ERROR", faultCode: "CC_PROCESSING_ERROR" };
    expect(await store.submitOrder()).toEqual(result);
    expect(dialog()).toMatch(text);
    expect(orders()).toEqual([]);
  });

  it("can be replaced after the bank has declined it", async () => {
    const checkout = await beginCheckout();
    const { store, payment } = checkout;
    payment.activeOtherOptionTab = "cc";
    Object.assign(payment.creditCardInfo, card("4000003000000402"));
    const orderId = store.cartOrder?.orderId;
    expect((await store.submitOrder()).status).toBe("ERROR");
    expect(checkout.dialog()).toBe("Error: Your bank declined the card.");
    expect(chargedFor(checkout, orderId)).toBe(0);
    Object.assign(payment.creditCardInfo, card("5500000040001111"));
    expect(await store.submitOrder()).toEqual(placed);
    expect(checkout.sandbox.world.payments.charges).toHaveLength(1);
  });

  it("can be replaced by payment at the restaurant if there is no encryption key", async () => {
    const checkout = await beginCheckout();
    const { store, sandbox, dialog, answer, orders, routes } = checkout;
    waysToPay["new card"].choose(checkout);
    sandbox.faults.add({ effect: "refused", endpoint: "RSA_TOKEN", body: {} });
    await store.submitOrder();
    expect(dialog()).toMatch("right now.Would you like to Pay at Restaurant?");
    answer();
    await soon(() => expect(routes()).toHaveLength(1));
    expect(orders()[0].body).toMatchObject({
      paymentCollection: [{ inStorePayment: { tipAmount: 0 } }],
    });
  });
});

it("placing an order reduces the balance of its gift card", async () => {
  const checkout = await beginCheckout();
  const { store, payment } = checkout;
  waysToPay["gift card"].choose(checkout);
  const total = payment.orderTotalIncludingGratuity;
  expect(await store.submitOrder()).toEqual(placed);
  const { balance = 0 } = checkout.sandbox.world.payments.giftCards.get("6006491000000100") ?? {};
  expect(balance).toBe(10_000 - Math.round(total * 100));
  expect(payment.giftCards[0].card.giftCardBalance).toBe(balance / 100);
});

it("after a coupon has expired, the new total is shown, and the next press pays it", async () => {
  const checkout = await beginCheckout();
  const { store, payment, sandbox, dialog } = checkout;
  const total = payment.orderTotalIncludingGratuity;
  payment.couponModel.couponCode = "WELCOME10";
  await store.applyCoupon();
  expect(payment.orderTotalIncludingGratuity).toBeLessThan(total);
  waysToPay["new card"].choose(checkout);
  const orderId = store.cartOrder?.orderId ?? "";
  Object.assign(sandbox.world.orders.get(orderId) ?? {}, { coupon: undefined });
  expect((await store.submitOrder()).status).toBe("ERROR");
  expect(dialog()).toBe("Error: The payment doesn't cover the order.");
  await soon(() => expect(payment.orderTotalIncludingGratuity).toBe(total));
  expect(payment.couponModel.couponDiscount).toBeFalsy();
  expect(await store.submitOrder()).toEqual(placed);
  expect(chargedFor(checkout, orderId)).toBe(Math.round(total * 100));
});

it("a gift card that was used elsewhere shows its new balance after the rejection", async () => {
  const app = await openShop({ factories: storesWithoutMenu });
  app.mockSignIn("ana@example.com");
  await app.root.user.doLogin();
  await fillCart(app, "pickup");
  const { store, payment } = await openCheckout(app, "pickup");
  await soon(() => expect(payment.giftCards).toHaveLength(1));
  payment.selectGiftCard(payment.giftCards[0], true);
  const card = app.sandbox.world.payments.giftCards.get("6006491000000025");
  if (card) card.balance = 100;
  expect((await store.submitOrder()).status).toBe("ERROR");
  expect(app.root.appMessages.subTitles).toEqual(["The gift card doesn't cover this."]);
  await soon(() => expect(payment.giftCards[0].card.giftCardBalance).toBe(1));
  expect(payment.isAnyGiftCardSelected).toBe(false);
});

it("an empty gift card is deselected after the rejection if the guest has no account", async () => {
  const checkout = await beginCheckout();
  const { store, payment, sandbox } = checkout;
  waysToPay["gift card and new card"].choose(checkout);
  Object.assign(payment.creditCardInfo, card("4000003000000402"));
  await store.submitOrder();
  expect(payment.isAnyGiftCardSelected).toBe(true);
  const emptied = sandbox.world.payments.giftCards.get("6006491000000025");
  if (emptied) emptied.balance = 0;
  await store.submitOrder();
  expect(payment.isAnyGiftCardSelected).toBe(false);
  expect(payment.toPay).toBe(payment.orderTotalIncludingGratuity);
});
