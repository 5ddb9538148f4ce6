import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { EndpointKey } from "vornix/api/endpoints";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { finishOrder } from "vornix/features/checkout/after-order/finish-order";
import type { GratuityModel } from "vornix/features/checkout/forms/gratuity-model";
import { card, enterGiftCard } from "vornix/features/checkout/payment/testing/open-payment";
import {
  beginCheckout,
  noonInOrlando,
  openCheckout,
  storesWithoutMenu,
  waysToPay,
} from "vornix/features/checkout/testing/checkout-guest";
import {
  mobilePayStores,
  openMobilePay,
  printedCode,
  tableCode,
  tableGuest,
} from "./testing/table-guest";
import { admitGuest, beginVisit, endVisit, openCheckOfVisit, readCodes } from "./visit";

const setAttributes = (
  { root }: Awaited<ReturnType<typeof openMobilePay>>,
  changes: Partial<AppAttributes>,
) =>
  runInAction(() => {
    root.common._appAttributes = { ...(root.common.appAttributes as AppAttributes), ...changes };
  });

it.each([
  [{}, true, "CODE"],
  [{ isAppMobilePayEnabled: false }, false, "SITE_WEB_ONLY"],
  [
    { isAppMobilePayEnabled: false, isWebMobilePayEnabled: false },
    false,
    "SITE_MOBILE_PAY_UNAVAIALABLE",
  ],
])("with the brand's settings %j, beginVisit resolves to %s", async (changes, isOffered, page) => {
  const guest = await openMobilePay();
  setAttributes(guest, changes);
  expect([await beginVisit(guest.root), guest.page()]).toEqual([isOffered, page]);
});

it("signing in opens no check if the brand doesn't offer Mobile Pay", async () => {
  const guest = await openMobilePay();
  const { root, store } = guest;
  setAttributes(guest, { isAppMobilePayEnabled: false });
  await beginVisit(root);
  store.checkModel.paymentCode = printedCode;
  guest.mockSignIn("ana@example.com");
  await root.user.doLogin();
  expect(guest.page()).toBe("SITE_WEB_ONLY");
});

it("if only members may pay, guests must sign in, and excluded members see an error", async () => {
  const guest = await openMobilePay();
  const { root } = guest;
  const { loginModal } = root.user;
  expect([admitGuest(root), loginModal.showLoginModal]).toEqual([true, false]);
  setAttributes(guest, { isWebMobilePayLoginEnforced: true });
  expect([admitGuest(root), loginModal.showLoginModal]).toEqual([false, true]);
  guest.mockSignIn("ana@example.com");
  await root.user.doLogin();
  expect(admitGuest(root)).toBe(true);
  setAttributes(guest, { isMobilePayForVIPGuestsEnabled: true });
  runInAction(() => Object.assign(root.user.userProfile ?? {}, { isMobilePayEnabled: false }));
  expect([admitGuest(root), guest.page()]).toEqual([false, "SITE_MOBILE_PAY_UNAVAIALABLE"]);
});

it("a link opens its check, also after an invalid code", async () => {
  const guest = await openMobilePay();
  await openCheckOfVisit(guest.store, { paymentCode: null });
  expect([guest.page(), guest.store.checkModel.errorMessage]).toEqual(["CODE", ""]);
  await openCheckOfVisit(guest.store, { paymentCode: "123" });
  expect(guest.store.checkModel.errorMessage).not.toBe("");
  await openCheckOfVisit(guest.store, readCodes(JSON.stringify({ paymentCode: tableCode })) ?? {});
  expect([guest.page(), readCodes("{"), readCodes(undefined)]).toEqual(["VIEW_CHECK", null, null]);
  expect(guest.events("mobilePayScan")).toMatchObject([
    {},
    { scanType: "link", TLQEnabled: "true" },
  ]);
});

it("`root.payment` is the order's again after a reset and `payment.init()`", async () => {
  const { root, store } = await openMobilePay();
  expect(root.payment).toBe(store.payment);
  await store.reset();
  await root.payment?.init();
  expect(root.payment).toBe(root.orderPayment);
});

