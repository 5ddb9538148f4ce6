import { runInAction } from "mobx";
import { expect, it, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UserProfile } from "vornix/api/types/user-types";
import { getDialogueCode } from "vornix/foundation/dialogue-codes";
import { openMobilePay, printedCode, tableCode } from "../testing/table-guest";

const code = (length: number) => "t".repeat(length);

it.each([
  [code(12), "CLQ", "CODE", "Invalid Payment code."],
  [code(13), "CLQ", "CODE", "Invalid Payment code."],
  [code(16), "CLQ", "CODE", "Invalid Payment code."],
  [code(17), "TLQ", "CALL_IN_FLOW_ERROR", ""],
  [code(36), "TLQ", "CALL_IN_FLOW_ERROR", ""],
  [code(37), "OPCIO", "CALL_IN_FLOW_ERROR", ""],
  [printedCode, "CLQ", "CHECK", ""],
  [tableCode, "TLQ", "VIEW_CHECK", ""],
  ["100200300003", "CLQ", "CHECK_CLOSED", expect.stringMatching("already been closed out")],
])("the code %s has the flow %s and opens %s", async (typed, flow, page, error) => {
  const guest = await openMobilePay();
  await guest.enter(typed);
  expect([guest.payment.flow, guest.page(), guest.store.checkModel.errorMessage]).toEqual([
    flow,
    page,
    error,
  ]);
  const isAsked = typed !== code(12);
  expect(guest.sandbox.calls.to("MOBILE_PAY_CHECK_API")).toHaveLength(isAsked ? 1 : 0);
});

const words = (typed: string, said: string, icon = "ALERT_FAIL") => [typed, said, icon];
it.each([
  ["PS431", "668", "CALL_IN_FLOW_ERROR", "CALL_IN_FLOW_ERROR"],
  ["MP414", "202", words("CODE", "Invalid Payment code."), "Check not found."],
  [
    "PS430",
    "011",
    words("CODE", "Check not found or Invalid payment code."),
    /^Check not found or/,
  ],
  ["MP415", "557", "LOCATION_APP_ONLY", "LOCATION_APP_ONLY"],
  ["PS414", "558", "LOCATION_WEB_ONLY", "LOCATION_WEB_ONLY"],
  ["PS420", "601", words("CODE", "Check has been paid."), "Check has been paid."],
  [
    "PS422",
    "111",
    words("CHECK_CLOSED", "This payment code"),
    "The check has already been closed.",
  ],
  ["MP416", "559", "LOCATION_MOBILE_PAY_UNAVAIALABLE", "LOCATION_MOBILE_PAY_UNAVAIALABLE"],
  ["PS426", "999", words("CODE", "Your check total exceeds"), /^Your check total exceeds/],
  ["PS423", "501", words("CODE", "Unable to process payment code."), /^Unable to process check/],
  ["PS424", "011", "NO_CHECK_FOUND", "NO_CHECK_FOUND"],
  ["PS428", "012", "CHECK_ERROR", "CHECK_ERROR"],
  ["PS427", "014", "LARGE_PARTY_CHECKS_FOUND", "LARGE_PARTY_CHECKS_FOUND"],
  ["PS425", "015", "NO_CHECK_FOUND", "NO_CHECK_FOUND"],
  ["XX999", "667", words("CODE", "Check not found or Invalid"), "Unable to process the request."],
])("the failure %s has the error code %s", async (failure, dialogueCode, printed, scanned) => {
  const guest = await openMobilePay();
  const { store, sandbox } = guest;
  const { checkModel } = store;
  const refuse = () =>
    sandbox.faults.add({
      effect: "refused",
      endpoint: "MOBILE_PAY_CHECK_API",
      status: 400,
      code: failure,
      times: 1,
    });
  refuse();
  await guest.enter(printedCode);
  const [page, message] = Array.isArray(printed) ? printed : [printed, ""];
  expect([checkModel.dialogueCode, guest.page()]).toEqual([dialogueCode, page]);
  expect(checkModel.errorMessage).toMatch(message);
  expect(store.receivedError).toBe(true);

  refuse();
  await guest.enter(tableCode);
  expect(checkModel.dialogueCode).toBe(dialogueCode);
  if (scanned === guest.page()) return;
  expect(guest.page()).toBe("CALL_IN_FLOW_ERROR");
  expect(checkModel.callInError?.message).toMatch(scanned);
  expect(guest.events("mobilePayError").at(-1)).toMatchObject({
    dialogCode: getDialogueCode({
      errorCodeToAppend: dialogueCode,
      isPlatformMobileApp: true,
      paymentFlow: "TLQ",
    }),
    restNum: "tabl",
  });
});

