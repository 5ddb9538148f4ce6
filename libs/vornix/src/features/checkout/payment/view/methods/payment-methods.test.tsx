// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { soon } from "vornix/features/checkout/testing/checkout-guest";
import { PlatformType } from "vornix/foundation/platform-type";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import type { Payment } from "../../payment";
import { card, enterGiftCard } from "../../testing/open-payment";
import { press, renderPayment, type } from "../testing/render-payment";
import { PaymentMethods } from "./payment-methods";

const ana = "ana@example.com";
const order = (dollars: number) => (payment: Payment) => {
  payment.allowedPaymentMethods = "BOTH";
  payment.orderPriceInfo = { rawSubTotal: dollars };
  payment.gratuityModel.addGratuity = false;
};
const rows = () => screen.queryAllByRole("radio").map((row) => row.getAttribute("aria-label"));
const chosen = () => screen.queryByRole("radio", { checked: true })?.getAttribute("aria-label");

test.each([
  ["BOTH", ["Credit/Debit Card", "Paypal", "Apple Pay", "Google Pay", "Pay at Restaurant"]],
  ["PAY_ONLINE", ["Credit/Debit Card", "Paypal", "Apple Pay", "Google Pay"]],
  ["PAY_REST", ["Pay at Restaurant"]],
  ["NONE", []],
])("the setting %s offers its payment methods in the right order", async (allowed, expected) => {
  await renderPayment(<PaymentMethods />, {
    prepare(payment) {
      order(20)(payment);
      payment.allowedPaymentMethods = allowed;
      Object.assign(payment, { isPayPalEnabled: true, isApplePayEnabled: true });
      payment.isGooglePayEnabled = true;
    },
  });
  expect(rows()).toEqual(expected);
  expect(screen.queryByText("Pay with Gift Card") !== null).toBe(/BOTH|ONLINE/.test(allowed));
});

/** The whole text around a part of it. An amount inside has an element of its own. */
const sentence = (part: RegExp) => screen.getByText(part).parentElement?.textContent;

test("only one of saved card, new card and restaurant is selected at a time", async () => {
  const { payment } = await renderPayment(<PaymentMethods />, { login: ana, prepare: order(20) });
  press("1111");
  expect([payment.isSavedCreditCardSelected, payment.isValid]).toEqual([true, false]);
  type("CVV", "12a3");
  expect([payment.selectedCreditCard?.paymentCVV, payment.isValid]).toEqual(["123", true]);
  press("Credit/Debit Card");
  expect(screen.getByLabelText("Card Number*")).toBeTruthy();
  expect([payment.isSavedCreditCardSelected, chosen()]).toEqual([false, "Credit/Debit Card"]);
  press("Pay at Restaurant");
  expect([screen.queryByLabelText("Card Number*"), payment.isValid]).toEqual([null, true]);
});

test("the page shows what a gift card doesn't cover, and another gift card can be added", async () => {
  const { payment, sandbox } = await renderPayment(<PaymentMethods />, {
    login: ana,
    prepare: order(60),
  });
  press("0025");
  expect(sentence(/Please apply another payment method/)).toContain("$35.00");
  press("Pay at Restaurant");
  press("ADD NEW");
  const add = async (number: string) => {
    type("enter gift card number", number);
    type("Enter gift card pin", "1234");
    press("ADD CARD");
    fireEvent.click(await screen.findByText("I’m not a robot"));
  };
  press("ADD CARD");
  expect(screen.getByText("Gift card number length must be 16 digits")).toBeTruthy();
  await add("6006491000000000");
  expect(await screen.findByText("No available balance on the card")).toBeTruthy();
  await add("6006491000000100");
  await soon(() => expect(screen.queryByText("Add Gift Card")).toBeNull());
  expect(sandbox.calls.to("CHECK_GC_BALANCE")).toHaveLength(2);
  expect(payment.giftCards).toHaveLength(2);
});

test("the rest is charged from an entered card only once that card is chosen", async () => {
  await renderPayment(<PaymentMethods />, {
    prepare(payment) {
      order(60)(payment);
      Object.assign(payment.creditCardInfo, card("4000003000001111"));
      enterGiftCard(payment, "6006491000000025", 25);
    },
  });
  const note = () => sentence(/outstanding amount/);
  expect(note()).toMatch("Please apply another payment method");
  press("Credit/Debit Card");
  expect(note()).toMatch("will be charged from your Credit/Debit Card");
});

test("other payment methods still work while cards are disabled", async () => {
  await renderPayment(<PaymentMethods />, {
    prepare(payment) {
      order(20)(payment);
      payment.isCCPaymentDisabled = true;
    },
  });
  expect(screen.getByText(/unable to process Credit \/ Debit Card Payments/)).toBeTruthy();
  press("Credit/Debit Card");
  expect(chosen()).toBeUndefined();
  press("Pay at Restaurant");
  expect(chosen()).toBe("Pay at Restaurant");
});

test("typing another gift card number hides the previous card's balance", async () => {
  const { payment } = await renderPayment(<PaymentMethods />, { prepare: order(60) });
  press("Pay with Gift Card");
  type("enter gift card number", "6006491000000010");
  act(() => {
    payment.giftCardInfo.gcBalance = 10;
  });
  expect(sentence(/Available Balance/)).toContain("$10.00");
  type("enter gift card number", "6006491000000050");
  expect(screen.queryByText(/Available Balance/)).toBeNull();
});

function widen(width: number) {
  const size = { configurable: true, value: width };
  Object.defineProperty(document.documentElement, "clientWidth", size);
  fireEvent(window, new Event("resize"));
}

test("in wide windows of the site, the gift card form is part of the page, and resizing keeps its number", async () => {
  widen(1280);
  const page = (
    <ThemeProvider platform="web" theme={{ colors: {} }}>
      <PaymentMethods />
    </ThemeProvider>
  );
  await renderPayment(page, {
    prepare(payment) {
      order(20)(payment);
      payment.rootStore.platformUtil.PLATFORM_TYPE = PlatformType.WEB;
    },
  });
  press("Pay with Gift Card");
  type("enter gift card number", "6006491000000010");
  expect(screen.queryByRole("dialog")).toBeNull();
  // The window gets narrow, as when a device is rotated.
  widen(390);
  expect(screen.getByRole("dialog")).toBeTruthy();
  widen(1280);
  expect(screen.getByDisplayValue("6006-4910-0000-0010")).toBeTruthy();
  fireEvent.click(screen.getByLabelText("close"));
  expect(screen.queryByLabelText("enter gift card number")).toBeNull();
});
