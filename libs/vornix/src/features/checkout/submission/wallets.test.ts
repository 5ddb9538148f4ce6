import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { enterGiftCard } from "../payment/testing/open-payment";
import { beginCheckout, noonInOrlando, press, waysToPay } from "../testing/checkout-guest";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

const refusal = { effect: "refused", endpoint: "SUBMIT_ORDER", times: 1, status: 400 } as const;
const noWallet = "Unfortunately, We are unable to process";

describe("Apple Pay", () => {
  it("offers payment at the restaurant if the services can't charge it, or if its sheet fails", async () => {
    const checkout = await beginCheckout();
    const { store, payment, sandbox, dialog, answer, orders } = checkout;
    waysToPay["Apple Pay"].choose(checkout);
    // The app converts this code to a general one. The service's own code shows that the wallet
    // failed.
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
  ])("shows no offer to pay at the restaurant after the rejection %s", async (code, told) => {
    const checkout = await beginCheckout();
    waysToPay["Apple Pay"].choose(checkout);
    checkout.sandbox.faults.add({ ...refusal, code, message: "The kitchen can't take this." });
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    expect(checkout.dialog()).toBe(told);
  });

  it("says that the order wasn't sent if another device has moved it to another restaurant", async () => {
    const checkout = await beginCheckout();
    const { store, sandbox, dialog, orders } = checkout;
    Object.assign(sandbox.world.orders.get(store.cartOrder?.orderId ?? "") ?? {}, {
      restaurant: 1002,
    });
    waysToPay["Apple Pay"].choose(checkout);
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    expect(dialog()).toMatch("Order Not Sent");
    expect(orders()).toEqual([]);
  });

  it("places no order without an approval", async () => {
    const { store, dialog, orders } = await beginCheckout();
    expect(await store.onApplePayAuthorized({ payment: null })).toBe(false);
    expect(dialog()).toBe("Apple Pay: Apple Pay authorization failed. Please try again.");
    expect(orders()).toEqual([]);
  });

  it("places no order if the guest has chosen another payment method before the approval", async () => {
    const checkout = await beginCheckout();
    const { store, payment, orders } = checkout;
    payment.activePaymentTab = "payatrest";
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    payment.activePaymentTab = "online";
    waysToPay["Apple Pay"].choose(checkout);
    expect((await store.submitOrder()).status).toBe("ERROR");
    expect(orders()).toEqual([]);
  });

  it("charges the amount that its sheet has shown, without what a gift card pays", async () => {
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

  it("pays for the next free time after the order's time was fully booked", async () => {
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

  it("opens the cart if the order's check has expired", async () => {
    const checkout = await beginCheckout();
    waysToPay["Apple Pay"].choose(checkout);
    vi.setSystemTime(noonInOrlando.getTime() + 16 * 60_000);
    expect(await press(checkout, waysToPay["Apple Pay"])).toBe(false);
    checkout.answer();
    expect(checkout.routes()).toEqual(["/Cart"]);
  });

  it("doesn't offer payment at the restaurant for a to-go delivery", async () => {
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
])(
  "after the rejection %s, Google Pay's sheet gets the result %s",
  async (code, transactionState, fallbackReason) => {
    const checkout = await beginCheckout();
    const { store, payment, sandbox, dialog } = checkout;
    waysToPay["Google Pay"].choose(checkout);
    sandbox.faults.add({ ...refusal, code });
    expect(await press(checkout, waysToPay["Google Pay"])).toMatchObject({ transactionState });
    expect(payment.fallbackReasonCode).toBe(fallbackReason);
    await store.googlePayCancel();
    expect(dialog()).toMatch(fallbackReason ? noWallet : "Google Pay cancelled. Please try again.");
  },
);

it("the sheet for a fully booked time closes once PayPal has paid", async () => {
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

it("PayPal without device data shows an error and requests no token", async () => {
  const { store, payment, dialog, sandbox } = await beginCheckout();
  payment.activeOtherOptionTab = "paypal";
  await store.payPalSubmitOrder({ nonce: "n" } as never, null);
  expect(dialog()).toMatch("PayPal authorization failed");
  expect(sandbox.calls.to("RSA_TOKEN")).toEqual([]);
});

it("PayPal places no order if the guest chooses another payment method during the token request", async () => {
  const checkout = await beginCheckout();
  const { payment, sandbox, orders } = checkout;
  waysToPay.PayPal.choose(checkout);
  sandbox.faults.add({ effect: "slow", endpoint: "RSA_TOKEN", delay: 50 });
  const approved = press(checkout, waysToPay.PayPal);
  payment.activePaymentTab = "payatrest";
  await approved;
  expect(orders()).toEqual([]);
});
