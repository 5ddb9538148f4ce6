import ApiServices from "vornix/api/api-services";
import type { RSATokenData } from "vornix/api/types/payment-types";
import { ERRORS } from "vornix/foundation/errors";
import { handle } from "vornix/foundation/handle";
import { RSATokenTransactionType } from "vornix/foundation/payment-tokens";
import { withinTime } from "vornix/foundation/timing";
import type { Payment } from "../payment";
import type { PaymentPurpose } from "./purposes";
import { keyRefusal } from "./refusals";

type CardKey = RSATokenData & { publicKey: string };

export function refuse(store: Payment, reason: Error, isCCPaymentDisabled: boolean): never {
  store.isCCPaymentDisabled = isCCPaymentDisabled;
  store.creditCardInfo.setPaymentTokenToNull();
  throw reason;
}

/** Requests an encryption key from the payment service. */
export async function requestKey(
  store: Payment,
  paymentCorrelationId: string | undefined,
  purpose: PaymentPurpose,
): Promise<RSATokenData> {
  const { user, platformUtil } = store.rootStore;
  const request = {
    transactionType: RSATokenTransactionType[purpose],
    retryCount: store.orderSessionRSARetryCount,
    trackingId: store.trackingIdWRTFlow,
    paymentCorrelationId,
  };
  const [jwtToken, [, sensorData], userAgent] = await Promise.all([
    user.getTokenSilentIfLoggedIn(),
    handle(withinTime(platformUtil.getSensorData(), 5_000)),
    platformUtil.getUserAgent(),
  ]);
  const sender = { jwtToken, sensorData: sensorData ?? undefined, userAgent };
  const [failure, response] = await handle(ApiServices.Payment.getRSAToken(request, sender));
  store.orderSessionRSARetryCount = response?.retryRemaining ?? 0;
  if (failure) refuse(store, keyRefusal(failure), true);
  return response.rsaData;
}

/** Requests a key to encrypt a card's fields. Rejects if it gets none. */
export async function requestCardKey(
  store: Payment,
  paymentCorrelationId: string | undefined,
  purpose: PaymentPurpose,
): Promise<CardKey> {
  if (store.isOrderSessionRSARetryCountExhausted) {
    refuse(store, ERRORS.ERROR_MAX_ATTEMPTS_REACHED, true);
  }
  const key = await requestKey(store, paymentCorrelationId, purpose);
  const { publicKey, tokenId } = key;
  if (!publicKey || !tokenId) {
    const isExhausted = store.isOrderSessionRSARetryCountExhausted;
    refuse(store, ERRORS.ERROR_SESSION_TOKEN_FAILURE, isExhausted);
  }
  store.isCCPaymentDisabled = false;
  return { ...key, publicKey };
}
