import type { Payment } from "../payment/payment";
import { pick } from "./pick";

/** Data from a wallet. Its fields depend on the wallet. */
type Fields = Record<string, unknown>;

const upperCased = (text: unknown) => (typeof text === "string" ? text.toUpperCase() : text);

/** PayPal's entry in an order's payments. */
export function payPalEntry({ payPalPaymentPayload, payPalData }: Payment) {
  const payment = payPalPaymentPayload.payPalPayment;
  const { tokenData, approvalData } = payPalData ?? {};
  return {
    wallet: {
      transType: "PPP",
      billingInfo: {
        ...pick(payment, ["firstName", "lastName", "email", "phone"]),
        ...pick(payment.billingAddress, ["line1", "city", "postalCode", "state", "countryCode"]),
      },
      transactionInfo: {
        cardAlias: tokenData?.alias,
        expirationMonth: tokenData?.expiryMonth,
        expirationYear: tokenData?.expiryYear,
        firstName: payment.firstName || " ",
        lastName: payment.lastName || " ",
        paymentCardToken: tokenData?.paypalToken,
        nonce: approvalData?.nonce,
        payerId: approvalData?.details.payerId,
      },
      ...pick(payment, ["amount", "tipAmount"]),
      currencyCode: "USD",
    },
  };
}

const contactFields = [
  "administrativeArea",
  "country",
  "familyName",
  "givenName",
  "locality",
  "phoneticFamilyName",
  "phoneticGivenName",
  "postalCode",
  "subAdministrativeArea",
  "subLocality",
];

export function applePayEntry({ applePayPaymentPayload, applePayAuthorization }: Payment) {
  const contact = (applePayAuthorization?.billingContact ?? {}) as Fields;
  const token = applePayAuthorization?.token as Fields | undefined;
  return {
    wallet: {
      transType: "APP",
      billingInfo: pick(contact, ["addressLines"]),
      ...pick(contact, contactFields),
      countryCode: upperCased(contact.countryCode),
      transactionInfo: pick(token, ["paymentData", "paymentMethod", "transactionIdentifier"]),
      ...pick(applePayPaymentPayload.applePayPayment, ["amount", "tipAmount", "currencyCode"]),
      sdkVersion: "EC_v1",
    },
  };
}

const addressFields = [
  "address3",
  "sortingCode",
  "address2",
  "address1",
  "postalCode",
  "name",
  "locality",
  "administrativeArea",
];

export function googlePayEntry({ googlePayPaymentPayload }: Payment) {
  const payment = googlePayPaymentPayload.googlePayPayment;
  const card = (payment.billingInfo ?? {}) as Fields;
  const address = (card.billingAddress ?? {}) as Fields;
  return {
    wallet: {
      transType: "GP",
      billingInfo: {
        ...pick(card, ["cardNetwork", "cardDetails"]),
        billingAddress: {
          ...pick(address, addressFields),
          countryCode: upperCased(address.countryCode),
        },
      },
      transactionInfo: pick(payment.transcationInfo, ["description", "tokenizationData", "type"]),
      ...pick(payment, ["amount", "tipAmount", "currencyCode"]),
      sdkVersion: "ECv1",
    },
  };
}
