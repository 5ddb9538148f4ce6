import { runInAction } from "mobx";
import { describe, expect, it, vi } from "vitest";
import { toCents } from "vornix/features/checkout/payment/amounts/cents";
import { enterGiftCard } from "vornix/features/checkout/payment/testing/open-payment";
import { openPhone, placeOrder } from "vornix/features/orders/testing/placed-order";
import { mobilePayStores, openMobilePay, printedCode, tableGuest } from "../testing/table-guest";

const endpoint = "MOBILE_PAY_PAYMENT_API";

async function openCheck(options?: Parameters<typeof openMobilePay>[0]) {
  const guest = await openMobilePay(options);
  await guest.enter(printedCode);
  return guest;
}

describe("a payment", () => {
  it("is sent once for two presses, and opens the confirmation", async () => {
    const guest = await openCheck();
    const { store, payment } = guest;
    guest.chooseCard();
    const total = Math.round(payment.orderTotalIncludingGratuity * 100);
    const presses = await Promise.all([store.payCheck(), store.payCheck()]);
    expect(presses).toEqual([{ status: "SUCCESS" }, { status: "ERROR" }]);
    expect([guest.page(), guest.charged()]).toEqual(["CONFIRMATION", total]);
    expect([guest.payments().length, store.checkModel.paymentCode]).toEqual([1, ""]);
    expect(JSON.stringify(guest.payments()[0].body)).not.toMatch(/paymentCVV|737/);
    expect(guest.sandbox.world.mails).toMatchObject([{ to: "ana@example.com" }]);
    store.dispatchMobilePayComplete();
    expect(guest.events("mobilePayComplete")).toMatchObject([
      { paymentMethod: "creditCard", receivedError: "false", total: String(total / 100) },
    ]);
  });

  it.each([
    ["$10", { showCustomAmount: true, customAmount: "10.00" }],
    ["20%", { selectedTipPercentage: 20 }],
  ])("with a tip of %s and a refused card leaves the rest for another card", async (_, tip) => {
    const guest = await openCheck();
    const { store, payment } = guest;
    enterGiftCard(payment, "6006491000000025", 25);
    guest.chooseCard("4000003000000402");
    Object.assign(payment.gratuityModel, tip);
    const total = toCents(payment.orderTotalIncludingGratuity);
    expect(await store.payCheck()).toEqual({ status: "ERROR" });
    const { checkModel } = store;
    expect(guest.page()).toBe("CHECK");
    expect(checkModel.creditCardPaymentErrors).toMatchObject([{ paymentLast4: "0402" }]);
    const { gratuityAlreadyPaid } = payment.orderPriceInfo ?? {};
    expect([guest.charged(), toCents(gratuityAlreadyPaid) + toCents(payment.amountPaid)]).toEqual([
      2500, 2500,
    ]);
    // The gift card is empty now, and the check's code is still entered.
    const [{ card, isSelected }] = payment.giftCards;
    expect([card.giftCardBalance, isSelected]).toEqual([0, false]);
    expect(checkModel.isValid).toBe(true);

    guest.chooseCard();
    expect(await store.payCheck()).toEqual({ status: "SUCCESS" });
    expect(guest.page()).toBe("CONFIRMATION");
    expect(checkModel.preAppliedPayments.payments.map(({ type }) => type)).toEqual([
      "GIFT_CARD",
      "CREDIT_CARD",
    ]);
    expect([guest.charged(), guest.sandbox.calls.submittedTwice()]).toEqual([total, []]);
  });

  it("keeps its gift card's balance and its tip if another guest has paid a part by gift card", async () => {
    const guest = await openCheck();
    Object.assign(guest.payment.gratuityModel, { showCustomAmount: true, customAmount: "10.00" });
    enterGiftCard(guest.payment, "6006491000000025", 25);
    guest.chooseCard();
    const giftCardNumber = "6006491000000050";
    guest
      .checkOf(printedCode)
      ?.payments.push({ paymentMethod: "giftCard", giftCardNumber, amount: 40, tipAmount: 4 });
    await guest.store.payCheck();
    const { amountPaid, gratuity } = guest.payment;
    expect([guest.charged(), amountPaid, gratuity]).toEqual([0, 40, 10]);
    expect(guest.payment.giftCards[0].card.giftCardBalance).toBe(25);
  });

  it.each([
    ["ap", { paymentMethod: "digitalWalletPayPaymentGroup", walletType: "ApplePay" }],
    ["cc", { paymentMethod: "creditCard", creditCardType: "VISA" }],
  ] as const)(
    "(%s) isn't accepted if only a friend has paid a part in the same way",
    async (type, way) => {
      const guest = await openCheck();
      guest.chooseCard();
      guest.payment.activeOtherOptionTab = type;
      guest.payment.applePayAuthorization = { token: {} };
      guest.checkOf(printedCode)?.payments.push({ ...way, amount: 30, tipAmount: 4 });
      expect(await guest.store.payCheck()).toEqual({ status: "ERROR" });
      expect([guest.charged(), guest.store.checkModel.containsPartialPayment]).toEqual([0, true]);
    },
  );

  it("isn't sent without a selected payment method or an email address", async () => {
    const guest = await openCheck();
    guest.chooseCard();
    guest.payment.activeOtherOptionTab = "none";
    expect(await guest.store.payCheck()).toEqual({ status: "ERROR" });
    expect(guest.dialog()).toMatch("Please select a Payment method.");
    guest.payment.activeOtherOptionTab = "cc";
    guest.store.emailReceiptModel.emailId = "";
    expect(await guest.store.payCheck()).toEqual({ status: "ERROR" });
    expect(guest.dialog()).toMatch("Please enter the email address field");
    expect([guest.payments(), guest.payment.formSubmitted]).toEqual([[], true]);
  });

  it("a card that the gateway refuses is never sent", async () => {
    const guest = await openCheck();
    guest.chooseCard("4000004000000400");
    expect(await guest.store.payCheck()).toEqual({ status: "ERROR" });
    expect(guest.dialog()).toMatch(/^Credit Card .* 451$/);
    expect([guest.page(), guest.payments()]).toEqual(["CHECK", []]);
  });

  it("a saved card needs the correct security code", async () => {
    const guest = await openCheck({ login: "ana@example.com" });
    const { payment, store } = guest;
    await vi.waitFor(() => expect(payment.creditCards).not.toEqual([]));
    payment.selectCreditCard(payment.creditCards[0]);
    const select = (code: string) =>
      runInAction(() => {
        if (payment.selectedCreditCard) payment.selectedCreditCard.paymentCVV = code;
      });
    select("000");
    expect(await store.payCheck()).toEqual({ status: "ERROR" });
    expect([guest.dialog(), guest.payments()]).toEqual([
      expect.stringMatching("CVV validation"),
      [],
    ]);
    select("123");
    expect(await store.payCheck()).toEqual({ status: "SUCCESS" });
    expect(guest.payments()[0].body).toMatchObject({ emailId: "ana@example.com" });
  });
});

