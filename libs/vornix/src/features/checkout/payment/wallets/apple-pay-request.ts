import type { AppAttributes } from "vornix/api/types/app-attributes";
import { merchantName } from "./merchant-ids";
import { priceText, type SummaryLine } from "./summary-lines";

/** Determines which contact details the sheet asks for. */
interface WantedContact {
  phone: boolean;
  shipping: boolean;
  isApp: boolean;
}

export function applePayRequest(
  attributes: AppAttributes | null | undefined,
  { phone, shipping, isApp }: WantedContact,
  lines: SummaryLine[],
  toPay: number,
) {
  const config = attributes?.applePayConfig;
  const phoneField = phone ? ["phone"] : [];
  const shippingFields = [...(isApp ? ["email"] : ["email", "name"]), ...phoneField];
  return {
    countryCode: "US",
    currencyCode: "USD",
    merchantCapabilities: config?.allowedAuthMethods ?? ["supports3DS"],
    supportedNetworks: config?.allowedCardNetworks ?? [
      "visa",
      "masterCard",
      "amex",
      "discover",
      "jcb",
    ],
    requiredBillingContactFields: ["name", "postalAddress", ...phoneField],
    ...(shipping && { requiredShippingContactFields: shippingFields }),
    lineItems: lines.map(({ label, amount }) => ({ label, amount })),
    total: { label: merchantName(attributes), amount: priceText(toPay), type: "final" },
  };
}
