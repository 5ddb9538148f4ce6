import { readJson } from "vornix/foundation/guards/read-json";
import type { AuthAndTipAmounts } from "../payment-amounts";
import type { PayPalData, WalletResult } from "../wallets/wallet-results";
import { lastFour } from "./card-payments";

const sums = ({ authAmount, tipAmount }: AuthAndTipAmounts) => ({
  authAmount,
  amount: authAmount,
  tipAmount,
});

/** Keep the misspelt name `transcationInfo`: the group's own pages may use it. */
export const applePayPayment = (result: WalletResult | null, amounts: AuthAndTipAmounts) => ({
  applePayPayment: {
    billingInfo: {
      ...(result?.shippingContact as object | undefined),
      ...(result?.billingContact as object | undefined),
    },
    transcationInfo: result?.token,
    ...sums(amounts),
    currencyCode: "USD",
  },
});

export function googlePayPayment(result: WalletResult | null, amounts: AuthAndTipAmounts) {
  const paymentMethodData = result?.paymentMethodData as { info?: unknown } | undefined;
  return {
    googlePayPayment: {
      billingInfo: paymentMethodData?.info,
      transcationInfo: paymentMethodData,
      ...sums(amounts),
      currencyCode: "USD",
    },
  };
}

export function payPalPayment(data: PayPalData | null, amounts: AuthAndTipAmounts) {
  const { tokenData, approvalData } = data ?? {};
  const { firstName, lastName, email, billingAddress, phone } = approvalData?.details ?? {};
  return {
    payPalPayment: {
      ...sums(amounts),
      paymentCardToken: tokenData?.paypalToken,
      expirationMonth: tokenData?.expiryMonth,
      expirationYear: tokenData?.expiryYear,
      cardAlias: lastFour(tokenData?.paypalToken),
      authorizationId: tokenData?.fdAuthorizationId,
      firstName,
      lastName,
      email,
      billingAddress,
      phone,
    },
  };
}

/** The PayPal payment in Mobile Pay. */
export function payPalCheckPayment(data: PayPalData | null, amounts: AuthAndTipAmounts) {
  const { tokenData, approvalData, deviceData } = data ?? {};
  const { firstName, lastName, email, phone, payerId, billingAddress } =
    approvalData?.details ?? {};
  const { line1, line2, city, postalCode, state, countryCode } = billingAddress ?? {};
  return {
    billingInfo: {
      firstName,
      lastName,
      email,
      phone,
      line1,
      line2,
      city,
      postalCode,
      state,
      countryCode,
    },
    transcationInfo: {
      nonce: approvalData?.nonce,
      type: approvalData?.type,
      correlationId: readJson(deviceData, isDeviceData)?.correlation_id,
      payerId,
    },
    ...sums(amounts),
    currencyCode: "USD",
    ...(tokenData && { tokenData }),
  };
}

const isDeviceData = (value: unknown): value is { correlation_id?: string } =>
  typeof value === "object" && value !== null;
