import ApiServices from "vornix/api/api-services";
import { ERRORS } from "vornix/foundation/errors";
import { handle } from "vornix/foundation/handle";
import { ValidateTokenTransactionType } from "vornix/foundation/payment-tokens";
import type { CardPayment } from "../payloads/card-payments";
import type { Payment } from "../payment";
import { encryptAccount } from "./encrypt-account";
import type { PaymentPurpose } from "./purposes";
import { securityCodeRefusal } from "./refusals";
import { refuse, requestCardKey } from "./session-key";

/**
 * Checks a saved card's security code. The gateway exchanges the code for a nonce, which the
 * payment service then validates.
 */
export async function checkSecurityCode(
  store: Payment,
  paymentCorrelationId: string | undefined,
  purpose: PaymentPurpose,
  card: CardPayment,
  merchantId: string | undefined,
) {
  const { user } = store.rootStore;
  const key = await requestCardKey(store, paymentCorrelationId, purpose);
  const request = await nonceRequest(store, merchantId, card, key.publicKey);
  const [, nonce] = await handle(ApiServices.Payment.getPaymentNonceRSA(key, request));
  if (!nonce?.paymentNonce) {
    store.isCCPaymentDisabled = store.isOrderSessionRSARetryCountExhausted;
    throw ERRORS.CC_TOKENIZATION_TECHNICAL_FAILURE;
  }

  const validation = {
    nonce: nonce.paymentNonce,
    token: card.paymentCardToken,
    tokenId: key.tokenId,
    tokenProvider: nonce.provider,
    tokenType: "CLAIM_CHECK_NONCE",
    transactionType: ValidateTokenTransactionType[purpose],
    trackingId: store.trackingIdWRTFlow,
  };
  const accessToken = await user.getTokenSilentIfLoggedIn();
  const [failure] = await handle(ApiServices.Payment.validateToken(validation, accessToken));
  if (failure) {
    store.orderSessionRSARetryCount -= 1;
    const isExhausted = store.isOrderSessionRSARetryCountExhausted;
    refuse(store, securityCodeRefusal(failure), isExhausted);
  }
  store.isCCPaymentDisabled = false;
}

async function nonceRequest(
  store: Payment,
  merchantId: string | undefined,
  card: CardPayment,
  publicKey: string,
) {
  const { billingAddress: address } = card;
  const secrets = await encryptAccount(
    store.rootStore.platformUtil,
    {
      paymentCardToken: card.paymentCardToken ?? "",
      securityCode: card.paymentCVV ?? "",
      expirationMonth: String(card.expirationMonth).padStart(2, "0"),
      expirationYear: String(card.expirationYear),
    },
    publicKey,
  );
  return {
    merchantId,
    account: {
      type: "CREDIT",
      credit: {
        securityCode: secrets.securityCode,
        cardType: card.creditCardType,
        token: { tokenProvider: "TRANS_ARMOR", tokenId: secrets.paymentCardToken },
        expiryDate: { year: secrets.expirationYear, month: secrets.expirationMonth },
        billingAddress: {
          postalCode: String(address.postalCode ?? ""),
          locality: address.city,
          region: address.state,
          country: address.country,
          streetAddress: address.address1,
        },
      },
    },
    referenceToken: { tokenType: "CLAIM_CHECK_NONCE" },
  };
}
