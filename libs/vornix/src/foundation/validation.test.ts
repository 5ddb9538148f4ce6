import { describe, expect, it } from "vitest";
import { appendProtocolToLink, enforceHTTPS } from "./links";
import {
  isAddressValid,
  isCityValid,
  isEmailValid,
  isPhoneNumberValid,
  isValidHttpUrl,
  isZipValid,
} from "./validation";

describe("form fields", () => {
  it.each([
    [
      "e-mail",
      isEmailValid,
      ["a.b+c@d-e.co", "write to ada@example.com "],
      ["ada@example", "", null],
    ],
    ["phone", isPhoneNumberValid, ["(555)123-4567", "555-123-4567"], ["5551234567", undefined]],
    [
      "city",
      isCityValid,
      ["New York", "Coeur d'Alene", "Montréal", "St. Paul"],
      ["7 Oaks", "Rome!"],
    ],
    ["address", isAddressValid, ["12 Main St. #4"], ["12 <b>"]],
    [
      "web address",
      isValidHttpUrl,
      ["https://a.example.com:80/b?c=d#e", "10.0.0.1"],
      ["localhost"],
    ],
  ])("%s", (_, isValid, good, bad) => {
    expect(good.map(isValid)).not.toContain(false);
    expect(bad.map(isValid)).not.toContain(true);
  });

  it("accept the zip codes of their country", () => {
    expect(isZipValid("02134", "US")).toBe(true);
    expect(isZipValid("2134", "US")).toBe(false);
    expect(isZipValid("A1A 1A1", "CA")).toBe(true);
    expect(isZipValid("12345", "DE")).toBe(false);
  });

  it("are validated without delay for any input", () => {
    const start = performance.now();
    isCityValid(`a${" ".repeat(60)}!!`);
    isValidHttpUrl("a".repeat(60));
    expect(performance.now() - start).toBeLessThan(200);
  });
});

it("adds https:// to links without a scheme", () => {
  expect(appendProtocolToLink("example.com")).toBe("https://example.com");
  expect(appendProtocolToLink("http://example.com")).toBe("http://example.com");
  expect(appendProtocolToLink(null)).toBe("");
  expect(enforceHTTPS("HTTP://example.com")).toBe("https://example.com");
  expect(enforceHTTPS("example.com")).toBe("https://example.com");
});
