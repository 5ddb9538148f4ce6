import type { PayPalAddress, PayPalApproval, Wallets } from "vornix/core/platform-util";
import { getEnvProps } from "vornix/foundation/environment";
import { Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import type { Device } from "../device/device";

type Fields = Record<string, unknown>;

const applePayNetworks = ["visa", "masterCard", "amex", "discover", "jcb"];

const copyOf = <T extends object>(request: T): T => JSON.parse(JSON.stringify(request));

/**
 * Opens the sheets of Apple Pay, Google Pay and PayPal. A cancelled sheet rejects with another
 * error than a failed one.
 */
export function wallets({ system, applePay, googlePay, payPal }: Device): Wallets {
  const isIos = system.os === "ios";

  return {
    canMakeApplePayPayment: async () => isIos && applePay.canMakePayments(applePayNetworks),
    async performApplePay(merchantId, request) {
      if (!isIos) return null;
      const copy = copyOf(request) as { supportedNetworks?: string[] };
      if (!(await applePay.canMakePayments(copy.supportedNetworks ?? []))) return null;
      const [, payment] = await handle(applePay.performApplePay(copy, merchantId));
      if (!payment) throw Errors.APPLE_PAY_ERRORED;
      if (payment.status === "cancelled") throw Errors.APPLE_PAY_CANCELLED;
      if (payment.token) cleanToken(payment.token as ApplePayToken);
      return payment;
    },
    async completeApplePay(succeeded) {
      if (isIos) await applePay.completeApplePay(succeeded);
    },

    async canMakeGooglePayPayment(request) {
      if (isIos) return false;
      const isTest = getEnvProps().APP_KV_SERVICES_ENV === "development";
      googlePay.setEnvironment(isTest ? "TEST" : "PRODUCTION");
      return googlePay.isReadyToPay(request);
    },
    async performGooglePay(request: { callbackIntents?: unknown }) {
      if (isIos) return null;
      // These callbacks only work on a web page.
      delete request.callbackIntents;
      const copy = copyOf(request) as { allowedPaymentMethods?: { parameters?: Fields }[] };
      for (const method of copy.allowedPaymentMethods ?? []) {
        method.parameters = { ...method.parameters, assuranceDetailsRequired: false };
      }
      const [failure, payment] = await handle(googlePay.requestPayment(copy));
      if (failure?.message?.includes("canceled")) throw Errors.GOOGLE_PAY_CANCELLED;
      if (!payment) throw Errors.GOOGLE_PAY_ERRORED;
      const { info } = (payment.paymentMethodData ?? {}) as { info?: Fields };
      delete info?.assuranceDetails;
      return payment;
    },

    async performPayPal(second, request) {
      const copy = { ...copyOf(request), flow: "vault" };
      const [failure, result] = await handle(payPal.startCheckout(copy, second));
      if (failure?.message?.includes("cancel")) throw Errors.PAYPAL_CANCELLED;
      if (!result) throw Errors.PAYPAL_ERRORED;
      if (result.status === "cancelled") throw Errors.PAYPAL_CANCELLED;
      return toApproval(result as unknown as PayPalResult);
    },
  };
}

interface ApplePayToken {
  paymentData?: unknown;
  paymentMethod?: Fields;
}

function cleanToken(token: ApplePayToken) {
  token.paymentData = parsed(token.paymentData);
  delete token.paymentMethod?.billingContact;
  delete token.paymentMethod?.paymentPass;
}

function parsed(text: unknown) {
  try {
    return JSON.parse(text as string);
  } catch {
    return text;
  }
}

/** Native modules may send null for a missing address. */
type GivenAddress = Record<string, string | undefined> | null;

interface PayPalResult {
  nonce: string;
  payerID?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  billingAddress?: GivenAddress;
  shippingAddress?: GivenAddress;
  deviceData?: string;
}

function toApproval(result: PayPalResult): PayPalApproval {
  const { nonce, payerID, email, firstName, lastName, phone, deviceData } = result;
  const toAddress = (address?: GivenAddress): PayPalAddress => ({
    recipientName: address?.recipientName,
    line1: address?.streetAddress,
    line2: address?.extendedAddress,
    city: address?.locality,
    countryCode: address?.countryCodeAlpha2,
    postalCode: address?.postalCode,
    state: address?.region,
    phone,
  });
  return {
    approval: {
      nonce,
      type: "PayPalAccount",
      details: {
        payerId: payerID,
        countryCode: result.billingAddress?.countryCodeAlpha2,
        email,
        firstName,
        lastName,
        phone,
        billingAddress: toAddress(result.billingAddress),
        shippingAddress: toAddress(result.shippingAddress),
      },
    },
    deviceData,
  };
}
