import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SummaryLine } from "./summary-lines";

export const payPalRequest = (
  attributes: AppAttributes | null | undefined,
  lines: SummaryLine[],
) => ({
  authorization: attributes?.configs?.paypalAuthorizationID,
  displayName: attributes?.configs?.paypalDisplayName,
  offerCredit: false,
  isShippingAddressRequired: false,
  isShippingAddressEditable: true,
  lineItems: lines.map(({ label, amount }) => ({
    name: label,
    unitAmount: amount,
    kind: "credit",
    quantity: "1",
  })),
  landingPageType: "default",
});
