import type { AppAttributes } from "vornix/api/types/app-attributes";
import { googlePayGatewayMerchantId, googlePayMerchantId, merchantName } from "./merchant-ids";
import { priceText, type SummaryLine } from "./summary-lines";

const trimmed = (entries: string[] | undefined) => entries?.map((entry) => entry.trim());

/** The cards that Google Pay may offer, and the gateway that processes them. */
export function googlePayMethods(
  attributes: AppAttributes | null | undefined,
  phoneNumberRequired: boolean,
) {
  const config = attributes?.googlePayConfig;
  return {
    apiVersion: 2,
    apiVersionMinor: 0,
    allowedPaymentMethods: [
      {
        type: "CARD",
        parameters: {
          allowedAuthMethods: trimmed(config?.allowedAuthMethods) ?? ["PAN_ONLY", "CRYPTOGRAM_3DS"],
          allowedCardNetworks: trimmed(config?.allowedCardNetworks) ?? [
            "AMEX",
            "DISCOVER",
            "JCB",
            "MASTERCARD",
            "VISA",
          ],
          billingAddressRequired: true,
          billingAddressParameters: { format: "FULL", phoneNumberRequired },
        },
        tokenizationSpecification: {
          type: "PAYMENT_GATEWAY",
          parameters: {
            gateway: config?.gateway || "firstdata",
            gatewayMerchantId: googlePayGatewayMerchantId(attributes),
          },
        },
      },
    ],
  };
}

export const googlePayRequest = (
  attributes: AppAttributes | null | undefined,
  phoneNumberRequired: boolean,
  lines: SummaryLine[],
  total: { toPay: number; isPartlyPaid: boolean },
) => ({
  ...googlePayMethods(attributes, phoneNumberRequired),
  emailRequired: true,
  transactionInfo: {
    currencyCode: "USD",
    countryCode: "US",
    totalPriceStatus: "FINAL",
    totalPrice: priceText(total.toPay),
    totalPriceLabel: total.isPartlyPaid ? "To Pay" : "Total",
    checkoutOption: "COMPLETE_IMMEDIATE_PURCHASE",
    displayItems: lines.map(({ label, kind, amount }) => ({
      label,
      type: kind,
      price: amount,
      status: "FINAL",
    })),
  },
  merchantInfo: {
    merchantId: googlePayMerchantId(attributes),
    merchantName: merchantName(attributes),
  },
  callbackIntents: ["PAYMENT_AUTHORIZATION"],
});