it("a loaded check sets the prices and the default tip", async () => {
  const guest = await openMobilePay();
  await guest.enter("100200300002");
  const { store, payment } = guest;
  expect(payment.orderPriceInfo).toMatchObject({
    rawSubTotal: 70.52,
    tax: 4.94,
    amountAlreadyPaid: 71.95,
    gratuityAlreadyPaid: 12,
  });
  const { gratuityModel, savedGiftCardsLimit } = payment;
  expect([gratuityModel.selectedTipPercentage, gratuityModel.tipSteps.at(-1)]).toEqual([20, 30]);
  expect([gratuityModel.customMaxGratuityValue, savedGiftCardsLimit]).toEqual([200, 5]);
  expect([store.couponCodeWidgetEnabled, store.checkModel.containsPartialPayment]).toEqual([
    false,
    true,
  ]);
  await vi.waitFor(() => expect(store.restaurantPhoneNumber).toMatch(/^\(407\) /));
  expect(guest.events("MobilePay")).toMatchObject([{ success: true, total: 4.21 }]);
});

it("a check lists its breadsticks, even if its payment page opens first", async () => {
  const { store } = await openMobilePay();
  store.checkModel.paymentCode = tableCode;
  await store.loadCheck(true);
  expect(store.breadSticksModel.checkDetailBreadStickItems).toMatchObject([{ breadCount: 4 }]);
});

it("a check never shows the restaurant of the last one", async () => {
  const guest = await openMobilePay();
  const { store, sandbox } = guest;
  await guest.enter(tableCode);
  await vi.waitFor(() => expect(store.restaurantDetails?.restaurantNumber).toBe("1001"));
  await store.forgetCheck();
  Object.assign(guest.checkOf(tableCode) ?? {}, { restaurant: 1002 });
  sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS", status: 503 });
  await guest.enter(tableCode);
  expect([guest.page(), store.restaurantDetails]).toEqual(["VIEW_CHECK", undefined]);
});

it("the check opens without Mobile Pay's settings, and the failure is reported", async () => {
  const guest = await openMobilePay();
  guest.sandbox.faults.add({ effect: "refused", endpoint: "MOBILE_PAY_APP_INIT" });
  await guest.enter(printedCode);
  expect([guest.page(), guest.store.receivedError]).toEqual(["CHECK", true]);
});

it("a late response doesn't replace a newer check, or reopen one that was left", async () => {
  const guest = await openMobilePay();
  const { store, sandbox } = guest;
  sandbox.faults.add({ effect: "late", endpoint: "MOBILE_PAY_CHECK_API", delay: 60, times: 1 });
  const first = guest.enter(printedCode);
  await vi.waitFor(() => expect(sandbox.calls.to("MOBILE_PAY_CHECK_API")).toHaveLength(1));
  await guest.enter(tableCode);
  // An invalid code sends no request, so the check still opens.
  await guest.enter("123");
  await first;
  expect([store.checkModel.order?.tableNumber, guest.page()]).toEqual([21, "VIEW_CHECK"]);
  expect(store.shownInitialCheckForMPAY).toBe(false);

  sandbox.faults.add({ effect: "late", endpoint: "MOBILE_PAY_CHECK_API", delay: 60, times: 1 });
  const left = guest.enter(printedCode);
  await vi.waitFor(() => expect(sandbox.calls.to("MOBILE_PAY_CHECK_API")).toHaveLength(3));
  await store.reset();
  await left;
  expect([store.checkModel.order, guest.page(), guest.payment.flow]).toEqual([null, "CODE", "CLQ"]);
});