it("ending a visit doesn't affect the next one", async () => {
  const guest = await openMobilePay();
  const { root, store } = guest;
  await guest.enter(printedCode);
  endVisit(root);
  const next = beginVisit(root);
  await next;
  await guest.enter(tableCode);
  await vi.waitFor(() => expect([guest.page(), store.payment.flow]).toEqual(["VIEW_CHECK", "TLQ"]));
});

describe("a checkout beneath Mobile Pay", () => {
  beforeEach(() => void vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] }));
  afterEach(() => void vi.useRealTimers());
  const openOrder = () =>
    beginCheckout("pickup", { factories: { ...storesWithoutMenu, ...mobilePayStores } });

  /** The payment's flow, methods, amounts and cards. */
  const shown = ({ payment }: Pick<Awaited<ReturnType<typeof openOrder>>, "payment">) => {
    const { flow, activePaymentTab, activeOtherOptionTab, orderTotal, toPay } = payment;
    const cards = [payment.creditCardInfo.cNumber, payment.appliedGiftCards.length];
    return [flow, activePaymentTab, activeOtherOptionTab, orderTotal, toPay, ...cards];
  };

  it("keeps its payment while a check is paid", async () => {
    const checkout = await openOrder();
    const { root, payment } = checkout;
    enterGiftCard(payment, "6006491000000010", 10);
    payment.activeOtherOptionTab = "cc";
    Object.assign(payment.creditCardInfo, card("4000003000001111"));
    const before = shown(checkout);
    expect(before).toEqual(["CHECKOUT", "online", "cc", 14.96, 7.06, "4000-0030-0000-1111", 1]);

    await beginVisit(root);
    const table = tableGuest(checkout.app);
    await table.enter(printedCode);
    expect(shown(table)).toEqual(["CLQ", "online", "ap", 75.46, 90.55, "", 0]);
    expect([root.payment === table.payment, shown(checkout)]).toEqual([true, before]);
    endVisit(root);
    expect([root.payment === payment, shown(checkout)]).toEqual([true, before]);
  });

  it("submits its order with its own payment if Mobile Pay opens meanwhile", async () => {
    const checkout = await openOrder();
    const { root, app, payment, store } = checkout;
    payment.activeOtherOptionTab = "cc";
    Object.assign(payment.creditCardInfo, card("4000003000001111"));
    const { toPay } = payment;
    const order = store.submitOrder();
    await beginVisit(root);
    expect(await order).toEqual({ status: "SUCCESS" });
    const [{ amount, tip }] = app.sandbox.world.payments.charges;
    expect(amount + tip).toBe(Math.round(toPay * 100));
  });

  it("doesn't select the card that was selected for the check", async () => {
    const checkout = await openOrder();
    const { root, app, payment } = checkout;
    app.mockSignIn("ana@example.com");
    await root.user.doLogin();
    await vi.waitFor(() => expect(payment.creditCards).toHaveLength(2));
    payment.activeOtherOptionTab = "none";
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    waysToPay["saved card"].choose({ ...checkout, payment: table.payment });
    expect(table.payment.selectedCreditCard?.paymentCVV).toBe("123");
    endVisit(root);
    expect(payment.selectedCreditCard).toBeNull();
    expect(payment.creditCards.map(({ paymentCVV }) => paymentCVV)).toEqual([null, null]);
  });

  it("deselects a gift card that the check has used up", async () => {
    const { root, app, payment } = await openOrder();
    enterGiftCard(payment, "6006491000000025", 25);
    expect(payment.isAnyGiftCardSelected).toBe(true);
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    expect(table.payment.isAnyGiftCardSelected).toBe(false);
    table.payment.selectGiftCard(table.payment.giftCards[0], true);
    table.chooseCard();
    await table.store.payCheck();
    const [{ card, isSelected }] = payment.giftCards;
    expect([card.giftCardBalance, isSelected]).toEqual([0, false]);
  });

  it("sends no order if the check uses up its gift card before its card has a token", async () => {
    const checkout = await openOrder();
    const { root, app, payment, store } = checkout;
    enterGiftCard(payment, "6006491000000010", 10);
    payment.activeOtherOptionTab = "cc";
    Object.assign(payment.creditCardInfo, card("4000003000001111"));
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    app.sandbox.faults.add({ effect: "slow", delay: 300, endpoint: "RSA_TOKEN", times: 1 });
    const order = store.submitOrder();
    await vi.waitFor(() => expect(app.sandbox.calls.to("RSA_TOKEN")).toHaveLength(1));
    table.payment.selectGiftCard(table.payment.giftCards[0], true);
    table.payment.spendGiftCards();
    expect(await order).toMatchObject({ status: "ERROR" });
    expect(checkout.orders()).toEqual([]);
  });

  it("shares the account's cards with the check, which keeps its typed gift cards", async () => {
    const { root, app, payment, sandbox } = await openOrder();
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    enterGiftCard(table.payment, "6006491000000010", 10);
    table.payment.deSelectGiftCards();
    app.mockSignIn("ana@example.com");
    await root.user.doLogin();
    await vi.waitFor(() => expect(payment.creditCards).toHaveLength(2));
    const numbers = table.payment.giftCards.map((entry) => entry.card.giftCardNumber);
    expect(numbers).toEqual(["6006491000000025", "6006491000000010"]);

    sandbox.faults.add({ effect: "slow", delay: 100, endpoint: "PAYMENT_METHODS", times: 1 });
    const older = payment.fetchAndUpdatePaymentMethods();
    await table.payment.deleteCreditCardFromUserProfile({ cardIndex: 0 });
    await older;
    expect([payment.creditCards.length, table.payment.creditCards.length]).toEqual([1, 1]);
  });

  it("lists a gift card that the member has saved at the check", async () => {
    const { root, app, payment } = await openOrder();
    app.mockSignIn("ana@example.com");
    await root.user.doLogin();
    await vi.waitFor(() => expect(payment.giftCards).toHaveLength(1));
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    const form = { gcNumber: "6006491000000100", giftCardPin: "1234", captchaToken: "c1" };
    Object.assign(table.payment.giftCardInfo, form);
    await table.payment.saveGiftCardToProfile(true);
    const entries = [table.payment, payment].map(({ giftCards }) => giftCards.at(-1));
    const card = { giftCardNumber: form.gcNumber };
    expect(entries).toMatchObject([
      { card, isSelected: true },
      { card, isSelected: false },
    ]);
  });

  it("charges its own total when its wallet approves during the visit", async () => {
    const checkout = await openOrder();
    const { root, app, payment } = checkout;
    payment.activeOtherOptionTab = "ap";
    const { toPay } = payment;
    await beginVisit(root);
    await tableGuest(app).enter(printedCode);
    await waysToPay["Apple Pay"].approve(checkout);
    const [{ amount, tip }] = app.sandbox.world.payments.charges;
    expect([checkout.orders().length, amount + tip]).toEqual([1, Math.round(toPay * 100)]);
  });

  it("gets the token of its card during the visit", async () => {
    const { root, payment, store, dialog } = await openOrder();
    const form = payment.creditCardInfo;
    Object.assign(form, card("4000003000001111"));
    const isDone = store.tokenizeCreditCardAndHandleErrors();
    await beginVisit(root);
    await isDone;
    expect([form.paymentToken, dialog()]).toEqual([expect.anything(), null]);
  });

  it.each<[EndpointKey, (checkout: Awaited<ReturnType<typeof openOrder>>) => Promise<unknown>]>([
    ["CHECKOUT_INIT", ({ root }) => root.initComponent("Checkout", true)],
    ["CART_ORDER_DETAILS", ({ root }) => root.initComponent("Checkout", true)],
    ["APPLY_COUPON", ({ store }) => store.applyCoupon()],
  ])("doesn't change the check when %s responds late", async (endpoint, ask) => {
    const checkout = await openOrder();
    const { root, app, payment, sandbox } = checkout;
    payment.couponModel.couponCode = "WELCOME10";
    sandbox.faults.add({ effect: "slow", delay: 1000, endpoint });
    const isAnswered = ask(checkout);
    await vi.waitFor(() => expect(sandbox.calls.to(endpoint).length).toBeGreaterThan(0));
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    const before = shown(table);
    await isAnswered;
    expect([shown(table), payment.flow]).toEqual([before, "CHECKOUT"]);
  });

  it("isn't changed by a visit that ends before its store has loaded", async () => {
    let bringCode = () => {};
    const code = new Promise<void>((resolve) => (bringCode = resolve));
    const mobilePay = Object.assign(mobilePayStores.mobilePay.bind(null), { load: () => code });
    const factories = { ...storesWithoutMenu, ...mobilePayStores, mobilePay };
    const checkout = await beginCheckout("pickup", { factories });
    const before = shown(checkout);
    const visit = beginVisit(checkout.root);
    endVisit(checkout.root);
    bringCode();
    await visit;
    expect(shown(checkout)).toEqual(before);
  });

  const tipOf = (dollars: string) => ({ showCustomAmount: true, customAmount: dollars });

  it("doesn't change the check when its order turns out to be placed", async () => {
    const checkout = await openOrder();
    const { root, app, payment } = checkout;
    Object.assign(payment.gratuityModel, tipOf("2.10"));
    const cardOfOrder = Object.assign(payment.creditCardInfo, card("4000003000001111"));
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    table.chooseCard();
    enterGiftCard(table.payment, "6006491000000025", 25);
    Object.assign(table.payment.gratuityModel, tipOf("9.00"));
    await finishOrder(root, { orderId: root.common.orderID ?? "" });
    expect(cardOfOrder.isCreditCardFormDetailsEmpty).toBe(true);
    expect([table.payment.flow, table.payment.gratuity]).toEqual(["CLQ", 9]);
    const [giftCard] = table.payment.giftCards;
    expect(giftCard).toMatchObject({ isSelected: true, card: { giftCardBalance: 25 } });
    await table.store.payCheck();
    expect(table.charged()).toBe(7546 + 900);
  });

  it("keeps the latest tip, also after a visit that ended before it had begun", async () => {
    const checkout = await openOrder();
    const { root, app, payment } = checkout;
    for (const dollars of ["2.10", "5.00"]) {
      runInAction(() => Object.assign(payment.gratuityModel, tipOf(dollars)));
      await vi.waitFor(() => expect(app.phone.texts.session.get("GRATUITY_INFO")).toMatch(dollars));
      const visit = beginVisit(root);
      endVisit(root);
      await visit;
    }
    await beginVisit(root);
    endVisit(root);
    await openCheckout(checkout, "pickup");
    expect(payment.gratuity).toBe(5);
  });

  it.each<[string, Partial<GratuityModel>, number]>([
    ["an amount", { showCustomAmount: true, customAmount: "2.10" }, 2.1],
    ["a percentage", { selectedTipPercentage: 10 }, 1.4],
    ["nothing", { addGratuity: false }, 0],
    ["what is suggested", {}, 2.1],
  ])("keeps its tip (%s) after a check is paid, and after restarts", async (_, tip, sum) => {
    const checkout = await openOrder();
    const { root, app, payment } = checkout;
    runInAction(() => Object.assign(payment.gratuityModel, tip));
    expect(payment.gratuity).toBe(sum);

    const open = async (code: string) => {
      await beginVisit(root);
      const table = tableGuest(app);
      await table.enter(code);
      const typed = { addGratuity: true, showCustomAmount: true, customAmount: "40.00" };
      runInAction(() => Object.assign(table.payment.gratuityModel, typed));
      return table;
    };
    const table = await open(printedCode);
    table.chooseCard();
    const { session } = app.phone.texts;
    session.set("ORDER_INS_INFO", "{}").set("MENU_LIST", "{}");
    await table.store.payCheck();
    expect([session.has("ORDER_INS_INFO"), session.has("MENU_LIST")]).toEqual([true, false]);
    expect(table.charged()).toBe(7546 + 4000);
    endVisit(root);
    await openCheckout(checkout, "pickup");
    expect(payment.gratuity).toBe(sum);

    await open(tableCode);
    await app.restart();
    // After a restart, Mobile Pay opens first, and creates new stores.
    await beginVisit(app.root);
    app.root.payment?.gratuityModel.reset();
    await app.restart();
    const { payment: next } = await openCheckout(app, "pickup");
    expect(next.gratuity).toBe(sum);
  });
});
