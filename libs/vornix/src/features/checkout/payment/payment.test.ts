import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import type { Payment } from "./payment";
import { card, enterGiftCard, openPayment } from "./testing/open-payment";

const digits = (payment: Payment) =>
  payment.appliedGiftCards.map((entry) => entry.card.giftCardNumber.slice(-2));

test("amounts depend on the prices, the tip and where the guest pays", async () => {
  const { payment } = await openPayment();
  payment.orderPriceInfo = { rawSubTotal: 40.1, discountAmount: 5, tax: 2.46, bagFee: 0.1 };
  payment.tippableAmount = 35.1;
  payment.gratuityModel.selectedTipPercentage = 15;
  expect(payment).toMatchObject({
    orderAmount: 35.1,
    orderTotal: 37.66,
    gratuity: 5.27,
    orderTotalIncludingGratuity: 42.93,
    toPay: 42.93,
  });

  payment.activePaymentTab = "payatrest";
  expect(payment.payAtRestaurantPayload).toEqual({
    inStorePayment: { amount: 37.66, tipAmount: 0 },
  });

  payment.activePaymentTab = "online";
  payment.gratuityModel.showCustomAmount = true;
  payment.gratuityModel.customAmount = "3.33";
  expect(payment.gratuity).toBe(3.33);
  payment.tippableAmount = 0;
  expect(payment.gratuity).toBe(0);
});

test("a payment with nothing to tip on doesn't change the next one's tip", async () => {
  const { payment } = await openPayment();
  const { gratuityModel } = payment;
  const payNext = () => {
    payment.tippableAmount = 0;
    expect(gratuityModel.addGratuity).toBe(false);
    payment.tippableAmount = 20;
  };
  gratuityModel.selectedTipPercentage = 15;
  payNext();
  expect(payment.gratuity).toBe(3);
  gratuityModel.addGratuity = false;
  payNext();
  expect(payment.gratuity).toBe(0);
});

test("gift cards pay in the order of their selection, and not while the guest pays at the restaurant", async () => {
  const { payment } = await openPayment();
  payment.orderPriceInfo = { rawSubTotal: 30 };
  enterGiftCard(payment, "6006491000000011", 10);
  enterGiftCard(payment, "6006491000000022", 10);
  enterGiftCard(payment, "6006491000000033", 5);
  payment.selectGiftCard(payment.giftCards[0], true);
  expect(digits(payment)).toEqual(["22", "33", "11"]);
  expect(payment.remainingAuthAndTipAmounts).toEqual({ authAmount: 5, tipAmount: 0 });

  payment.activePaymentTab = "payatrest";
  expect(payment.appliedGiftCards).toEqual([]);
  payment.activePaymentTab = "online";
  expect(digits(payment)).toEqual(["22", "33", "11"]);

  payment.removeGiftCard(payment.giftCards[1]);
  expect(payment.toPay).toBe(15);
  payment.deSelectGiftCards();
  expect(payment.isAnyGiftCardSelected).toBe(false);
});

test("entering a gift card switches to online payment, and selects the card up to the limit", async () => {
  const { payment, root } = await openPayment();
  Object.assign(root.common._appAttributes?.configs ?? {}, { maximumGCAllowedPerOrder: "1" });
  payment.orderPriceInfo = { rawSubTotal: 30 };
  for (const number of ["6006491000000011", "6006491000000022"]) {
    payment.activePaymentTab = "payatrest";
    enterGiftCard(payment, number, 10);
    expect([digits(payment), payment.toPay]).toEqual([["11"], 20]);
  }
});

test("a gift card that is entered again pays with its new balance", async () => {
  const { payment } = await openPayment();
  payment.orderPriceInfo = { rawSubTotal: 20 };
  enterGiftCard(payment, "6006491000000025", 25);
  expect(payment.isSelectedGiftCardsSufficient).toBe(true);
  enterGiftCard(payment, "6006491000000025", 5);
  expect(payment.giftCards).toHaveLength(1);
  expect(payment.toPay).toBe(15);
});

test("a gift card's number keeps all its digits", async () => {
  const { payment } = await openPayment();
  payment.orderPriceInfo = { rawSubTotal: 20 };
  enterGiftCard(payment, "6006491000000025", 5);
  enterGiftCard(payment, "9999999999999999", 5);
  const numbers = payment.gcPaymentPayload.giftCards.map((entry) => entry.giftCardNumber);
  expect(numbers).toEqual([6006491000000025, "9999999999999999"]);
});

test("a table's check accepts fewer gift cards than an order", async () => {
  const { payment, root } = await openPayment();
  runInAction(() => {
    const attributes = root.common._appAttributes;
    if (attributes) attributes.configs.maximumGCAllowedPerCheck = "1";
  });
  payment.orderPriceInfo = { rawSubTotal: 30 };
  payment.flow = "TLQ";
  enterGiftCard(payment, "6006491000000011", 10);
  enterGiftCard(payment, "6006491000000022", 10);
  expect(digits(payment)).toEqual(["11"]);
  payment.flow = "CHECKOUT";
  expect(payment.isMaxGCLimit).toBe(false);
});

test.each([
  [null, "o1", "ToGoGCBalance"],
  ["CHECKOUT", "o1", "ToGoGCBalance"],
  ["PROFILE", "u1", "ProfileGCBalance"],
  ["TLQ", "123_7", "MobilePayGCBalance"],
  ["OPCIO", "123_c7", "MobilePayGCBalance"],
] as const)(
  "in the flow %s, the tracking id is %s and the gift card event is %s",
  async (flow, id, event) => {
    const { payment, root } = await openPayment();
    const checkModel = { paymentCode: "123", voskCheckId: "c7", voskCheckNumber: 7 };
    root.user.sessionDetails = {
      orderContext: { orderId: "o1" },
    } as typeof root.user.sessionDetails;
    root.user.userProfile = { userId: "u1" } as typeof root.user.userProfile;
    Object.assign(root, { mobilePay: { checkModel, dispose() {} } });
    payment.flow = flow;
    expect(payment).toMatchObject({ trackingIdWRTFlow: id, gcEventWRTFlow: event });
  },
);

