import { servicesNow } from "vornix/foundation/services-clock";
import type { Config } from "../../config";
import type { GatewayResponse, OrderSession, RSATokenData } from "../../types/payment-types";

/* Headers for the payment gateway, and the parsing of its responses. */

export const gatewayHeaders = (key: RSATokenData, origin = "") => ({
  "Content-Type": "application/json",
  Authorization: `Bearer ${key.tokenId}`,
  "Api-Key": String(key.apiKey),
  Timestamp: String(servicesNow()),
  "Client-Request-Id": String(key.correlationId),
  Origin: origin,
});

export function sessionHeaders(session: OrderSession, config: Config) {
  const origin = config.getCommonProps()?.origin;
  return {
    "Content-Type": "application/json",
    "X-App-UserId": String(session.customerID),
    "X-Merchant-Id": config.getGiftCardType(),
    "X-Message-Sending-PartnerId": "KORVEL_MOBILE",
    "X-Request-ID": String(session.correlationID),
    "X-User-SessionToken": String(session.sessionToken),
    ...(origin ? { Origin: String(origin) } : {}),
  };
}

export const tokensOf = ({ credit, token }: GatewayResponse) => ({
  paymentToken: credit?.token?.tokenId,
  providerToken: credit?.token?.tokenProvider,
  cardType: credit?.cardType,
  paymentNonce: token?.tokenId,
  providerNonce: token?.tokenProvider,
});

export function payPalAccount({ type, paypal }: GatewayResponse) {
  const credit = paypal?.credit;
  return {
    type,
    alias: credit?.alias,
    cardType: credit?.cardType,
    expiryMonth: credit?.expiryDate?.month,
    expiryYear: credit?.expiryDate?.year,
    tokenProvider: credit?.token?.tokenProvider,
    tokenId: credit?.token?.tokenId,
  };
}

/** Whether a retry is pointless, because the card is rejected or the gateway has named no fault. */
export const isBusinessFault = (fault?: { message?: string } | null) =>
  !fault || ["CARD_VALIDATION_FAILED", "CARD_TYPE_NOT_SUPPORTED"].includes(fault.message ?? "");
