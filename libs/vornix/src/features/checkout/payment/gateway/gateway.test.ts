import { expect, onTestFinished, test, vi } from "vitest";
import { ERRORS } from "vornix/foundation/errors";
import { Logger } from "vornix/foundation/logger";
import type { Payment } from "../payment";
import { card, openPayment } from "../testing/open-payment";

const tokenize = (payment: Payment) =>
  payment.tokenizeCreditCardPayment("merchant", "corr", "o1", "TOGO");

function checkSavedCard(payment: Payment, paymentCVV: string, paymentCardToken?: string) {
  const [saved] = payment.creditCards;
  payment.orderPriceInfo = { rawSubTotal: 20 };
  payment.selectCreditCard(saved);
  const selected = payment.savedCCPaymentPayload;
  if (!selected) throw new Error("No card is selected");
  const proof = { ...selected, paymentCVV, ...(paymentCardToken && { paymentCardToken }) };
  return payment.validateSecurityCode("corr", "o1", "TOGO", proof, "merchant");
}

test.each([
  ["4000003000001111", "VISA"],
  ["5500000040001111", "MASTERCARD"],
  ["340000060001111", "AMEX"],
  ["6011000040001111", "DISCOVER"],
])("the card %s gets a token that can pay", async (number, creditCardType) => {
  const { payment } = await openPayment();
  payment.orderPriceInfo = { rawSubTotal: 20 };
  Object.assign(payment.creditCardInfo, card(number));
  await tokenize(payment);
  const { paymentCardToken, ...entry } = payment.formCCPaymentPayload;
  expect(entry).toMatchObject({
    amount: 20,
    creditCardType,
    cardAlias: "1111",
    expirationYear: 35,
  });
  expect(paymentCardToken).toMatch(/^9+\d+1111$/);
});

test.each([
  ["rejects the card", "4000004000000400", ERRORS.CC_TOKENIZATION_BUSINESS_FAULT, false],
  ["fails", "4000008000000500", ERRORS.CC_TOKENIZATION_TECHNICAL_FAILURE, true],
])(
  "when the gateway %s, the failure is reported and the card gets no token",
  async (_, number, reason, isDisabled) => {
    const { payment, sandbox } = await openPayment();
    Object.assign(payment.creditCardInfo, card(number));
    await expect(tokenize(payment)).rejects.toBe(reason);
    expect(payment).toMatchObject({
      isCCPaymentDisabled: isDisabled,
      creditCardInfo: { paymentToken: null },
    });
    const [{ body }] = sandbox.calls.to("TOKENIZATION_FAILURE");
    expect(body).toMatchObject({ BIN: Number(number.slice(0, 6)), zipCode: 32801, orderId: "o1" });
  },
);

test("a card gets its token even if the phone's bot protection never responds", async () => {
  const getSensorData = () => new Promise<null>(() => {});
  const { payment } = await openPayment(undefined, { platform: { getSensorData } });
  Object.assign(payment.creditCardInfo, card("4000003000001111"));
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const token = tokenize(payment);
  await vi.advanceTimersByTimeAsync(6_000);
  await token;
  expect(payment.creditCardInfo.paymentToken).not.toBeNull();
});

test("a card that is changed during the request doesn't get the previous card's token", async () => {
  const { payment } = await openPayment();
  Object.assign(payment.creditCardInfo, card("4000003000001111"));
  const token = tokenize(payment);
  payment.creditCardInfo.cNumber = "5500000040001111";
  await expect(token).rejects.toBe(ERRORS.CC_TOKENIZATION_BUSINESS_FAULT);
  expect(payment.creditCardInfo.paymentToken).toBeNull();
});

test("after the allowed number of keys, no further key is requested", async () => {
  const { payment, sandbox } = await openPayment();
  Object.assign(payment.creditCardInfo, card("4000004000000400"));
  for (let tries = 0; tries < 3; tries += 1) await tokenize(payment).catch(() => {});
  await expect(tokenize(payment)).rejects.toBe(ERRORS.ERROR_MAX_ATTEMPTS_REACHED);
  expect(payment.isCCPaymentDisabled).toBe(true);
  expect(sandbox.calls.to("RSA_TOKEN")).toHaveLength(3);
});

