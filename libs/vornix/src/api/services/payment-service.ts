import { ERRORS } from "vornix/foundation/errors";
import { handle } from "vornix/foundation/handle";
import { APIErrorResponse } from "../errors/error-responses";
import type {
  GatewayAnswer,
  OrderSession,
  RSATokenData,
  RSATokenRequest,
} from "../types/payment-types";
import {
  gatewayHeaders,
  isBusinessFault,
  payPalAccount,
  sessionHeaders,
  tokensOf,
} from "./payment/gateway";
import { creditCardAnswer, giftCardAnswer, paymentMethodsAnswer } from "./payment/saved-payments";
import {
  anyBody,
  bearer,
  content,
  type Envelope,
  Service,
  unchanged,
  wholeAnswer,
} from "./service";

type Token = string | null | undefined;

/** Who asks for a token; the bot manager judges by these. */
interface TokenOptions {
  jwtToken?: Token;
  sensorData?: string;
  userAgent?: string;
}

/** Paying, and the guest's saved means of payment. */
export class PaymentService extends Service {
  // The guest's saved means of payment.

  getPaymentMethods(token: Token) {
    return this.call("GET PAYMENT_METHODS", {
      headers: bearer(token),
      read: paymentMethodsAnswer,
    });
  }

  getCreditCards(token: Token) {
    return this.call("GET GET_CREDIT_CARDS", { headers: bearer(token), read: creditCardAnswer });
  }

  saveCreditCard(token: Token, card: object) {
    return this.call("POST ADD_CREDIT_CARD", {
      headers: bearer(token),
      body: card,
      read: creditCardAnswer,
    });
  }

  deleteCreditCard(token: Token, card: { paymentCardToken: string }) {
    return this.call("PUT DELETE_CREDIT_CARD", {
      headers: bearer(token),
      body: card,
      read: creditCardAnswer,
    });
  }

  getGiftCards(token: Token) {
    return this.call("GET GET_GIFT_CARDS", { headers: bearer(token), read: giftCardAnswer });
  }

  saveGiftCard(token: Token, card: object) {
    return this.call("POST SAVE_GIFT_CARD", {
      headers: bearer(token),
      body: card,
      read: giftCardAnswer,
    });
  }

  deleteGiftCard(token: Token, card: { giftCardInfoId: string }) {
    return this.call("PUT DELETE_GIFT_CARD", {
      locale: true,
      headers: bearer(token),
      body: card,
      read: giftCardAnswer,
    });
  }

  getGiftCardBalance(card: object, token?: Token) {
    return this.call("POST CHECK_GC_BALANCE", {
      token,
      body: card,
      read: (answer: Envelope<{ giftCardBalance?: number }>) => ({ data: answer.response }),
    });
  }

  // Keys and tokens of one payment.

