/*
 * Exercises the card form through its setters and reads back formatted values, errors and gateway
 * data. Most tests start from `entered`, a valid card with some values replaced, so that a
 * reported error comes from the replaced value. The clock is fixed because expiry checks compare
 * with the current time. The age confirmation is tested here too, on its own model.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AgeConfirmModel } from "./age-confirm-model";
import { CreditCardModel } from "./credit-card-model";

beforeEach(() => {
  // Months count from zero, so this is noon on 31 July 2027, the last day on which a card of 07/27
  // is valid; 06/27 has already expired.
  vi.useFakeTimers({ now: new Date(2027, 6, 31, 12) });
});
afterEach(() => {
  vi.useRealTimers();
});

/** Returns a form with a valid card, changed by `values`. */
function entered(values: Partial<CreditCardModel> = {}) {
  const visa = { cNumber: "4111111111111111", expiry: "0727", cvv: "123", zipCode: "32801" };
  // `Object.assign` runs the setters, so "0727" is stored as "07/27". `values` comes last in order
  // to override the defaults.
  return Object.assign(new CreditCardModel(), { firstAndLastName: "Ann Lee", ...visa, ...values });
}

test.each([
  ["4111111111111111", "visa", "4111-1111-1111-1111", 3],
  ["2223003122003222", "mastercard", "2223-0031-2200-3222", 3],
  ["378282246310005", "american-express", "3782-822463-10005", 4],
  ["6011111111111117", "discover", "6011-1111-1111-1117", 3],
  ["3530111333300000", "jcb", "3530-1113-3330-0000", 3],
  ["30569309025904", "diners-club", "3056-930902-5904", 3],
])("The number %s is recognised as %s", (typed, type, shown, codeLength) => {
  const card = new CreditCardModel();
  // Every digit is appended to text that already has hyphens: "4111" and "1" become "4111-1",
  // which the next step extends.
  for (const digit of typed) card.cNumber += digit;
  // A full number is exactly as long as `maxLength`, for example 16 digits and 3 hyphens for Visa.
  expect(card).toMatchObject({ cNumber: shown, cardType: type, maxLength: shown.length });
  expect(card.isCardNumberValid).toBe(true);
  expect(card.card.cardNumber).toBe(typed);
  expect(card.cardCVVLength).toBe(codeLength);
});

// The number ending in 2 has a Luhn sum of 31 instead of 30. The one of nines sums to 140, which
// passes, so it is the unknown type that rejects it. The Canadian code passes because any listed
// country will do without a country field; with the full address on, the empty country makes even
// 32801 invalid.
test.each<[string, Partial<CreditCardModel>, string[]]>([
  ["a complete card", {}, []],
  ["a Canadian card", { zipCode: "K1A 0B1" }, []],
  ["a mistyped number", { cNumber: "4111111111111112" }, ["cardNumber"]],
  ["a number of no known kind", { cNumber: "9999999999999995" }, ["cardNumber"]],
  ["a card of last month", { expiry: "06/27" }, ["expiry"]],
  ["a month that doesn't exist", { expiry: "13/30" }, ["expiry"]],
  ["a short code", { cvv: "12" }, ["cvv"]],
  [
    "no name and no zip code",
    { firstAndLastName: " ", zipCode: "" },
    ["firstAndLastName", "zipCode"],
  ],
  [
    "a missing address where it is asked for",
    { fullAVSEnabled: true },
    ["zipCode", "addressLineOne", "city", "state", "country"],
  ],
])("The form checks %s", (_name, values, fields) => {
  const card = entered(values);
  // Compares the order as well, which follows the messages in `cardErrors`.
  expect(Object.keys(card.errors)).toEqual(fields);
  expect(card.isValid).toBe(fields.length === 0);
});

test.each([
  ["122", "12/2"],
  ["1229", "12/29"],
  ["08/2029", "08/29"],
  ["8/29", "08/29"],
])("The expiry %s is formatted as %s", (typed, shown) => {
  // Three digits without a slash are an expiry still being typed: "122" is split after the month,
  // and its year stays incomplete.
  expect(entered({ expiry: typed }).expiry).toBe(shown);
});

test("A saved card needs no number, and its billing address is sent", () => {
  const card = new CreditCardModel();
  card.fullAVSEnabled = true;
  // From here on the empty number is no error, and the card type comes from `savedCardType`.
  card.setIsEditingCreditCard();
  card.firstAndLastName = "Ann Lee";
  card.expiry = "12/29";
  card.savedCardType = "AMEX";
  card.billingAddress = {
    address1: "1 Quay",
    city: "Orlando",
    state: "FL",
    country: "US",
    postalCode: "32801",
  };
  // The saved type asks for four digits; three would leave a `cvv` error.
  card.cvv = "1234";
  expect(card.errors).toEqual({});
  // The street, city, state and country are sent because the full address is on; otherwise the
  // gateway gets just the postal code.
  expect(card.cardAccountRSA.credit.billingAddress).toEqual({
    streetAddress: "1 Quay",
    locality: "Orlando",
    region: "FL",
    country: "US",
    postalCode: "32801",
  });

  card.resetCreditCardModel();
  expect(card.isCreditCardFormDetailsEmpty).toBe(true);
  expect(card.isEditingCreditCard).toBe(false);
  expect(card.fullAVSEnabled).toBe(true);
});

test("A changed card number drops the payment token", () => {
  const card = entered();
  // Must follow `entered`, whose assignments to the number, expiry and code each clear the token.
  card.paymentToken = { paymentToken: "t1", cardType: "VISA" };
  expect(card.isCCError).toBe(false);
  card.cNumber = "5555555555554444";
  expect(card.isCCError).toBe(true);
});

test("The name on the card is reported as first and last name", () => {
  const onNameChange = vi.fn();
  const card = entered();
  card.registerOnCCNameChangeHandler(onNameChange);
  card.onUpdateCCName();
  // Changing the name reports nothing by itself, hence two calls in total. A single word counts as
  // the first name and leaves the last name empty.
  card.firstAndLastName = "Ann";
  card.onUpdateCCName();
  expect(onNameChange.mock.calls).toEqual([
    ["Ann", "Lee"],
    ["Ann", ""],
  ]);
});

test("Each order with alcohol needs a new age confirmation", () => {
  const age = new AgeConfirmModel();
  expect(age.isValid).toBe(true);
  age.isOrderContainAlcoholItem = true;
  expect(age.isValid).toBe(false);
  age.isAgeConfirmed = true;
  expect(age.isValid).toBe(true);
  // An order without alcohol withdraws the confirmation, so it can't carry over to a later order
  // with alcohol.
  age.isOrderContainAlcoholItem = false;
  expect(age.isAgeConfirmed).toBe(false);
});
