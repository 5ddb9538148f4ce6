import { expect, test, vi } from "vitest";
import { Errors } from "vornix/foundation/error-texts";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

const refuse = async () => "Cancel";

test("a cancelled sheet and a failed one reject with the shared errors", async () => {
  const iphone = createMemoryDevice();
  const android = createMemoryDevice({ os: "android" });
  const [ios, google] = [createAppUtil(iphone), createAppUtil(android)];
  iphone.guest.answer = android.guest.answer = refuse;
  await expect(ios.performApplePay("merchant", {})).rejects.toBe(Errors.APPLE_PAY_CANCELLED);
  await expect(google.performGooglePay({})).rejects.toBe(Errors.GOOGLE_PAY_CANCELLED);
  await expect(ios.performPayPal(null, {})).rejects.toBe(Errors.PAYPAL_CANCELLED);

  vi.spyOn(iphone.applePay, "performApplePay").mockRejectedValue(new Error("no card"));
  vi.spyOn(android.googlePay, "requestPayment").mockResolvedValue(null);
  vi.spyOn(iphone.payPal, "startCheckout").mockResolvedValue(undefined);
  await expect(ios.performApplePay("merchant", {})).rejects.toBe(Errors.APPLE_PAY_ERRORED);
  await expect(google.performGooglePay({})).rejects.toBe(Errors.GOOGLE_PAY_ERRORED);
  await expect(ios.performPayPal(null, {})).rejects.toBe(Errors.PAYPAL_ERRORED);
});

test("Apple Pay returns parsed payment data without the card's pass", async () => {
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  const token = (paymentData: string) => ({
    token: { paymentData, paymentMethod: { network: "Visa", paymentPass: {}, billingContact: {} } },
  });
  const sheet = vi.spyOn(device.applePay, "performApplePay");
  sheet.mockResolvedValueOnce(token('{"version":"EC_v1"}')).mockResolvedValueOnce(token("opaque"));
  expect(await bridge.performApplePay("merchant", {})).toEqual({
    token: { paymentData: { version: "EC_v1" }, paymentMethod: { network: "Visa" } },
  });
  expect(await bridge.performApplePay("merchant", {})).toMatchObject({
    token: { paymentData: "opaque" },
  });
  expect(await bridge.performGooglePay({})).toBeNull();
});

test("Google Pay works on a copy, but takes the callbacks out of the request itself", async () => {
  const device = createMemoryDevice({ os: "android" });
  const sheet = vi.spyOn(device.googlePay, "requestPayment");
  const request = {
    callbackIntents: ["OFFER"],
    allowedPaymentMethods: [{ parameters: { assuranceDetailsRequired: true } }],
  };
  const payment = await createAppUtil(device).performGooglePay(request);
  expect(payment).toMatchObject({ paymentMethodData: { info: { cardNetwork: "VISA" } } });
  expect(JSON.stringify(payment)).not.toContain("assuranceDetails");
  expect(sheet).toHaveBeenCalledWith({
    allowedPaymentMethods: [{ parameters: { assuranceDetailsRequired: false } }],
  });
  expect(request).toEqual({
    allowedPaymentMethods: [{ parameters: { assuranceDetailsRequired: true } }],
  });
});

test("a PayPal approval gives both addresses the payer's phone number", async () => {
  const { approval } = await createAppUtil(createMemoryDevice()).performPayPal(null, {});
  expect(approval).toMatchObject({
    type: "PayPalAccount",
    details: {
      countryCode: "US",
      billingAddress: { line1: "120 Lake Avenue", city: "Orlando", phone: "4075550142" },
      shippingAddress: { state: "FL", phone: "4075550142" },
    },
  });
});

test("a PayPal account without an address can pay", async () => {
  const device = createMemoryDevice();
  const account = { nonce: "n1", billingAddress: null, shippingAddress: null };
  vi.spyOn(device.payPal, "startCheckout").mockResolvedValue(account);
  const { approval } = await createAppUtil(device).performPayPal(null, {});
  expect(approval.nonce).toBe("n1");
});
