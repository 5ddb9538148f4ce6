import type { AppAttributes } from "vornix/api/types/app-attributes";
import { getEnvProps } from "vornix/foundation/environment";

/** The group's merchant ids at the wallets and the gateway. */
const merchantIds = {
  applePay: { test: "merchant.com.korvel.vornix.sandbox", live: "merchant.com.korvel.vornix" },
  /** The live id comes only from the services. */
  googlePay: { test: "12345678901234567890", live: undefined },
  googlePayGateway: { test: "korvel-sandbox", live: "korvel" },
};

/** Development builds always use the test ids, so that no real money is charged. */
function merchantId(ids: { test: string; live?: string }, ofServers: string | undefined) {
  const { NODE_ENV, APP_KV_SERVICES_ENV } = getEnvProps();
  if (NODE_ENV === "development") return ids.test;
  return ofServers || (APP_KV_SERVICES_ENV === "development" ? ids.test : ids.live);
}

type Attributes = AppAttributes | null | undefined;

export const applePayMerchantId = (attributes: Attributes) =>
  merchantId(merchantIds.applePay, attributes?.applePayConfig?.paymentMerchantId) ?? "";

export const googlePayMerchantId = (attributes: Attributes) =>
  merchantId(merchantIds.googlePay, attributes?.googlePayConfig?.paymentMerchantId);

export const googlePayGatewayMerchantId = (attributes: Attributes) =>
  merchantId(merchantIds.googlePayGateway, attributes?.googlePayConfig?.gatewayMerchantId);

/** The brand's name in the sheets of Apple Pay and Google Pay. */
export const merchantName = (attributes: Attributes) =>
  attributes?.concept?.conceptCodeDesc || attributes?.configs?.paypalDisplayName;