describe("a refused payment", () => {
  const refuse = async (code: string | undefined, status = 400) => {
    const guest = await openCheck();
    guest.chooseCard();
    guest.sandbox.faults.add({
      effect: "refused",
      endpoint,
      status,
      times: 1,
      message: "No such luck.",
      ...(code ? { code } : { body: {} }),
    });
    expect(await guest.store.payCheck()).toEqual({ status: "ERROR" });
    expect(guest.charged()).toBe(0);
    return guest;
  };

  it.each([
    ["KRV-570", "478", "PAYMENT_FAILURE"],
    ["KRV_570", "478", "PAYMENT_FAILURE"],
    ["MERCHANTID_NOT_FOUND", "472", "PAYMENT_FAILURE"],
    ["ERROR_GENERIC_PAYMENT_FAILURE", "473", "PAYMENT_FAILURE"],
    ["paymentExceptions", "474", "PAYMENT_FAILURE"],
    ["SubmitOrderFail", "802", "PAYMENT_FAILURE"],
    ["ERROR_CHECK_NOT_FOUND", "011", "CHECK_UPDATED"],
    ["ERROR_CHECK_CLOSED", "111", "CHECK_UPDATED"],
    ["ERROR_CHECK_VERSION_MISMATCH", "013", "CHECK_UPDATED"],
    ["ERROR_CHECK_LOCKED", "111", "CHECK_UPDATED"],
    ["dfpRejectType", "444", "Payment Error | "],
    ["fraudPaymentToken", "475", "Payment Error | "],
    ["bamsErrorResponse", "477", "Payment Error | "],
    ["sessionExpired", "321", "Session Expired | "],
    ["ERROR_CHECK_NOT_LOADED", "456", "Session Expired | "],
    ["ERROR_CUSTOM_GRATUITY_THRESHOLD_EXCEEDS", "979", "Please review gratuity added | "],
    ["XX-1", "669", "Unexpected Error | No such luck. | 669"],
    [undefined, "667", "PAYMENT_FAILURE"],
  ])("with the code %s has the error code %s", async (code, dialogueCode, told) => {
    const guest = await refuse(code);
    expect(guest.store.checkModel.dialogueCode).toBe(dialogueCode);
    if (guest.dialog()) expect(guest.dialog()).toMatch(told);
    else expect(guest.page()).toBe(told);
  });

  it("isn't explained with the code of an earlier error", async () => {
    const guest = await openCheck();
    guest.store.applePayCancel();
    enterGiftCard(guest.payment, "6006491000000025", 25);
    guest.chooseCard("4000003000000402");
    await guest.store.payCheck();
    const { showPaymentErrors, dialogueCode } = guest.store.checkModel;
    expect([showPaymentErrors, dialogueCode]).toEqual([true, null]);
  });

  it("a locked check is loaded again", async () => {
    const guest = await refuse("ERROR_DFP_CHECK_LOCKED");
    expect(guest.dialog()).toMatch(/^Payment Error .* 476$/);
    await vi.waitFor(() => expect(guest.page()).toBe("CHECK"));
    expect(guest.sandbox.calls.to("MOBILE_PAY_CHECK_API")).toHaveLength(2);
  });

  it("an overpaid check is loaded again when the error is closed", async () => {
    const guest = await refuse("ERROR_CHECK_OVER_PAID");
    expect([guest.page(), guest.store.checkModel.dialogueCode]).toEqual(["PAYMENT_FAILURE", "471"]);
    guest.store.closePaymentFailure();
    await vi.waitFor(() => expect(guest.page()).toBe("CHECK"));
    expect(guest.sandbox.calls.to("MOBILE_PAY_CHECK_API")).toHaveLength(3);
  });
});

