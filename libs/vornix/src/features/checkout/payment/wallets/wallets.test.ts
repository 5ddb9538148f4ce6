import { expect, test } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { enterGiftCard, openPayment } from "../testing/open-payment";

test("all wallets get the same price lines, and Apple Pay and Google Pay the remaining total", async () => {
  const { payment } = await openPayment();
  payment.orderPriceInfo = { rawSubTotal: 45, discountAmount: 5, tax: 2.8, shipping: 4.1 };
  payment.subTotalWithoutItemDiscount = 45;
  payment.couponModel.couponDiscount = 5;
  expect(payment.googlePayPaymentRequest.transactionInfo.totalPriceLabel).toBe("Total");
  enterGiftCard(payment, "6006491000000025", 25);
  payment.requestShippingFieldsFromAppleOrGooglePay = false;

  const { lineItems, total, ...applePay } = payment.applePayPaymentRequest;
  expect(lineItems.map(({ label, amount }) => `${label} ${amount}`)).toEqual([
    "Subtotal 45.00",
    "Coupon Discount 5.00",
    "Delivery 4.10",
    "Taxes 2.80",
    "Gratuity 0.00",
    "Gift Card Ending With 0025 -25.00",
  ]);
  expect(total.amount).toBe("21.90");
  expect(applePay).not.toHaveProperty("requiredShippingContactFields");
  expect(applePay.requiredBillingContactFields).toEqual(["name", "postalAddress", "phone"]);

  const { transactionInfo } = payment.googlePayPaymentRequest;
  expect(transactionInfo).toMatchObject({ totalPrice: "21.90", totalPriceLabel: "To Pay" });
  expect(transactionInfo.displayItems.map(({ price }) => price)).toEqual(
    lineItems.map(({ amount }) => amount),
  );
  expect(payment.payPalPaymentRequest.lineItems).toHaveLength(6);

  payment.applePayAuthorization = {
    token: { paymentData: "sealed" },
    shippingContact: { email: "ann@example.com", givenName: "A" },
    billingContact: { givenName: "Ann" },
  };
  expect(payment.applePayPaymentPayload.applePayPayment).toEqual({
    billingInfo: { email: "ann@example.com", givenName: "Ann" },
    transcationInfo: { paymentData: "sealed" },
    authAmount: 21.9,
    amount: 21.9,
    tipAmount: 0,
    currencyCode: "USD",
  });
});

test("development builds use the test merchant ids, and other builds prefer the services' ids", async () => {
  const { payment, root } = await openPayment();
  const ids = () => [
    payment.applePayPaymentMerchantId,
    payment.googlePayPaymentMerchantId,
    payment.googlePayGatewayMerchantId,
  ];
  const attributes = root.common._appAttributes;
  const ofServers = { paymentMerchantId: "own", gatewayMerchantId: "own" };
  const withoutIds = { applePayConfig: undefined, googlePayConfig: undefined };

  Object.assign(attributes ?? {}, { applePayConfig: ofServers, googlePayConfig: ofServers });
  replaceEnvProps({ NODE_ENV: "development", APP_KV_SERVICES_ENV: "production" });
  const test = ids();
  replaceEnvProps({ APP_KV_SERVICES_ENV: "development" });
  expect(ids()).toEqual(["own", "own", "own"]);
  Object.assign(attributes ?? {}, withoutIds);
  expect(ids()).toEqual(test);
  replaceEnvProps({ APP_KV_SERVICES_ENV: "production" });
  for (const [index, id] of ids().entries()) expect(id).not.toBe(test[index]);
  expect(payment.googlePayPaymentMerchantId).toBeUndefined();
  replaceEnvProps({});
});
