import { expect, test } from "vitest";
import { CREDIT_CARD_FORM_FLOW } from "vornix/foundation/card-form";
import type { Payment } from "../payment";
import { card, openPayment } from "../testing/open-payment";

const enter = (payment: Payment, gcNumber: string, giftCardPin = "1234") =>
  Object.assign(payment.giftCardInfo, { gcNumber, giftCardPin, captchaToken: "human" });

test.each([
  ["6006491000000100", "1234", 100, ""],
  ["6006491000000000", "1234", null, "No available balance on the card"],
  ["6006491000000100", "12", null, "Please check the card's number and PIN."],
])(
  "the gift card %s with the PIN %s has the balance %s",
  async (number, pin, gcBalance, message) => {
    const { payment, sandbox } = await openPayment();
    const form = enter(payment, number, pin);
    await payment.getGiftCardBalance().catch(() => {});
    expect(form).toMatchObject({ gcBalance, giftCardNumberAndPinErrorMessage: message });
    expect(sandbox.calls.to("CHECK_GC_BALANCE")[0].body).toMatchObject({
      giftCardNumber: number,
      gRecaptchaResponse: "human",
      event: "ToGoGCBalance",
      giftCardPIN: pin.length === 4 ? pin : null,
    });
  },
);

test("a gift card saved during the checkout pays for the order, and one saved in the account doesn't", async () => {
  const { payment, sandbox } = await openPayment("leo@example.com");
  payment.orderPriceInfo = { rawSubTotal: 20 };
  enter(payment, "6006491000000100");
  await Promise.all([payment.saveGiftCardToProfile(true), payment.saveGiftCardToProfile(true)]);
  expect(sandbox.calls.to("SAVE_GIFT_CARD")).toHaveLength(1);
  expect(payment.giftCards).toMatchObject([{ isSavedCard: true, isSelected: true }]);
  expect(payment.toPay).toBe(0);

  enter(payment, "6006491000000025");
  await payment.saveGiftCardToProfile();
  expect(payment.giftCards.map(({ isSelected }) => isSelected)).toEqual([false, false]);
  expect(payment.giftCardInfo.gcNumber).toBe("");

  payment.savedGiftCardsLimit = 2;
  enter(payment, "6006491000000000");
  await payment.saveGiftCardToProfile();
  expect(payment.giftCards).toHaveLength(2);

  payment.giftCardInfo.giftCardToDelete = { id: payment.giftCards[0].card.giftCardInfoId };
  await payment.deleteGiftCard();
  expect(payment.giftCards).toHaveLength(1);
});

test("a double press saves a card only once", async () => {
  const { payment, sandbox } = await openPayment("leo@example.com");
  Object.assign(payment.creditCardInfo, card("5500000040001111"), { isDefault: true });
  await Promise.all([payment.saveCreditCardToProfile(), payment.saveCreditCardToProfile()]);
  expect(payment.creditCards).toMatchObject([
    { isDefault: true, card: { creditCardType: "MASTERCARD", nameOnCard: "Ann Lee" } },
  ]);
  expect(payment.creditCardInfo.isCreditCardFormDetailsEmpty).toBe(true);
  expect(sandbox.calls.to("ADD_CREDIT_CARD")[0].body).toMatchObject({
    creditCard: {
      expirationMonth: "12",
      expirationYear: "35",
      billingAddress: { city: "Orlando" },
    },
  });
});

test("a rejected card isn't saved, nor is a change with a wrong security code", async () => {
  const { payment, root, sandbox } = await openPayment("ana@example.com");
  const form = payment.creditCardInfo;
  form.creditCardFormFlow = CREDIT_CARD_FORM_FLOW.ADD;
  Object.assign(form, card("4000004000000400"));
  await payment.saveCreditCardToProfile();
  expect(root.appMessages).toMatchObject({
    title: "Unexpected Error",
    subTitles: ["Unable to add your card"],
  });
  expect(form).toMatchObject({ creditCardFormFlow: null, firstAndLastName: "Ann Lee" });

  const [saved] = payment.creditCards;
  const { paymentCardToken: savedCardPaymentToken, creditCardType: savedCardType } = saved.card;
  form.setIsEditingCreditCard();
  Object.assign(form, { savedCardPaymentToken, savedCardType, cvv: "000" });
  await payment.updateCreditCardAndSaveToUserProfile();
  expect(sandbox.calls.to("ADD_CREDIT_CARD")).toEqual([]);

  await payment.init();
  form.setIsEditingCreditCard();
  const changed = { ...card(""), city: "Tampa" };
  Object.assign(form, { savedCardPaymentToken, savedCardType, ...changed });
  await payment.updateCreditCardAndSaveToUserProfile();
  expect(payment.creditCards).toHaveLength(2);
  expect(payment.creditCards.map((entry) => entry.card.billingAddress?.city)).toContain("Tampa");
});

test.each([
  ["33607", true, "US", "Tampa"],
  ["33607", false, "US", ""],
  ["K1A 0B1", false, "CA", ""],
  ["336", true, "", ""],
])(
  "the zip code %s fills in country and city (whole address: %s)",
  async (zipCode, fullAVSEnabled, country, city) => {
    const { payment, sandbox } = await openPayment();
    Object.assign(payment.creditCardInfo, { zipCode, fullAVSEnabled });
    await payment.updateCityStateCountryFromZip();
    expect(payment.creditCardInfo).toMatchObject({ country, city });
    expect(sandbox.calls.to("GET_CITY_STATE_BY_ZIPCODE")).toHaveLength(city ? 1 : 0);
  },
);

test("a late response for a zip code keeps the city that the guest has typed", async () => {
  const { payment } = await openPayment();
  const form = Object.assign(payment.creditCardInfo, { zipCode: "33607", fullAVSEnabled: true });
  const answer = payment.updateCityStateCountryFromZip();
  form.city = "Westshore";
  await answer;
  expect(form).toMatchObject({ city: "Westshore", state: "FL" });
});
