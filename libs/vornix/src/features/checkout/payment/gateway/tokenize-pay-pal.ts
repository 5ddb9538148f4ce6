import ApiServices from "vornix/api/api-services";
import type { PayPalApproval } from "vornix/core/platform-util";
import type { Payment } from "../payment";
import type { PaymentPurpose } from "./purposes";
import { requestKey } from "./session-key";

/** Exchanges a PayPal approval for a gateway token. */
export async function tokenizePayPal(
  store: Payment,
  paymentCorrelationId: string | undefined,
  approvalData: PayPalApproval["approval"],
  deviceData: string | undefined,
  merchantId: string | undefined,
  purpose: PaymentPurpose,
) {
  const key = await requestKey(store, paymentCorrelationId, purpose);
  const { details, nonce } = approvalData;
  const tokenData = await ApiServices.Payment.getPayPalTokenRSA(key, {
    merchantId,
    account: { type: "PAYPAL", paypal: { payerId: details.payerId, nonce } },
    token: { tokenProvider: "TRANS_ARMOR", tokenType: "FORMAT_PRESERVING_MULTI_USE" },
  });
  store.payPalData = { tokenData, approvalData, deviceData };
}
