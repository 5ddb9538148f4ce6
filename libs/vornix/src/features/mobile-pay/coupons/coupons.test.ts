import { expect, it } from "vitest";
import { openMobilePay, printedCode } from "../testing/table-guest";

async function openCheck() {
  const guest = await openMobilePay();
  await guest.enter(printedCode);
  const { couponModel } = guest.payment;
  couponModel.couponCode = " save5 ";
  return { ...guest, couponModel };
}

it("applying a coupon lowers the total, and removing it restores the total", async () => {
  const { store, payment, couponModel, events } = await openCheck();
  const { orderTotal } = payment;
  await store.applyCoupon();
  expect(couponModel).toMatchObject({ appliedCouponCode: "SAVE5", couponDiscount: 5 });
  expect(payment.orderTotal).toBeLessThan(orderTotal);
  expect(events("applyCoupon")).toMatchObject([
    { success: true, couponCode: " save5 ", discount: 5 },
  ]);
  await store.removeCoupon();
  expect([couponModel.couponDiscount, payment.orderTotal]).toEqual([null, orderTotal]);
});

it("a coupon that covers the rest of the check opens the confirmation", async () => {
  const guest = await openMobilePay();
  await guest.enter("100200300002");
  guest.payment.couponModel.couponCode = "SAVE5";
  await guest.store.applyCoupon();
  expect([guest.page(), guest.store.checkModel.paymentCode]).toEqual(["CONFIRMATION", ""]);
});

const closed = /^Unexpected Error \| No luck\./;
it.each([
  ["paymentExceptions", "474", closed, "CHECK"],
  ["ERROR_COUPON_MANUAL_OVERRIDE", "340", closed, "CHECK"],
  ["checkNotFound", "011", closed, "CODE"],
  ["closedCheck", "111", closed, "CODE"],
  ["ERROR_CHECK_SATISFIED", "601", closed, "CODE"],
  ["ERROR_INVALID_COUPON", "342", /^Coupon \| The applied coupon has expired/, "CHECK"],
  ["CRT416", "342", closed, "CHECK"],
  ["lockOrderError", "001", null, "CHECK_UPDATED"],
  ["ERROR_CHECK_VERSION_MISMATCH", "013", null, "CHECK_UPDATED"],
  ["XX-1", "667", /^Coupon \| Unable to process request/, "CHECK"],
  ["", "340", /^Coupon \| The applied coupon has expired/, "CHECK"],
])("the refusal %j shows the error code %s", async (code, dialogueCode, words, page) => {
  const guest = await openCheck();
  guest.sandbox.faults.add({
    effect: "refused",
    endpoint: "MOBILE_PAY_APPLY_COUPON_API",
    status: 400,
    ...(code ? { code, message: "No luck." } : { body: {} }),
  });
  await guest.store.applyCoupon();
  expect(guest.store.checkModel.dialogueCode).toBe(dialogueCode);
  if (words) expect(guest.dialog()).toMatch(words);
  else expect(guest.dialog()).toBeNull();
  guest.answer();
  expect(guest.page()).toBe(page);
});
