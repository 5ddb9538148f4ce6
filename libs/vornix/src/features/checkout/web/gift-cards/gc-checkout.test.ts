import { runInAction } from "mobx";
import { expect, it, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import { openTestApp } from "vornix/core/testing/test-app";
import { PlatformType } from "vornix/foundation/platform-type";
import { dishId } from "../../../../../../../sandbox/world/menu/catalogue";
import { Payment } from "../../payment/payment";
import { card } from "../../payment/testing/open-payment";
import { GCCheckout } from "./gc-checkout";

// Encrypting cards is slow while other tests run in parallel.
vi.setConfig({ testTimeout: 60_000 });

const factories: TestAppOptions["factories"] = {
  orderPayment: (root) => new Payment(root),
  gcCheckout: (root) => new GCCheckout(root),
};

/** Opens the gift card checkout for a cart with an item. */
async function openPurchase(
  login?: string,
  prepare?: (app: ReturnType<typeof openTestApp>) => void,
) {
  const app = openTestApp({ factories, platform: { PLATFORM_TYPE: PlatformType.WEB } });
  const { root, phone, sandbox } = app;
  const opened: (string | null | undefined)[] = [];
  phone.platform.redirectToURL = (url) => void opened.push(url);
  await root.init();
  if (login) {
    app.mockSignIn(login);
    await root.user.doLogin();
  }
  const productId = dishId("chocolate-cake");
  const cake = { productId, skuId: [`${productId}/regular`], selectedIds: [], quantity: 2 };
  await ApiServices.Cart.addItem(await root.user.getTokenSilentIfLoggedIn(), {
    ...cake,
    restaurantNum: 1001,
  });
  await root.user.updateSession();
  prepare?.(app);
  await root.initComponent("GCCheckout");
  const store = root.gcCheckout as GCCheckout;
  const { payment } = store;
  return {
    ...app,
    store,
    payment,
    opened,
    purchases: () => sandbox.calls.to("GC_SUBMIT_ORDER", "POST"),
    enterCard: (number = "4000003000001111") => Object.assign(payment.creditCardInfo, card(number)),
    dialog() {
      const { showErrorDialog, title, subTitles } = root.appMessages;
      return showErrorDialog ? [title, ...(subTitles ?? [])].join(": ") : null;
    },
  };
}

it("two presses buy gift cards with a new card only once", async () => {
  const { store, enterCard, purchases, opened, phone } = await openPurchase();
  expect(store.payment).toMatchObject({
    flow: "GC_CHECKOUT",
    activeOtherOptionTab: "cc",
    onlinePaymentsOrder: ["cc"],
    isGiftCardPaymentEnabled: false,
  });
  enterCard();
  phone.texts.session.set("ORDER_INS_INFO", "{}");
  const results = await Promise.all([store.submitOrder(), store.submitOrder()]);
  expect(opened).toEqual([]);
  expect([...results, await store.submitOrder()]).toEqual(Array(3).fill({ status: "SUCCESS" }));
  await vi.waitFor(() => expect(opened).toEqual(["/purchase/gift-card-order-confirmation"]));
  expect(phone.texts.session.size).toBe(0);
  expect(purchases()).toHaveLength(1);
  const body = purchases()[0].body as { paymentCollection: Record<string, object[]> };
  const [payment] = body.paymentCollection["atg-rest-values"];
  expect(payment).toMatchObject({
    amount: store.payment.orderTotalIncludingGratuity,
    transType: "TGC",
    validateBillingAddress: true,
    creditCard: { cardAlias: "1111", paymentCVVEnabled: true },
  });
  expect(JSON.stringify(body)).not.toMatch(/"paymentCVV"|"737"/);
});

it("a purchase doesn't include the tip of an order for food", async () => {
  const { store, enterCard, purchases } = await openPurchase(undefined, ({ phone }) => {
    const tip = { _selectedTipPercentage: 20, _orderType: 0 };
    phone.texts.session.set("GRATUITY_INFO", JSON.stringify(tip));
  });
  enterCard();
  expect(await store.submitOrder()).toEqual({ status: "SUCCESS" });
  const { paymentCollection } = purchases()[0].body as never;
  expect(paymentCollection["atg-rest-values"]).toMatchObject([{ tipAmount: 0 }]);
});

it("a saved card can pay, and a missing payment method shows an error", async () => {
  const { store, payment, purchases, dialog, enterCard } = await openPurchase("ana@example.com");
  enterCard();
  payment.deSelectCreditCards();
  payment.activeOtherOptionTab = "none";
  expect(await store.submitOrder()).toEqual({ status: "ERROR", faultCode: "FORM_INVALID" });
  expect(dialog()).toMatch("Please select a Payment method.");
  expect([purchases(), store.formState.submitCount]).toEqual([[], 1]);

  payment.selectCreditCard(payment.creditCards[0]);
  runInAction(() => {
    if (payment.selectedCreditCard) payment.selectedCreditCard.paymentCVV = "123";
  });
  expect(await store.submitOrder()).toEqual({ status: "SUCCESS" });
  const { paymentCollection } = purchases()[0].body as never;
  expect(paymentCollection["atg-rest-values"]).toMatchObject([{ makePayment: true }]);
});

const fault = (...codes: string[]) => ({
  errorResponse: { fault: codes.map((faultCode) => ({ faultCode, faultDescription: "Why" })) },
});

it.each([
  [["sessionExpired", "SubmitOrderFail"], "SubmitOrderFail", "Failed: Failed to submit order."],
  [["SubmitOrderFail", "sessionExpired"], "sessionExpired", "Session Expired: "],
  [["PaymentService-7"], "PaymentService-7", null],
  [["Other"], "ORDER_PROCESSING_ERROR", "Failed: Why"],
  [[], "ORDER_PROCESSING_ERROR", "Error: Unable to proceed with order submission."],
])("a rejection with the codes %j has the result %s", async (codes, faultCode, text) => {
  const { store, enterCard, sandbox, dialog, root, opened } = await openPurchase();
  enterCard();
  const body = codes.length ? fault(...codes) : {};
  sandbox.faults.add({ effect: "refused", endpoint: "GC_SUBMIT_ORDER", status: 400, body });
  expect(await store.submitOrder()).toMatchObject({ status: "ERROR", faultCode });
  expect(dialog()?.slice(0, text?.length) ?? null).toBe(text);
  expect(store.formState).toMatchObject({ isSubmitting: false, isFailed: true });
  if (text?.startsWith("Session")) {
    root.appMessages.dialogOptions?.okBtnOnClick?.();
    expect(opened).toEqual(["/gift-cards"]);
  }
});

it.each(["page", "half", "empty"] as const)(
  "a purchase is sent once, and not reported as failed, if its response is broken: %s",
  async (as) => {
    const { store, enterCard, sandbox, dialog } = await openPurchase();
    enterCard();
    sandbox.faults.add({ effect: "broken", as, endpoint: "GC_SUBMIT_ORDER", times: 1 });
    expect((await store.submitOrder()).faultCode).toBe("OUTCOME_UNKNOWN");
    expect(dialog()).toMatch("Not Confirmed Yet");
    expect(sandbox.calls.to("GC_SUBMIT_ORDER")).toHaveLength(1);
  },
);

it("a rejected card and a total of 0 show errors, and nothing is sent", async () => {
  const { store, payment, enterCard, dialog, purchases } = await openPurchase();
  enterCard("4000004000000400");
  const refused = await store.submitOrder();
  payment.orderPriceInfo = { rawSubTotal: 0 };
  expect([refused.faultCode, dialog()?.split(":")[0]]).toEqual([
    "CC_PROCESSING_ERROR",
    "Credit Card",
  ]);
  payment.tippableAmount = 0;
  await store.submitOrder();
  expect([dialog(), purchases()]).toEqual([
    "Checkout: Unable to proceed with order submission. Please try again.",
    [],
  ]);
});

it("if the purchase can't start, the error's button opens the gift cards page", async () => {
  const { dialog, root, opened } = await openPurchase(undefined, ({ sandbox }) => {
    sandbox.faults.add({ effect: "refused", endpoint: "GC_SESSION_INIT" });
  });
  expect(dialog()).toBe("Checkout: Invalid State. Please Go Back.");
  root.appMessages.dialogOptions?.okBtnOnClick?.();
  expect(opened).toEqual(["/gift-cards"]);
});
