import { expect, it } from "vitest";
import { enterGiftCard } from "vornix/features/checkout/payment/testing/open-payment";
import { openMobilePay, printedCode } from "../testing/table-guest";

async function openCheck() {
  const guest = await openMobilePay();
  await guest.enter(printedCode);
  return guest;
}

const contact = { emailAddress: "apple@example.com", countryCode: "us", givenName: "Ana" };
const apple = { billingContact: contact, token: { transactionIdentifier: "a-1" } };
const google = { email: "google@example.com", paymentMethodData: { type: "CARD" } };
const address = { line1: "120 Lake Avenue", city: "Orlando" };
const approval = {
  nonce: "nonce-1",
  type: "PayPalAccount" as const,
  details: { payerId: "payer-1", firstName: "Ana", billingAddress: address, shippingAddress: {} },
};

it("each wallet pays the check, and the receipt goes to the typed address", async () => {
  const ways = [
    ["ap", "APP", (guest: Guest) => guest.store.onApplePayAuthorized({ payment: apple }), true],
    [
      "gp",
      "GP",
      (guest: Guest) => guest.store.onGooglePayAuthorized(google, false),
      { transactionState: "SUCCESS" },
    ],
    [
      "paypal",
      "PPP",
      (guest: Guest) => guest.store.payPalSubmitOrder(approval, '{"correlation_id":"c1"}'),
      undefined,
    ],
  ] as const;
  for (const [type, transType, approve, result] of ways) {
    const guest = await openCheck();
    guest.payment.activeOtherOptionTab = type;
    guest.store.emailReceiptModel.emailId = "typed@example.com";
    expect(await approve(guest)).toEqual(result);
    expect([type, guest.page()]).toEqual([type, "CONFIRMATION"]);
    expect(guest.payments()[0].body).toMatchObject({
      emailId: "typed@example.com",
      paymentCollection: [{ wallet: { transType, currencyCode: "USD" } }],
    });
  }
});
type Guest = Awaited<ReturnType<typeof openCheck>>;

it("a wallet's result is that of its own payment, even if a gift card is refused", async () => {
  const guest = await openCheck();
  const { payment, store, sandbox } = guest;
  enterGiftCard(payment, "6006491000000025", 25);
  payment.activeOtherOptionTab = "ap";
  store.emailReceiptModel.emailId = "ana@example.com";
  // The gift card has been spent elsewhere since its balance was looked up.
  sandbox.world.payments.giftCards.set("6006491000000025", { balance: 0, pin: "1234" });
  expect(await store.onApplePayAuthorized({ payment: apple })).toBe(true);
  expect([guest.page(), store.checkModel.giftCardPaymentErrors.length]).toEqual(["CHECK", 1]);

  sandbox.faults.add({
    effect: "refused",
    endpoint: "MOBILE_PAY_PAYMENT_API",
    status: 400,
    code: "bamsErrorResponse",
  });
  payment.activeOtherOptionTab = "ap";
  expect(await store.onApplePayAuthorized({ payment: apple })).toBe(false);
  expect(payment.applePayAuthorization).toBeNull();
});

it.each([
  ["423", /^Apple Pay \| Apple Pay authorization failed/, (s: Store) => s.onApplePayAuthorized({})],
  ["433", /^Google Pay \| Google Pay authorization/, (s: Store) => s.onGooglePayAuthorized(null)],
  ["413", /^PayPal Payment \| PayPal authorization/, (s: Store) => s.payPalSubmitOrder(approval)],
  ["424", /^Apple Pay \| Apple Pay cancelled/, (s: Store) => s.applePayCancel()],
  ["434", /^Google Pay \| Google Pay cancelled/, (s: Store) => s.googlePayCancel({})],
  ["414", /^PayPal \| PayPal payment cancelled/, (s: Store) => s.payPalCancel({})],
])("a sheet that closes without an approval shows the error code %s", async (code, words, end) => {
  const guest = await openCheck();
  await end(guest.store);
  expect(guest.dialog()).toMatch(words);
  expect([guest.dialog()?.slice(-3), guest.payments()]).toEqual([code, []]);
  expect(guest.store.receivedError).toBe(true);
});
type Store = Guest["store"];

it("a sheet that can't open is reported, but shows no dialog", async () => {
  const guest = await openCheck();
  guest.store.payPalErrored({ statusCode: "X", statusMessage: "no" });
  expect([guest.dialog(), guest.payment.payPalErrored]).toEqual([null, true]);
  expect(guest.events("mobilePayError")).toMatchObject([
    { errorCode: expect.stringMatching(/^PayPal_ERRORED: .*"X"/) },
  ]);
});