it("an invalid code that is entered during a look-up doesn't replace the check's code", async () => {
  const guest = await openMobilePay();
  const { checkModel } = guest.store;
  guest.sandbox.faults.add({ effect: "slow", endpoint: "MOBILE_PAY_CHECK_API", delay: 30 });
  const first = guest.enter(tableCode);
  await guest.enter("123");
  await first;
  expect([checkModel.paymentCode, checkModel.isValid]).toEqual([tableCode, true]);
  expect([guest.payment.flow, guest.page()]).toEqual(["TLQ", "VIEW_CHECK"]);
});

it("cards are accepted again after a locked check", async () => {
  const { store, payment } = await openMobilePay();
  const locked = { order: {}, isCheckLockedForFraudSuspicion: true };
  for (const unlock of [() => store.processCheckResponse({ order: {} }), () => store.reset()]) {
    store.processCheckResponse(locked);
    expect([payment.isCCPaymentDisabled, store.checkModel.dialogueCode]).toEqual([true, "701"]);
    await unlock();
    expect(payment.isCCPaymentDisabled).toBe(false);
  }
});

it("only the wallets that both check and phone allow are offered", async () => {
  const guest = await openMobilePay({ platform: { canMakeApplePayPayment: async () => true } });
  const { store, payment } = guest;
  await store.determinePaymentMethods({});
  expect([payment.isApplePayEnabled, payment.activeOtherOptionTab]).toEqual([true, "none"]);
  await guest.enter(printedCode);
  await vi.waitFor(() => expect(payment.activeOtherOptionTab).toBe("ap"));
  const none = { paymentFlagInfo: { mpayApplePay: false, mpayGooglePay: false } };
  await store.determinePaymentMethods(none);
  expect([payment.isApplePayEnabled, payment.activeOtherOptionTab]).toEqual([false, "none"]);
  payment.activeOtherOptionTab = "cc";
  await store.determinePaymentMethods(none);
  expect(payment.activeOtherOptionTab).toBe("cc");
});

it.each([
  ["", "646"],
  ["short-unknown", "645"],
])("an order token %j without a check shows an error", async (token, dialogueCode) => {
  const guest = await openMobilePay();
  await guest.store.loadCheckForShortToken(token);
  expect(guest.dialog()).toBe(`Something went wrong |  | ${dialogueCode}`);
  guest.answer();
  expect(guest.phone.openedRoutes).toMatchObject([{ path: "/home" }]);
});

it("if only members may pay, the entered check opens after they sign in", async () => {
  const guest = await openMobilePay();
  const { root, store } = guest;
  const { common, user } = root;
  const turnOn = (flag: "isWebMobilePayLoginEnforced" | "isMobilePayForVIPGuestsEnabled") =>
    runInAction(() => {
      common._appAttributes = { ...(common.appAttributes as AppAttributes), [flag]: true };
    });
  turnOn("isWebMobilePayLoginEnforced");
  await guest.enter(tableCode);
  expect(store.checkModel.errorMessage).toBe("Invalid Payment code.");
  store.checkModel.errorMessage = "";
  guest.mockSignIn("ana@example.com");
  await user.doLogin();
  await vi.waitFor(() => expect(guest.page()).toBe("CHECK"));
  const { emailId, isEmailVisible } = store.emailReceiptModel;
  expect([emailId, isEmailVisible]).toEqual(["ana@example.com", false]);

  await store.reset();
  turnOn("isMobilePayForVIPGuestsEnabled");
  const profile = { ...(user.userProfile as UserProfile), isMobilePayEnabled: false };
  runInAction(() => {
    user.userProfile = profile;
  });
  expect([guest.page(), store.checkModel.dialogueCode]).toEqual([
    "SITE_MOBILE_PAY_UNAVAIALABLE",
    "901",
  ]);
});
