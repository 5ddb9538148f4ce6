import { handle } from "vornix/foundation/handle";
import { APIErrorResponse } from "../../errors/error-responses";
import type { GatewayResponse, OrderSession, RSATokenData } from "../../types/payment-types";
import { anyBody, Service, unchanged, wholeResponse } from "../service";
import {
  gatewayHeaders,
  isBusinessFault,
  payPalAccount,
  sessionHeaders,
  tokensOf,
} from "./gateway";

/** Exchanges cards and accounts for tokens at the payment gateway. */
export abstract class GatewayService extends Service {
  corsRequest(rsaData: RSATokenData, request: object) {
    const { config } = this.client;
    return this.call("POST CORS_URL_RSA", {
      address: (path) => config.getPrefix().CORS_DOMAIN_RSA + path,
      query: { ...config.getCommonQueryParams(), noTag: true },
      headers: gatewayHeaders(rsaData, config.getDefaultAPIPrefix()),
      body: request,
      read: (body: GatewayResponse, response) => {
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
    const [failure, response] = await handle(
      this.call("POST SESSION_TOKEN", {
        body: { agentID, correlationID },
        read: wholeResponse<SessionResponse>,
        failure: unchanged,
      }),
    );
    if (response?.data?.status === "SUCCESS") {
      const { correlationID, customerID, sessionToken } = response.data;
      return { correlationID, customerID, sessionToken };
    }
    return this.handleOrderSessionTokenError(response, failure, retryCount, agentID, correlationID);
  }

  async handleOrderSessionTokenError(
    response: { data?: SessionResponse } | null | undefined,
    failure: unknown,
    retryCount: number,
    agentID?: string,
    correlationID?: string,
  ): Promise<OrderSession> {
    if (response?.data?.responseCode === "sessionTokenLimitExceeded") {
      throw new APIErrorResponse({ ...response, response });
    }
    if (retryCount > 0) return this.getOrdersSessionToken(agentID, correlationID, retryCount - 1);
    throw failure ?? new APIErrorResponse({ ...response, response });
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

interface SessionResponse extends OrderSession {
  status?: string;
  responseCode?: string;
}

interface GatewayFault {
  code?: string;
  message?: string;
}
