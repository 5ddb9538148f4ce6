import { ERRORS } from "vornix/foundation/errors";
import type { RSATokenData, RSATokenRequest } from "../types/payment-types";
import { isBusinessFault } from "./payment/gateway";
import { GatewayService } from "./payment/gateway-service";
import { readCreditCards, readGiftCards, readSavedPayments } from "./payment/saved-payments";
import { anyBody, bearer, content, type Envelope, type Token, unchanged } from "./service";

interface TokenOptions {
  jwtToken?: Token;
  sensorData?: string;
  userAgent?: string;
}

/** Paying, and the guest's saved means of payment. */
export class PaymentService extends GatewayService {
  getPaymentMethods(token: Token) {
    return this.call("GET PAYMENT_METHODS", {
      headers: bearer(token),
      read: readSavedPayments,
    });
  }

  getCreditCards(token: Token) {
    return this.call("GET GET_CREDIT_CARDS", { headers: bearer(token), read: readCreditCards });
  }

  saveCreditCard(token: Token, card: object) {
    return this.call("POST ADD_CREDIT_CARD", {
      headers: bearer(token),
      body: card,
      read: readCreditCards,
    });
  }

  deleteCreditCard(token: Token, card: { paymentCardToken: string }) {
    return this.call("PUT DELETE_CREDIT_CARD", {
      headers: bearer(token),
      body: card,
      read: readCreditCards,
    });
  }

  getGiftCards(token: Token) {
    return this.call("GET GET_GIFT_CARDS", { headers: bearer(token), read: readGiftCards });
  }

  saveGiftCard(token: Token, card: object) {
    return this.call("POST SAVE_GIFT_CARD", {
      headers: bearer(token),
      body: card,
      read: readGiftCards,
    });
  }

  deleteGiftCard(token: Token, card: { giftCardInfoId: string }) {
    return this.call("PUT DELETE_GIFT_CARD", {
      locale: true,
      headers: bearer(token),
      body: card,
      read: readGiftCards,
    });
  }

  getGiftCardBalance(card: object, token?: Token) {
    return this.call("POST CHECK_GC_BALANCE", {
      token,
      body: card,
      read: (body: Envelope<{ giftCardBalance?: number }>) => ({ data: body.response }),
    });
  }

  /** Requests a key that encrypts a card, up to `retryCount` times, until it is active. */
  async getRSAToken(
    request: RSATokenRequest,
    options: TokenOptions = {},
  ): Promise<{ rsaData: RSATokenData; retryRemaining: number }> {
    const { retryCount, ...body } = request;
    if (retryCount <= 0) throw ERRORS.ERROR_SESSION_TOKEN_FAILURE;
    const { jwtToken, sensorData, userAgent } = options;
    const rsaData = await this.call("POST RSA_TOKEN", {
      token: jwtToken,
      headers: {
        ...(sensorData && { "X-acf-sensor-data": sensorData }),
        ...(userAgent && { "User-Agent": userAgent }),
      },
      body,
      read: (body: Envelope<RSATokenData> | null) => {
        if (body?.response?.responseCode === "rsaTokenLimitExceeded") {
          throw new Error("Status: 400");
        }
        return body?.response;
      },
    });
    const retryRemaining = retryCount - 1;
    if (rsaData?.status !== "ACTIVE") {
      return this.getRSAToken({ ...request, retryCount: retryRemaining }, options);
    }
    const correlationId = rsaData.correlationId || request.paymentCorrelationId;
    return { rsaData: { ...rsaData, correlationId }, retryRemaining };
  }

  /** Checks the security code of a saved card. */
  validateToken(request: object, token?: Token) {
    return this.call("POST VALIDATE_TOKEN", {
      locale: true,
      token,
      body: request,
      read: ({ response }: Envelope<TokenValidation>) => {
        const reason = refusalOf(response);
        if (reason) throw new Error(reason);
      },
    });
  }

  /** Creates the merchant session that Apple Pay needs. */
  getApplePaySessionToken(
    token: Token,
    trackingId: string,
    transactionType: string,
    initiativeContext: string,
  ) {
    return this.call("POST GET_APPLE_PAY_TOKEN", {
      token,
      body: { trackingId, transactionType, initiativeContext },
      read: content<unknown>,
      failure: unchanged,
    });
  }

  tokenizePayPal(payerId: string, payLoadNonce: string, deviceData: string, channel = "desktop") {
    return this.call<unknown>("POST TOKENIZE_PAYPAL", {
      body: { payerId, payLoadNonce, deviceData, transactionType: "PAYPAL_TOGO", channel },
      failure: unchanged,
    });
  }

  logCCTokenizationFailure(record: object, token?: Token) {
    return this.call("POST TOKENIZATION_FAILURE", { token, body: record, read: anyBody<unknown> });
  }
}

interface TokenValidation {
  transStatus?: string;
  responseCode?: string;
  statusMessage?: string;
}

function refusalOf({ transStatus, responseCode, statusMessage }: TokenValidation) {
  if (transStatus === "Success") return null;
  if (responseCode === "validateTokenLimitExceeded") return "Status: 400";
  if (transStatus !== "error") return "Status: 500";
  return isBusinessFault({ message: statusMessage })
    ? ERRORS.CVV_VALIDATION_ERROR.message
    : "Status: 400";
}
