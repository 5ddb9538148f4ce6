import { expect, it } from "vitest";
import { codeInQR } from "./code-in-qr";

const site = "https://www.pennafor.example";
it.each([
  [`${site}/pay?paymentCode=100200300001`, "100200300001"],
  [`${site}/pay/?from=check&paymentCode=100200300001&utm=a/b#top`, "100200300001"],
  [`${site}/table-pay?t=table0014sandbox0001`, "table0014sandbox0001"],
  [`${site}/mobile-pay/check/100200300001`, "100200300001"],
  ["paymentCode=100200300001&x=1", "100200300001"],
  ["100200300001", "100200300001"],
  ["=100200300001", "=100200300001"],
  [`${site}/pay/`, null],
  [`${site}/pay?paymentCode=`, null],
  ["", null],
])("the QR code %j contains the pay code %j", (text, code) => {
  expect(codeInQR(text)).toBe(code);
});