describe("a payment without a response", () => {
  it("is found on the reloaded check", async () => {
    const guest = await openCheck();
    enterGiftCard(guest.payment, "6006491000000025", 25);
    guest.chooseCard("4000003000000402");
    guest.sandbox.faults.add({ effect: "broken", endpoint, times: 1 });
    await guest.store.payCheck();
    expect([guest.page(), guest.charged()]).toEqual(["CHECK", 2500]);
    expect(guest.store.checkModel.containsPartialPayment).toBe(true);
  });

  it("shows success if the check turns out to be fully paid", async () => {
    const refreshPage = vi.fn();
    const guest = await openCheck({ platform: { refreshPage } });
    guest.chooseCard();
    guest.sandbox.faults.add({ effect: "broken", endpoint, times: 1, as: "half" });
    vi.useFakeTimers();
    const paying = guest.store.payCheck();
    await vi.advanceTimersByTimeAsync(60_000);
    vi.useRealTimers();
    expect(await paying).toEqual({ status: "SUCCESS" });
    expect(refreshPage).not.toHaveBeenCalled();
    const { showSuccessDialog, title } = guest.root.appMessages;
    expect([showSuccessDialog, title, guest.dialog()]).toEqual([true, "Your Check Is Paid", null]);
    expect(guest.page()).toBe("CODE");
  });

  it.each([
    ["lost", "sessionExpired", "SUCCESS", "CODE"],
    ["lost", "ERROR_CHECK_CLOSED", "SUCCESS", "CODE"],
    ["unreachable", "paymentExceptions", "ERROR", "PAYMENT_FAILURE"],
    ["unreachable", "ERROR_CHECK_VERSION_MISMATCH", "ERROR", "CHECK_UPDATED"],
  ] as const)("(%s) is looked up if a retry gets %s", async (effect, code, status, page) => {
    const guest = await openCheck();
    const { root, sandbox } = guest;
    root.network.enableNetworkRetryOnError = true;
    guest.chooseCard();
    sandbox.faults.add({ effect, endpoint, times: 1 });
    sandbox.faults.add({ effect: "refused", endpoint, status: 400, code });
    const paying = guest.store.payCheck();
    await vi.waitFor(() => expect(root.network.networkFailed).toBe(true), 10_000);
    if (page === "CHECK_UPDATED") {
      guest
        .checkOf(printedCode)
        ?.payments.push({ paymentMethod: "cash", amount: 20, tipAmount: 0 });
    }
    root.network.flush();
    expect([await paying, guest.page(), guest.dialog()]).toEqual([{ status }, page, null]);
  });

  it("isn't shown as refused while a service may still be processing it", async () => {
    const guest = await openCheck();
    guest.chooseCard();
    guest.sandbox.faults.add({ effect: "abandoned", endpoint, delay: 40_000, times: 1 });
    vi.useFakeTimers();
    const paying = guest.store.payCheck();
    await vi.advanceTimersByTimeAsync(35_000);
    expect(await paying).toEqual({ status: "ERROR" });
    expect(guest.dialog()).toMatch("Not Confirmed Yet");
    await vi.advanceTimersByTimeAsync(10_000);
    guest.answer();
    await vi.advanceTimersByTimeAsync(1_000);
    vi.useRealTimers();
    expect([guest.page(), guest.store.checkModel.errorMessage]).toEqual([
      "CODE",
      "Check has been paid.",
    ]);
  });
});