test.each([
  ["no reason", [], ERRORS.ERROR_SESSION_TOKEN_FAILURE],
  ["both faults", ["TFAULT", "BFAULT"], ERRORS.ERROR_MAX_ATTEMPTS_REACHED],
  ["a technical fault", ["TFAULT"], ERRORS.ERROR_SESSION_TOKEN_FAILURE],
  ["another reason", ["X1"], ERRORS.ERROR_TOKEN_UNKNOWN_FAULT_CASE],
])("a key request that is rejected with %s disables card payment", async (_, codes, reason) => {
  const { payment, sandbox } = await openPayment();
  const body = { errors: codes.map((errorCode) => ({ errorCode })) };
  sandbox.faults.add({ effect: "refused", endpoint: "RSA_TOKEN", status: 400, body });
  await expect(tokenize(payment)).rejects.toBe(reason);
  expect(payment).toMatchObject({ isCCPaymentDisabled: true, orderSessionRSARetryCount: 0 });
});

test("a key that can't encrypt is rejected", async () => {
  const { payment, sandbox } = await openPayment();
  const body = { response: { status: "ACTIVE", tokenId: "k1" } };
  sandbox.faults.add({ effect: "refused", endpoint: "RSA_TOKEN", status: 200, body });
  await expect(tokenize(payment)).rejects.toBe(ERRORS.ERROR_SESSION_TOKEN_FAILURE);
  expect(sandbox.calls.to("CORS_URL_RSA")).toEqual([]);
});

test("a saved card needs its correct security code", async () => {
  const { payment, sandbox } = await openPayment("ana@example.com");
  await checkSavedCard(payment, "737");
  expect(payment.isCCPaymentDisabled).toBe(false);
  await expect(checkSavedCard(payment, "000")).rejects.toBe(ERRORS.CVV_VALIDATION_ERROR);
  expect(payment).toMatchObject({ orderSessionRSARetryCount: 0, isCCPaymentDisabled: true });

  await payment.init();
  sandbox.faults.add({ effect: "refused", endpoint: "CORS_URL_RSA", status: 500 });
  await expect(checkSavedCard(payment, "737")).rejects.toBe(
    ERRORS.CC_TOKENIZATION_TECHNICAL_FAILURE,
  );
  expect(payment.isCCPaymentDisabled).toBe(false);
});

test("a PayPal approval gets a token that can pay", async () => {
  const { payment } = await openPayment();
  payment.orderPriceInfo = { rawSubTotal: 20 };
  const details = {
    payerId: "p1",
    email: "ann@example.com",
    billingAddress: {},
    shippingAddress: {},
  };
  const approval = { nonce: "n1", type: "PayPalAccount" as const, details };
  await payment.tokenizePayPalRSA("corr", approval, '{"correlation_id":"c1"}', "merchant", "TOGO");
  const { payPalPayment } = payment.payPalPaymentPayload;
  expect(payPalPayment).toMatchObject({ amount: 20, cardAlias: "PP01", email: "ann@example.com" });
  expect(payment.payPalPaymentPayloadMP.transcationInfo).toEqual({
    nonce: "n1",
    type: "PayPalAccount",
    correlationId: "c1",
    payerId: "p1",
  });
});

test("card numbers and codes are sent only encrypted, and never logged or stored", async () => {
  const written: string[] = [];
  Logger.setWriter((entry) => written.push(String(entry)));
  for (const method of ["log", "info", "warn", "error", "debug"] as const) {
    vi.spyOn(console, method).mockImplementation((...parts) => void written.push(String(parts)));
  }
  const { payment, sandbox, phone } = await openPayment("ana@example.com");
  const [saved] = payment.creditCards;
  Object.assign(payment.creditCardInfo, card("4000003000001111"));
  await tokenize(payment);
  const token = payment.creditCardInfo.paymentToken?.paymentToken ?? "";
  await payment.saveCreditCardToProfile();
  await payment.init();
  Object.assign(payment.creditCardInfo, card("4000008000000500"));
  await tokenize(payment).catch(Logger.log);
  await checkSavedCard(payment, "737").catch(Logger.log);
  await payment.dispose();
  vi.restoreAllMocks();
  Logger.setWriter(() => {});

  const { local, session, secure } = phone.texts;
  const kept = [...local, ...session, ...secure].flat();
  const traces = [...written, ...kept, JSON.stringify(phone.events)].join("\n");
  const numbers = ["4000003000001111", "4000008000000500"];
  const grouped = numbers.map((number) => number.replace(/(.{4})(?=.)/g, "$1-"));
  const codes = [/"737"/, /\b737\b/];
  for (const secret of [...numbers, ...grouped, token, saved.card.paymentCardToken]) {
    expect(secret).not.toBe("");
    expect(traces).not.toContain(secret);
  }
  for (const code of codes) expect(traces).not.toMatch(code);

  const sent = sandbox.calls.all.map(({ path, body }) => path + JSON.stringify(body)).join("\n");
  for (const secret of [...numbers, ...grouped]) expect(sent).not.toContain(secret);
  for (const code of codes) expect(sent).not.toMatch(code);
});
