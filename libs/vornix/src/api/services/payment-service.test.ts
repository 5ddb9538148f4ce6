import { afterEach, describe, expect, it } from "vitest";
import { ERRORS } from "vornix/foundation/errors";
import { createSandbox } from "../../../../../sandbox/sandbox";
import { createInstance } from "../api-services";
import type { EndpointKey } from "../endpoints";
import { APIErrorResponse } from "../errors/error-responses";

const sandbox = createSandbox();
const api = createInstance();
sandbox.connect().attach(api);
const { Payment } = api;

afterEach(() => {
  sandbox.faults.clear();
  sandbox.calls.clear();
});

const respond = (endpoint: EndpointKey, body: unknown, status = 200, times?: number) =>
  sandbox.faults.add({ effect: "refused", endpoint, status, body, times });

describe("the key of a payment", () => {
  const request = { retryCount: 3, paymentCorrelationId: "c1" };

  it("is requested again until it is active", async () => {
    respond("RSA_TOKEN", { response: { status: "PENDING" } }, 200, 1);
    respond("RSA_TOKEN", { response: { status: "ACTIVE", tokenId: "k1" } });
    expect(await Payment.getRSAToken(request)).toEqual({
      rsaData: { status: "ACTIVE", tokenId: "k1", correlationId: "c1" },
      retryRemaining: 1,
    });
  });

  it("rejects after the last try", async () => {
    respond("RSA_TOKEN", {});
    await expect(Payment.getRSAToken(request)).rejects.toBe(ERRORS.ERROR_SESSION_TOKEN_FAILURE);
    expect(sandbox.calls.to("RSA_TOKEN")).toHaveLength(3);
  });

  it("is not requested again after a refusal", async () => {
    respond("RSA_TOKEN", { response: {} }, 200, 1);
    respond("RSA_TOKEN", { errors: [{ errorCode: "BFAULT" }] }, 400, 1);
    await expect(Payment.getRSAToken(request)).rejects.toMatchObject({
      errors: [{ code: "BFAULT" }],
    });
    respond("RSA_TOKEN", { response: { responseCode: "rsaTokenLimitExceeded" } });
    await expect(Payment.getRSAToken(request)).rejects.toMatchObject({
      errors: [{ message: "Status: 400" }],
    });
    expect(sandbox.calls.to("RSA_TOKEN")).toHaveLength(3);
  });
});

it.each([
  [{ transStatus: "error", statusMessage: "CARD_TYPE_NOT_SUPPORTED" }, "CVV_VALIDATION_ERROR"],
  [{ transStatus: "error", statusMessage: "Later" }, "Status: 400"],
  [{ transStatus: "error", responseCode: "validateTokenLimitExceeded" }, "Status: 400"],
  [{ transStatus: "Declined" }, "Status: 500"],
])("rejects with the reason if a security code is refused: %j", async (response, message) => {
  respond("VALIDATE_TOKEN", { response });
  await expect(Payment.validateToken({})).rejects.toMatchObject({ errors: [{ message }] });
});

it("accepts a security code", async () => {
  respond("VALIDATE_TOKEN", { response: { transStatus: "Success" } });
  await expect(Payment.validateToken({})).resolves.toBeUndefined();
});

describe("the gateway", () => {
  const key = { tokenId: "k1" };

  it("returns a card's token, or rejects with its own failure", async () => {
    const token = { tokenId: "t1", tokenProvider: "TRANSARMOR" };
    respond("CORS_URL_RSA", { credit: { cardType: "VISA", token } }, 200, 1);
    expect(await Payment.getPaymentTokenRSA(key, {})).toEqual({
      paymentToken: "t1",
      provider: "TRANSARMOR",
      cardType: "VISA",
    });
    respond("CORS_URL_RSA", { code: "268549" }, 400);
    await expect(Payment.getPaymentNonceRSA(key, {})).rejects.toMatchObject({
      response: { status: 400 },
    });
  });

  it("returns a PayPal account's token", async () => {
    const credit = { alias: "a1", expiryDate: { month: "12", year: "2039" } };
    respond("CORS_URL_RSA", { paypal: { credit: { ...credit, token: { tokenId: "t1" } } } });
    expect(await Payment.getPayPalTokenRSA(key, {})).toEqual({
      authStatus: "success",
      expiryMonth: "12",
      expiryYear: "2039",
      fdAuthorizationId: "",
      sHostExtraInfo: "",
      paypalToken: "t1",
      alias: "a1",
    });
  });

  it("requests to its older service are retried, except for an invalid card", async () => {
    const busy = { code: "BUSY" };
    respond("CORS_URL", busy, 200, 3);
    expect(await Payment.getPaymentToken({}, {}, 2)).toEqual(busy);
    expect(sandbox.calls.to("CORS_URL")).toHaveLength(3);
    const badCard = { code: "C1", message: "CARD_VALIDATION_FAILED" };
    respond("CORS_URL", badCard);
    expect(Payment.isBusinessFault(badCard)).toBe(true);
    respond("SESSION_TOKEN", { status: "SUCCESS", sessionToken: "s1" });
    await expect(Payment.tokenizeCreditCard({}, "LONGTERM", 2)).rejects.toEqual(badCard);
    expect(sandbox.calls.to("CORS_URL")).toHaveLength(4);
  });

  it("a request for an order session is retried, unless the limit is exceeded", async () => {
    respond("SESSION_TOKEN", { status: "BUSY" }, 200, 1);
    respond("SESSION_TOKEN", { status: "SUCCESS", sessionToken: "s1" }, 200, 1);
    expect(await Payment.getOrdersSessionToken("native", "", 1)).toMatchObject({
      sessionToken: "s1",
    });
    respond("SESSION_TOKEN", { responseCode: "sessionTokenLimitExceeded" });
    const refused = Payment.getOrdersSessionToken("native", "", 5);
    await expect(refused).rejects.toBeInstanceOf(APIErrorResponse);
    expect(sandbox.calls.to("SESSION_TOKEN")).toHaveLength(3);
  });
});

it("adds the holders' names to saved cards", async () => {
  const creditCards = [{ billingAddress: { firstName: "Ann", lastName: "Lee" } }, {}];
  respond("PAYMENT_METHODS", { response: { creditCards, giftCards: [] } });
  expect(await Payment.getPaymentMethods("t")).toMatchObject({
    creditCards: [{ nameOnCard: "Ann Lee" }, { nameOnCard: " " }],
    giftCards: [],
  });
});