it("the confirmation stays open when the guest signs in afterwards", async () => {
  const guest = await openCheck();
  const { store, root } = guest;
  guest.chooseCard();
  store.emailReceiptModel.emailId = "table@example.com";
  await store.payCheck();
  guest.mockSignIn("ana@example.com");
  await root.user.doLogin();
  expect(root.user.isLoggedIn).toBe(true);
  expect([guest.page(), store.emailReceiptModel.emailId]).toEqual([
    "CONFIRMATION",
    "table@example.com",
  ]);
});

describe("leaving a check", () => {
  it("opening another check during the payment shows the result in a dialog", async () => {
    const guest = await openCheck();
    guest.chooseCard();
    guest.sandbox.faults.add({ effect: "slow", endpoint, delay: 100, times: 1 });
    const first = guest.store.checkModel.voskCheckNumber;
    const paying = guest.store.payCheck();
    await vi.waitFor(() => expect(guest.payments()).toHaveLength(1));
    await guest.enter("100200300002");
    await paying;
    const { title, additionalMessages } = guest.root.appMessages;
    expect([title, additionalMessages]).toEqual(["Payment Complete", [`Check: ${first}`]]);
    expect([guest.page(), guest.store.checkModel.order?.tableNumber]).toEqual(["CHECK", 15]);
  });

  it("a payment that isn't sent yet is cancelled, and a message says so", async () => {
    const guest = await openCheck();
    guest.chooseCard();
    const paying = guest.store.payCheck();
    await guest.store.reset();
    expect(await paying).toEqual({ status: "ERROR" });
    expect(guest.payments()).toEqual([]);
    expect(guest.dialog()).toMatch("Payment Not Sent");
  });
});

describe("the result of a payment whose check isn't visible", () => {
  type Guest = Awaited<ReturnType<typeof openCheck>>;
  const cover = ({ store }: Guest) => Object.assign(store, { isCovered: true });
  const reloadApp = ({ root }: Guest) => root.clearAll();

  it.each([
    ["under another screen", "1111", "Payment Complete", cover],
    ["under another screen", "0402", "Unable to process payment", cover],
    ["after a new start", "1111", "Payment Complete", reloadApp],
  ])(
    "%s with card %s is shown as %s, also after another error",
    async (_, digits, title, leave) => {
      const guest = await openCheck();
      guest.chooseCard(`400000300000${digits}`);
      guest.sandbox.faults.add({ effect: "slow", endpoint, delay: 200 });
      const paying = guest.store.payCheck();
      await vi.waitFor(() => expect(guest.payments()).toHaveLength(1), {
        timeout: 10_000,
        interval: 5,
      });
      leave(guest);
      await paying;
      const { appMessages } = guest.root;
      expect(appMessages.title).toBe(title);
      appMessages.showError("No menu");
      appMessages.showErrorDialog = false;
      const { showErrorDialog, showSuccessDialog } = appMessages;
      expect([showErrorDialog || showSuccessDialog, appMessages.title]).toEqual([true, title]);
    },
  );

  it.each([
    ["paymentExceptions", "Unable to process payment"],
    ["bamsErrorResponse", "Payment Error"],
  ])("is shown in one dialog if it is refused with %s", async (code, title) => {
    const guest = await openCheck();
    guest.chooseCard();
    guest.sandbox.faults.add({ effect: "refused", endpoint, status: 400, code });
    cover(guest);
    await guest.store.payCheck();
    expect(guest.dialog()).toMatch(title);
    guest.answer();
    expect(guest.dialog()).toBeNull();
  });
});

it("an order to be paid at the restaurant can be paid online, but only once", async () => {
  const app = await openPhone({ factories: mobilePayStores });
  const order = await placeOrder(app, "pickup");
  await app.root.initComponent("MobilePay", true);
  const guest = { ...app, ...tableGuest(app) };
  await guest.store.loadCheckForShortToken(order.token);
  expect([guest.page(), guest.payment.flow]).toEqual(["VIEW_CHECK", "OPCIO"]);
  await vi.waitFor(() => expect(guest.root.refreshInProgress).toBe(false));
  guest.chooseCard();
  expect(await guest.store.payCheck()).toEqual({ status: "SUCCESS" });
  expect(guest.page()).toBe("CONFIRMATION");
  await guest.store.loadCheckForShortToken(order.token);
  expect([guest.page(), guest.store.checkModel.callInError?.message]).toEqual([
    "CALL_IN_FLOW_ERROR",
    "Check has been paid.",
  ]);
});
