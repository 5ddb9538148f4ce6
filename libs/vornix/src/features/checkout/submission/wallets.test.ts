import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { enterGiftCard } from "../payment/testing/open-payment";
import { beginCheckout, press, shopOpens, waysToPay } from "../testing/checkout-guest";

beforeEach(() => {
  vi.useFakeTimers({ now: shopOpens, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

const refusal = { effect: "refused", endpoint: "SUBMIT_ORDER", times: 1, status: 400 } as const;
const noWallet = "Unfortunately, We are unable to process";

describe("Apple Pay", () => {
  it("that the services can't charge offers the restaurant, also after the next cancel", async () => {
    const checkout = await beginCheckout();
    const { store, payment, sandbox, dialog, answer, orders } = checkout;
    waysToPay["Apple Pay"].choose(checkout);
    // The app's own word for this code would be that of a lost delivery.
    sandbox.faults.add({ ...refusal, code: "KRV-102" });
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    expect(payment.applePayAuthorization).toBeNull();
    const offer = `Apple Pay: ${noWallet} Apple Pay Payments right now. Would you like to Pay at Restaurant?`;
    expect(dialog()).toBe(offer);
    answer("cancel");
    expect(payment.fallbackReasonCode).toBe("");

    await store.applePayErrored({ statusCode: "1" });
    expect(dialog()).toBe(offer);
    answer();
    expect(payment.fallbackReasonCode).toBe("APPLEPAY_INIT_FAILURE");
    expect(await store.submitOrder()).toEqual({ status: "SUCCESS" });
    expect(orders()).toHaveLength(2);
    expect(orders()[1].body).toMatchObject({ paymentCollection: [{ inStorePayment: {} }] });
  });

  it.each([
    ["CRT464", "Apple Pay: The kitchen can't take this."],
    ["CRT999", "Apple Pay: Apple Payment has Failed"],
    ["OrderService-601", "Error: The kitchen can't take this."],
  ])("doesn't take the blame for a refusal that has a reason: %s", async (code, told) => {
    const checkout = await beginCheckout();
    waysToPay["Apple Pay"].choose(checkout);
    checkout.sandbox.faults.add({ ...refusal, code, message: "The kitchen can't take this." });
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    expect(checkout.dialog()).toBe(told);
  });

  it("orders nothing without an approval", async () => {
    const { store, dialog, orders } = await beginCheckout();
    expect(await store.onApplePayAuthorized({ payment: null })).toBe(false);
    expect(dialog()).toBe("Apple Pay: Apple Pay authorization failed. Please try again.");
    expect(orders()).toEqual([]);
  });

  it("that approves after the guest has chosen something else orders nothing, now or later", async () => {
    const checkout = await beginCheckout();
    const { store, payment, orders } = checkout;
    payment.activePaymentTab = "payatrest";
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    payment.activePaymentTab = "online";
    waysToPay["Apple Pay"].choose(checkout);
    expect((await store.submitOrder()).status).toBe("ERROR");
    expect(orders()).toEqual([]);
  });

  it("takes what its sheet has shown: the rest that a gift card leaves", async () => {
    const checkout = await beginCheckout();
    const { payment, orders, sandbox } = checkout;
    enterGiftCard(payment, "6006491000000025", 5.55);
    waysToPay["Apple Pay"].choose(checkout);
    const { amount } = payment.applePayPaymentRequest.total;
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(true);
    expect(orders()).toHaveLength(1);
    const sums = sandbox.world.payments.charges.map((charge) => charge.amount + charge.tip);
    expect(sums).toEqual([555, Math.round(Number(amount) * 100)]);
  });

  it("at a time that has filled up pays at the next free one", async () => {
    const checkout = await beginCheckout();
    const { store, payment, sandbox, dialog, orders } = checkout;
    waysToPay["Apple Pay"].choose(checkout);
    sandbox.faults.add({ ...refusal, status: 500, code: "OrderService-800" });
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    expect(dialog()).toBeNull();
    expect([store.timeModel.isTimeModalShown, payment.applePayAuthorization]).toEqual([true, null]);
    const approval = { payment: { billingContact: {}, token: {} } };
    expect(await store.onApplePayAuthorized(approval, true)).toBe(true);
    expect(orders().filter(({ succeeded }) => succeeded)).toHaveLength(1);
  });

  it("for an expired check leads back to the cart", async () => {
    const checkout = await beginCheckout();
    waysToPay["Apple Pay"].choose(checkout);
    vi.setSystemTime(shopOpens.getTime() + 16 * 60_000);
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    checkout.answer();
    expect(checkout.routes()).toEqual(["/Cart"]);
  });

  it("can't be replaced by the restaurant at the guest's door", async () => {
    const { store, dialog, root } = await beginCheckout("to-go delivery");
    await store.applePayErrored();
    expect(dialog()).toMatch("Please try with a different payment method.");
    expect(root.appMessages.dialogOptions).toEqual({ undismissible: true, okBtnText: "Ok" });
  });
});

it.each([
  ["PaymentService-614", "ERROR", "GOOGLEPAY_KV_FAILURE"],
  ["KRV-580", "ERROR", ""],
  ["OrderService-601", "SUCCESS", ""],
])("Google Pay hears of %s: %s", async (code, transactionState, fallbackReason) => {
  const checkout = await beginCheckout();
  const { store, payment, sandbox, dialog } = checkout;
  waysToPay["Google Pay"].choose(checkout);
  sandbox.faults.add({ ...refusal, code });
  expect(await press(checkout, waysToPay["Google Pay"])).toMatchObject({ transactionState });
  expect(payment.fallbackReasonCode).toBe(fallbackReason);
  await store.googlePayCancel();
  expect(dialog()).toMatch(fallbackReason ? noWallet : "Google Pay cancelled. Please try again.");
});

it("PayPal at a time that has filled up leaves no sheet for the next checkout", async () => {
  const checkout = await beginCheckout();
  const { sandbox, store, routes } = checkout;
  waysToPay.PayPal.choose(checkout);
  sandbox.faults.add({ ...refusal, status: 500, code: "OrderService-800" });
  await press(checkout, waysToPay.PayPal);
  expect(store.timeModel.isTimeModalShown).toBe(true);
  await press(checkout, waysToPay.PayPal);
  await vi.waitFor(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));
  expect(store.timeModel.isTimeModalShown).toBe(false);
});

it("PayPal without the phone's data isn't even asked for a token", async () => {
  const { store, payment, dialog, sandbox } = await beginCheckout();
  payment.activeOtherOptionTab = "paypal";
  await store.payPalSubmitOrder({ nonce: "n" } as never, null);
  expect(dialog()).toMatch("PayPal authorization failed");
  expect(sandbox.calls.to("RSA_TOKEN")).toEqual([]);
});

it("PayPal that the guest leaves while it gets its token orders nothing", async () => {
  const checkout = await beginCheckout();
  const { payment, sandbox, orders } = checkout;
  waysToPay.PayPal.choose(checkout);
  sandbox.faults.add({ effect: "slow", endpoint: "RSA_TOKEN", delay: 50 });
  const approved = press(checkout, waysToPay.PayPal);
  payment.activePaymentTab = "payatrest";
  await approved;
  expect(orders()).toEqual([]);
});
