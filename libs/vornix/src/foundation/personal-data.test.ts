/*
 * Checks the helpers that format, split, mask or generate a guest's personal data. Most are pure
 * functions from text to text, so tables of inputs and expected outputs cover them. The phone
 * field and the gift card number also depend on what the guest did before, which their rows pass
 * as a previous value or an action.
 */
import { describe, expect, it } from "vitest";
import { getCardTypeInfo } from "./card-types";
import { InputAction } from "./input-action";
import { insertDelimiters } from "./insert-delimiters";
import { getMaskedDOB, getMaskedEmail, getMaskedMobileNumber } from "./masking";
import { extractFromFullName, removeSpecialCharactersFormName } from "./names";
import { formatPhoneNumber, normalizePhoneNumber } from "./phone";
import { randomPaswwordGenerator } from "./random-text";

describe("phone numbers", () => {
  it.each([
    ["+1 (555) 123-4567", "(555) 123-4567"],
    ["5551234", "(555) 123-4"],
    ["5551", "(555) 1"],
    ["555", "(555)"],
    ["12", "12"],
    ["none", ""],
    [4075550142, "(407) 555-0142"],
    [null, null],
  ])("shows %s", (phone, shown) => {
    expect(formatPhoneNumber(phone)).toBe(shown);
  });

  // Each row gives the typed text, the field's previous value and the expected value. Text that
  // isn't longer than before may be a deletion and then stays as typed, so that formatting doesn't
  // undo it. Bare digits equal to the first nine of a full number restore the previous value.
  // Among numbers of more than ten digits, a recognised country code keeps the last ten, and
  // otherwise the first ten stay.
  it.each([
    ["typing", "5551", "555", "(555) 1"],
    ["typing the seventh digit", "(555) 1234", "(555) 123", "(555) 123-4"],
    ["typing more than ten digits", "(555) 123-45678", "(555) 123-4567", "(555) 123-4567"],
    ["pasting with a country code", "15551234567", "", "(555) 123-4567"],
    [
      "pasting with a country code, without a previous value",
      "15551234567",
      undefined,
      "(155) 512-3456",
    ],
    ["deleting", "(555) 123-456", "(555) 123-4567", "(555) 123-456"],
    [
      "replacing the text by its first nine digits",
      "555123456",
      "(555) 123-4567",
      "(555) 123-4567",
    ],
    ["deleting a digit of three", "55", "555", "55"],
    ["pasting a bare number over another", "4075550142", "(555) 123-4567", "(407) 555-0142"],
    ["pasting a number with dots over another", "407.555.0142", "(555) 123-4567", "(407) 555-0142"],
    ["pasting a number over itself", "+1 (407) 555-0142", "(407) 555-0142", "(407) 555-0142"],
    ["emptying", "", "(555)", ""],
  ])("formats the field while %s", (_, typed, previous, kept) => {
    expect(normalizePhoneNumber(typed, previous)).toBe(kept);
  });
});

// A hyphen follows a full group at once when adding, but not when deleting, or the guest could
// never remove it. Hyphens already typed don't count towards the positions.
it.each([
  ["1234", InputAction.ADD, "1234-"],
  ["1234", InputAction.DELETE, "1234"],
  ["1234-56789", InputAction.ADD, "1234-5678-9"],
  ["", InputAction.ADD, ""],
])("puts hyphens into the gift card number %s", (typed, action, result) => {
  expect(insertDelimiters(typed, [4, 8, 12], "-", action)).toBe(result);
});

describe("names", () => {
  // "Jr." is taken off before the comma is judged, so nothing remains behind it and the name isn't
  // read as last name first. "McCoy" keeps its inner capital because the whole text has mixed
  // case.
  it.each([
    ["Ada", { first: "Ada", last: " " }],
    ["Ada King Lovelace", { first: "Ada", middle: "King", last: "Lovelace" }],
    ["LOVELACE, ADA", { first: "Ada", last: "Lovelace" }],
    ["mary-jane o'neil", { first: "Mary-Jane", last: "O'Neil" }],
    [
      'Dr. James "Jim" McCoy, Jr.',
      { title: "Dr.", first: "James", last: "McCoy", nick: "Jim", suffix: "Jr." },
    ],
    ["  ", { first: "", last: " " }],
  ])("splits %s", (fullName, parts) => {
    expect(extractFromFullName(fullName)).toEqual(parts);
  });

  it("lose their special characters", () => {
    expect(removeSpecialCharactersFormName(`J%&@#$^*+=/\\|{}[]()'";:<>?. O-N`)).toBe("J. O-N");
  });
});

it("masks personal data except for a few characters", () => {
  expect(getMaskedEmail("john@example.com")).toBe("j***n@example.com");
  // With `true`, the number of asterisks follows the hidden letters: six for "jonathan". Without
  // it, "john" gets three for two letters.
  expect(getMaskedEmail("jonathan@example.com", true)).toBe("j******n@example.com");
  expect(getMaskedEmail("jo@example.com", true)).toBe("jo@example.com");
  expect(getMaskedEmail("")).toBeNull();
  expect(getMaskedMobileNumber("(555) 123-4567")).toBe("(***) ***-4567");
  expect(getMaskedMobileNumber("123", 0)).toBe("***");
  expect(getMaskedDOB("5/31/1990")).toBe("*/**/1990");
});

it("returns the name and length of a card's security code", () => {
  expect(getCardTypeInfo("AMEX")?.code.size).toBe(4);
  expect(getCardTypeInfo("Visa")?.code).toEqual({ name: "CVV", size: 3 });
  expect([getCardTypeInfo(""), getCardTypeInfo("house card")]).toEqual([null, null]);
});

it("generates passwords with letters, a symbol and digits", () => {
  // A repeated password would make the set smaller than 20.
  const passwords = Array.from({ length: 20 }, randomPaswwordGenerator);
  expect(new Set(passwords).size).toBe(20);
  for (const password of passwords) {
    expect(password).toMatch(/^[A-Z][a-z]{6}[!@#$%^&*]\d{3}$/);
  }
});