test("a payment method is deselected while another one covers the total, and returns afterwards", async () => {
  const { payment, root } = await openPayment("ana@example.com");
  payment.orderPriceInfo = { rawSubTotal: 20 };
  const [visa, expired] = payment.creditCards;
  expect([visa.hasExpired, expired.hasExpired]).toEqual([false, true]);
  expect(payment.isValid).toBe(false);

  payment.selectCreditCard(visa);
  expect(payment.isValid).toBe(false);
  payment.handleInvalidModel(root.appMessages);
  expect(root.appMessages.subTitles).toEqual(["Please enter all required fields."]);
  runInAction(() => {
    if (payment.selectedCreditCard) payment.selectedCreditCard.paymentCVV = "123";
  });
  expect(payment.isValid).toBe(true);

  payment.activeOtherOptionTab = "paypal";
  expect(payment.isSavedCreditCardSelected).toBe(false);
  expect(payment.isSmartPaySelected).toBe(true);
  expect(payment.isValid).toBe(true);

  payment.selectGiftCard(payment.giftCards[0], true);
  expect(payment.activeOtherOptionTab).toBe("none");
  expect(payment.isValid).toBe(true);
  payment.selectGiftCard(payment.giftCards[0], false);
  expect(payment.activeOtherOptionTab).toBe("paypal");

  payment.activeOtherOptionTab = "cc";
  expect(payment.isValid).toBe(false);
  Object.assign(payment.creditCardInfo, card("4000003000001111"));
  expect(payment.isValid).toBe(true);
});

test.each([
  ["none", "Please select a Payment method."],
  ["cc", "Please enter all required fields."],
] as const)(
  "the error names what is missing with the payment option %s",
  async (option, message) => {
    const { payment, root } = await openPayment();
    payment.orderPriceInfo = { rawSubTotal: 20 };
    payment.activeOtherOptionTab = option;
    payment.handleInvalidModel(root.appMessages);
    expect(root.appMessages.subTitles).toEqual([message]);
  },
);

test("init() clears the flow and the card form, and keeps the tip and the gift cards", async () => {
  replaceEnvProps({ APP_ORDER_SESSION_TOKEN_RETRY_COUNT: "5" });
  const { payment, phone } = await openPayment();
  enterGiftCard(payment, "6006491000000011", 10);
  Object.assign(payment.creditCardInfo, card("4000003000001111"));
  payment.allowedPaymentMethods = "PAY_REST";
  payment.flow = "CHECKOUT";
  payment.gratuityModel.selectedTipPercentage = 20;

  const started = payment.init();
  expect(payment).toMatchObject({ flow: null, activePaymentTab: "online" });
  payment.flow = "CLQ";
  await started;
  await payment.init();
  expect(payment.orderSessionRSARetryCount).toBe(5);
  expect(payment.creditCardInfo.isCreditCardFormDetailsEmpty).toBe(true);
  expect(payment.giftCards).toHaveLength(1);
  payment.gratuityModel.selectedTipPercentage = 25;
  await payment.dispose();
  expect(JSON.parse(phone.texts.session.get("GRATUITY_INFO") ?? "")).toMatchObject({
    _selectedTipPercentage: 25,
  });
  replaceEnvProps({});
});

test("a card list that was requested before a deletion doesn't bring the card back", async () => {
  const { payment, sandbox, root } = await openPayment("ana@example.com");
  sandbox.faults.add({ effect: "slow", endpoint: "PAYMENT_METHODS", delay: 50, times: 1 });
  const slow = payment.fetchAndUpdatePaymentMethods();
  await payment.deleteCreditCardFromUserProfile({ cardIndex: 0 });
  await slow;
  expect(payment.creditCards).toHaveLength(1);
  expect(payment.giftCards).toHaveLength(1);

  sandbox.faults.add({ effect: "refused", endpoint: "PAYMENT_METHODS", status: 500 });
  await payment.fetchAndUpdatePaymentMethods();
  expect(root.appMessages.title).toBe("Unexpected Error");
  expect(payment.creditCards).toHaveLength(1);
});

test("prices have the brand's format and keep the services' sign", async () => {
  const { payment } = await openPayment();
  const prices = [0, 4.5, "-$4.5", "", null, undefined];
  expect(prices.map((price) => payment.showFormattedPrice(price))).toEqual([
    payment.formatPrice(0),
    payment.formatPrice(4.5),
    `-${payment.formatPrice(4.5)}`,
    "",
    "",
    "",
  ]);
});

test("selected cards stay selected when the lists are reloaded, but not for the next payment", async () => {
  const { payment } = await openPayment("ana@example.com");
  const chosen = () => [
    digits(payment),
    payment._creditCards.map(({ isSelected, paymentCVV }) => [isSelected, paymentCVV]),
  ];
  payment.orderPriceInfo = { rawSubTotal: 30 };
  enterGiftCard(payment, "6006491000000011", 10);
  payment.selectCreditCard(payment.creditCards[0]);
  runInAction(() => {
    payment._creditCards[0].paymentCVV = "123";
  });
  await payment.fetchAndUpdatePaymentMethods();
  const rest = [false, null];
  expect(chosen()).toEqual([["11"], [[true, "123"], rest]]);
  await payment.init();
  await payment.fetchAndUpdatePaymentMethods();
  expect(chosen()).toEqual([[], [rest, rest]]);
});
