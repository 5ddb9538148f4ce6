// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { press, renderPayment } from "vornix/features/checkout/payment/view/testing/render-payment";
import { PaymentOptions } from "./payment-options";

test("after a failed load, the account doesn't claim that there are no cards", async () => {
  const { payment, sandbox } = await renderPayment(<PaymentOptions />, {
    login: "ana@example.com",
    prepare(payment) {
      payment.setCreditCards([]);
      payment.setGiftCards([]);
    },
  });
  sandbox.faults.add({ effect: "refused", endpoint: "PAYMENT_METHODS", status: 500, times: 1 });
  await act(() => payment.fetchAndUpdatePaymentMethods());
  expect(screen.queryByText(/You have no saved/)).toBeNull();
  press("Try again");
  await screen.findByText("1111");
});

test("gift cards can be added only if accounts may save some", async () => {
  const { payment } = await renderPayment(<PaymentOptions />, { login: "ana@example.com" });
  const add = () => screen.queryByRole("button", { name: /^Add new gift card/i });
  for (const cards of [payment.giftCards.map(({ card }) => card), []]) {
    act(() => payment.setGiftCards(cards));
    for (const limit of [5, undefined]) {
      act(() => {
        payment.savedGiftCardsLimit = limit;
      });
      expect(Boolean(add()), `${cards.length} of ${limit}`).toBe(Boolean(limit));
    }
  }
});

test("cards can be changed again on the next visit after earlier changes have used up the keys", async () => {
  const { payment } = await renderPayment(<PaymentOptions />, {
    login: "ana@example.com",
    prepare(payment) {
      Object.assign(payment, { isCCPaymentDisabled: true, orderSessionRSARetryCount: 0 });
    },
  });
  expect(screen.queryByText(/unable to process/)).toBeNull();
  expect(payment.isOrderSessionRSARetryCountExhausted).toBe(false);
});
