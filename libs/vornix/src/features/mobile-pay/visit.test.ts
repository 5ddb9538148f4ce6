import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { finishOrder } from "../checkout/after-order/finish-order";
import type { GratuityModel } from "../checkout/forms/gratuity-model";
import { enterGiftCard } from "../checkout/payment/testing/open-payment";
import {
  beginCheckout,
  openCheckout,
  shopOpens,
  storesWithoutMenu,
} from "../checkout/testing/checkout-guest";
import type { MobilePay } from "./mobile-pay";
import { printedCode, sitDown, storesOfTable, tableCode, tableGuest } from "./testing/table-guest";
import { admitGuest, beginVisit, endVisit, openCheckOfVisit, readCodes } from "./visit";

const serve = ({ root }: Awaited<ReturnType<typeof sitDown>>, changes: Partial<AppAttributes>) =>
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
])("Where the brand says %j, the visit begins: %s", async (changes, isOffered, page) => {
  const guest = await sitDown();
  serve(guest, changes);
  expect([await beginVisit(guest.root), guest.page()]).toEqual([isOffered, page]);
});

it("opens no check for who signs in where the brand takes no payments", async () => {
  const guest = await sitDown();
  const { root, store } = guest;
  serve(guest, { isAppMobilePayEnabled: false });
  await beginVisit(root);
  store.checkModel.paymentCode = printedCode;
  guest.signInPageAnswers("ana@example.com");
  await root.user.doLogin();
  expect(guest.page()).toBe("SITE_WEB_ONLY");
});

it("asks guests to sign in where only members may pay, and tells those who may not", async () => {
  const guest = await sitDown();
  const { root } = guest;
  const { loginModal } = root.user;
  expect([admitGuest(root), loginModal.showLoginModal]).toEqual([true, false]);
  serve(guest, { isWebMobilePayLoginEnforced: true });
  expect([admitGuest(root), loginModal.showLoginModal]).toEqual([false, true]);
  guest.signInPageAnswers("ana@example.com");
  await root.user.doLogin();
  expect(admitGuest(root)).toBe(true);
  serve(guest, { isMobilePayForVIPGuestsEnabled: true });
  runInAction(() => Object.assign(root.user.userProfile ?? {}, { isMobilePayEnabled: false }));
  expect([admitGuest(root), guest.page()]).toEqual([false, "SITE_MOBILE_PAY_UNAVAIALABLE"]);
});

it("opens the next check after a code that was refused", async () => {
  const guest = await sitDown();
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

it("leaves nothing of a visit to the next one, nor to another page that takes money", async () => {
  const guest = await sitDown();
  const { root, store, payment } = guest;
  await guest.enter(printedCode);
  endVisit(root);
  const next = beginVisit(root);
  await next;
  await guest.enter(tableCode);
  await vi.waitFor(() => expect([guest.page(), payment.flow]).toEqual(["VIEW_CHECK", "TLQ"]));

  payment.flow = "CHECKOUT";
  endVisit(root);
  expect([store.checkModel.order, payment.flow]).toEqual([null, "CHECKOUT"]);
  await beginVisit(root);
});

describe("a checkout that waits beneath the visit", () => {
  beforeEach(() => void vi.useFakeTimers({ now: shopOpens, toFake: ["Date"] }));
  afterEach(() => void vi.useRealTimers());
  const openOrder = () =>
    beginCheckout("pickup", { factories: { ...storesWithoutMenu, ...storesOfTable } });

  it("gets the payment back", async () => {
    const checkout = await openOrder();
    const { root, payment } = checkout;
    const { orderTotal } = payment;
    enterGiftCard(payment, "6006491000000025", 25);
    payment.allowedPaymentMethods = "PAY_REST";
    await beginVisit(root);
    await openCheckOfVisit(root.mobilePay as MobilePay, { paymentCode: printedCode });
    expect([payment.flow, payment.orderTotal]).toEqual(["CLQ", 75.46]);
    expect([payment.appliedGiftCards, payment.activePaymentTab]).toEqual([[], "online"]);
    endVisit(root);
    await openCheckout(checkout, "pickup");
    await vi.waitFor(() => expect(payment.orderTotal).toBe(orderTotal));
    expect(payment.flow).toBe("CHECKOUT");
  });

  const tipOf = (dollars: string) => ({ showCustomAmount: true, customAmount: dollars });

  it("leaves the check alone when an order turns out to be placed meanwhile", async () => {
    const checkout = await openOrder();
    const { root, app, payment } = checkout;
    const choose = (dollars: string) =>
      runInAction(() => Object.assign(payment.gratuityModel, tipOf(dollars)));
    choose("2.10");
    await beginVisit(root);
    const table = tableGuest(app);
    await table.enter(printedCode);
    table.chooseCard();
    enterGiftCard(payment, "6006491000000025", 25);
    choose("9.00");
    await finishOrder(root, { orderId: root.common.orderID ?? "" });
    expect([payment.flow, payment.gratuity]).toEqual(["CLQ", 9]);
    expect(payment.giftCards[0]).toMatchObject({ isSelected: true, card: { giftCardBalance: 25 } });
    await table.store.payCheck();
    expect(table.charged()).toBe(7546 + 900);
  });

  it("has the tip that was chosen last, also after a visit that ended before it had begun", async () => {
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
  ])("keeps its tip of %s, also if the app or the page ends at the table", async (_, tip, sum) => {
    const checkout = await openOrder();
    const { root, app, payment } = checkout;
    runInAction(() => Object.assign(payment.gratuityModel, tip));
    expect(payment.gratuity).toBe(sum);

    const open = async (code: string) => {
      await beginVisit(root);
      const table = tableGuest(app);
      await table.enter(code);
      const typed = { addGratuity: true, showCustomAmount: true, customAmount: "40.00" };
      runInAction(() => Object.assign(payment.gratuityModel, typed));
      return table;
    };
    const table = await open(printedCode);
    table.chooseCard();
    await table.store.payCheck();
    expect(table.charged()).toBe(7546 + 4000);
    endVisit(root);
    await openCheckout(checkout, "pickup");
    expect(payment.gratuity).toBe(sum);

    await open(tableCode);
    await app.restart();
    // The page of the check loads anew, and makes its stores itself.
    await beginVisit(app.root);
    app.root.payment?.gratuityModel.reset();
    await app.restart();
    const { payment: next } = await openCheckout(app, "pickup");
    expect(next.gratuity).toBe(sum);
  });
});