  /** The key that encrypts a card. A key that isn't active is asked for again, while tries last. */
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
      read: (answer: Envelope<RSATokenData> | null) => {
        if (answer?.response?.responseCode === "rsaTokenLimitExceeded") {
          throw new Error("Status: 400");
        }
        return answer?.response;
      },
    });
    const retryRemaining = retryCount - 1;
    if (rsaData?.status !== "ACTIVE") {
      return this.getRSAToken({ ...request, retryCount: retryRemaining }, options);
    }
    const correlationId = rsaData.correlationId || request.paymentCorrelationId;
    return { rsaData: { ...rsaData, correlationId }, retryRemaining };
  }

  /** Has the security code of a saved card checked. */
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

  /** The merchant session that the wallet asks for. */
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

  // The payment gateway turns accounts into tokens. Its failures reach the caller as they come:
  // their status and code decide what the guest is told.

  corsRequest(rsaData: RSATokenData, request: object) {
    const { config } = this.client;
    return this.call("POST CORS_URL_RSA", {
      address: (path) => config.getPrefix().CORS_DOMAIN_RSA + path,
      query: { ...config.getCommonQueryParams(), noTag: true },
      headers: gatewayHeaders(rsaData, config.getDefaultAPIPrefix()),
      body: request,
      read: (body: GatewayAnswer, response) => {
        if (!body) throw new Error("Empty Error Response");
        return response;
      },
      failure: unchanged,
    });
  }

  async makeCORSRequest(rsaData: RSATokenData, request: object) {
    return tokensOf((await this.corsRequest(rsaData, request)).data);
  }

  async getPaymentTokenRSA(rsaData: RSATokenData, request: object) {
    const { paymentToken, providerToken, cardType } = await this.makeCORSRequest(rsaData, request);
    return { paymentToken, provider: providerToken, cardType };
  }

  async getPaymentNonceRSA(rsaData: RSATokenData, request: object) {
    const { paymentNonce, providerNonce } = await this.makeCORSRequest(rsaData, request);
    return { paymentNonce, provider: providerNonce };
  }

  async makePayPalCORSRequest(rsaData: RSATokenData, request: object) {
    return payPalAccount((await this.corsRequest(rsaData, request)).data);
  }

  async getPayPalTokenRSA(rsaData: RSATokenData, request: object) {
    const account = await this.makePayPalCORSRequest(rsaData, request);
    return {
      authStatus: "success",
      expiryMonth: account.expiryMonth,
      fdAuthorizationId: "",
      sHostExtraInfo: "",
      expiryYear: account.expiryYear,
      paypalToken: account.tokenId,
      alias: account.alias,
    };
  }

  // The gateway's older token service, which takes an order session instead of a key.

  async getOrdersSessionToken(
    agentID = "native",
    correlationID = "",
    retryCount = 0,
  ): Promise<OrderSession> {
    const [failure, answer] = await handle(
      this.call("POST SESSION_TOKEN", {
        body: { agentID, correlationID },
        read: wholeAnswer<SessionAnswer>,
        failure: unchanged,
      }),
    );
    if (answer?.data?.status === "SUCCESS") {
      const { correlationID, customerID, sessionToken } = answer.data;
      return { correlationID, customerID, sessionToken };
    }
    if (answer?.data?.responseCode === "sessionTokenLimitExceeded") {
      throw new APIErrorResponse({ ...answer, response: answer });
    }
    if (retryCount > 0) return this.getOrdersSessionToken(agentID, correlationID, retryCount - 1);
    throw failure ?? new APIErrorResponse({ ...answer, response: answer });
  }

  async getPaymentToken(
    session: OrderSession,
    request: object,
    retryCount = 0,
  ): Promise<GatewayFault> {
    const { config } = this.client;
    const [failure, body] = await handle(
      this.call("POST CORS_URL", {
        address: (path) => config.getPrefix().CORS_DOMAIN + path,
        query: { ...config.getCommonQueryParams(), noTag: true },
        headers: sessionHeaders(session, config),
        body: request,
        read: anyBody<GatewayFault>,
        failure: unchanged,
      }),
    );
    if (failure) {
      const fault = (failure as { response?: { data?: GatewayFault } }).response?.data;
      if (isBusinessFault(fault) || retryCount <= 0) throw failure;
    } else {
      if (!body?.code && !body?.message) return body;
      if (isBusinessFault(body)) throw body;
      if (retryCount <= 0) return body;
    }
    return this.getPaymentToken(session, request, retryCount - 1);
  }

  async tokenizeCreditCard(account: object, paymentTokenType = "LONGTERM", retryCount = 0) {
    const session = await this.getOrdersSessionToken("native", "", retryCount);
    return this.getPaymentToken(session, { account, paymentTokenType }, retryCount);
  }

  isBusinessFault = isBusinessFault;
}

interface SessionAnswer extends OrderSession {
  status?: string;
  responseCode?: string;
}

interface GatewayFault {
  code?: string;
  message?: string;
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
