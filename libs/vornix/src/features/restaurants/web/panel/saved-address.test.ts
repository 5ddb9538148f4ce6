import { expect, test } from "vitest";
import { savedAddress } from "./saved-address";

test("a saved restaurant's address leaves no gaps for missing parts", () => {
  const whole = { AddressOne: "1 Main St", AddressTwo: "Suite 2", city: "Orlando", state: "FL" };
  expect(savedAddress({ ...whole, zip: 328391234 })).toBe("1 Main St Suite 2 Orlando, FL 32839");
  expect(savedAddress({ ...whole, AddressTwo: undefined })).toBe("1 Main St Orlando, FL");
  expect(savedAddress({})).toBe("");
});
