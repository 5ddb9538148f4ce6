import { expect, it } from "vitest";
import { createInstance } from "../../api-services";

const { Cart, Config } = createInstance();
Config.setConceptCode("PQ");

const address = { address1: "1 Main St", postalCode: "97301", firstName: "Ann" };
const detail = (card: object, fraud = {}) =>
  Cart.transformPaymentPayload({ amount: 50, creditCard: { alias: "4242", ...card } }, fraud);

it.each([
  [{}, { cardOnFile: false, makePayment: false, validateBillingAddress: false }],
  [
    { isVaulted: true, default: true },
    { cardOnFile: true, makePayment: true, default: true },
  ],
  [{ billingAddress: address }, { validateBillingAddress: false }],
  [{ billingAddress: { ...address, lastName: "Lee" } }, { validateBillingAddress: true }],
])("sets flags for card %j", (card, expected) => expect(detail(card)).toMatchObject(expected));

it("sends a card to save with the brand and the device's id, but without its security code", () => {
  const card = { saveCardToProfile: true, acceptClientType: "APP", paymentCVV: "123" };
  const payment = detail(card, { correlationId: "c1" });
  expect(payment).toMatchObject({
    amount: 50,
    transType: "TGC",
    cardOnFile: true,
    makePayment: false,
    creditCard: {
      alias: "4242",
      paymentCVVEnabled: true,
      correlationId: "c1",
      acceptClientType: "APP",
      acceptConceptCode: "PQ",
      saveCardToProfile: true,
    },
  });
  expect(payment?.creditCard).not.toHaveProperty("paymentCVV");
});

it("returns null for a payment without a card", () => {
  expect(Cart.transformPaymentPayload({ amount: 5 })).toBeNull();
});
