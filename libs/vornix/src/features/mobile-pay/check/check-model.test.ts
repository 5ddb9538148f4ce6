import { expect, test } from "vitest";
import type { CheckLine, CheckPayment, TableCheck } from "vornix/api/types/check-types";
import { CheckModel } from "./check-model";

const withCheck = (order: TableCheck["order"], check: TableCheck = {}) =>
  Object.assign(new CheckModel(), { order: { ...check, order } });

test("The pay code is grouped while it is typed, and can be deleted across a group", () => {
  const model = new CheckModel();
  const held = (typed: string) => {
    model.paymentCode = typed;
    return model.paymentCode;
  };
  expect(["1", "12", "123", "1234"].map(held)).toEqual(["1", "12", "123", "123-4"]);
  expect(["123-45", "123-456", "123-456-7"].map(held)).toEqual(["123-45", "123-456-", "123-456-7"]);
  expect(["123-456-", "123-456"].map(held)).toEqual(["123-456-", "123-456"]);
});

test.each([
  ["123456789", "123-456-789-", false],
  ["1234567890", "123-456-789-0", true],
  ["1234567890123", "123-456-789-0123", true],
  ["table0014sandbox0001", "table0014sandbox0001", true],
])("The code %s is formatted as %s", (code, held, isValid) => {
  const model = Object.assign(new CheckModel(), { paymentCode: code });
  expect(model).toMatchObject({ paymentCode: held, isValid });
  model.errorMessage = "Unknown code";
  expect(model.isValid).toBe(false);
});

test("Payments on the check are listed by type, and added up", () => {
  const value = (amount: number) => ({ value: amount });
  const creditCard = { cardName: "Visa", token: { value: "4444333322221111" } };
  const paymentItem: CheckPayment[] = [
    { paymentAccount: { creditCard }, amount: value(10.1), tipAmount: value(2) },
    { paymentAccount: { giftCard: { cardName: "Gift", cardNumber: "0025" } }, amount: value(5) },
    { paymentAccount: { creditCard }, paymentClassification: "GOOGLEPAY", amount: value(0.2) },
    { amount: value(1), tipAmount: value(0.1) },
  ];
  const model = withCheck({ paymentItems: { paymentItem } });
  const { payments, ...sums } = model.preAppliedPayments;
  expect(payments.map(({ type }) => type)).toEqual([
    "CREDIT_CARD",
    "GIFT_CARD",
    "GOOGLEPAY",
    "OTHER",
  ]);
  expect(sums).toEqual({ cumulativeAmount: 16.3, cumulativeTip: 2.1 });
  expect(model.preAppliedCreditCardPayments).toMatchObject([
    { cardName: "Visa", cardNumber: "1111" },
  ]);
});

test("The check shows its lines and their options, without voided and internal ones", () => {
  const line = (menuItemName: string, options: CheckLine[] = [], more: CheckLine = {}) => ({
    menuItemName,
    unitPrice: { value: 1 },
    quantity: 1,
    modifiers: { orderLineItem: options },
    ...more,
  });
  const orderLineItem = [
    line("Soup", [
      line("No"),
      line("Croutons", [line("Never shown")]),
      line("Bread + Oil + Salt", [line("Warm")]),
      line("Taken back", [], { voidItem: true }),
      line("Extra"),
    ]),
    line("VoZe See Server"),
    line("Taken back", [], { voidItem: true }),
  ];
  const createDate = new Date(2026, 4, 1, 9, 5);
  const model = withCheck({
    createDate,
    orderItems: { orderItem: [{ orderLineItems: { orderLineItem } }] },
  });
  const { checkItems, checkCreationDate, checkCreationTime } = model.checkDetails;
  expect([checkCreationDate, checkCreationTime]).toEqual(["05/01/2026", "9:05 AM"]);
  expect(checkItems?.map(({ itemName }) => itemName)).toEqual(["Soup"]);
  expect(checkItems?.[0].modifiers.map(({ itemName }) => itemName)).toEqual([
    "No Croutons",
    "Bread - Oil + Salt",
    "Warm",
    "Extra",
  ]);
  expect(new CheckModel().checkDetails).toEqual({});
});

test.each([
  ["partly paid", 10, { paymentItem: [{}] }, [true, false]],
  ["not paid at all", 10, undefined, [false, true]],
  ["paid", 0, { paymentItem: [{}] }, [false, false]],
])("The payment flags match a check that is %s", (_, balance, paymentItems, expected) => {
  const model = withCheck({ balance: { value: balance }, paymentItems }, { paymentErrors: [] });
  expect([model.containsPartialPayment, model.generalPaymentFailure]).toEqual(expected);
  model.clearPaymentErrors();
  expect([model.containsPartialPayment, model.generalPaymentFailure]).toEqual([false, false]);
});
