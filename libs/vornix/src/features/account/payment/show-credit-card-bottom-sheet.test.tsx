// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import {
  press,
  renderPayment,
  type,
} from "vornix/features/checkout/payment/view/testing/render-payment";
import { ShowCreditCardBottomSheet } from "./show-credit-card-bottom-sheet";

test("the form keeps to its card, and to what is typed, when the cards load anew", async () => {
  const { payment, sandbox } = await renderPayment(<ShowCreditCardBottomSheet cardIndex={1} />, {
    login: "ana@example.com",
  });
  type("Name on Card*", "Ana M. Ortega");
  const [first, second] = payment.creditCards.map(({ card }) => card);
  act(() =>
    payment.setCreditCards([
      { ...second, isDefault: true },
      { ...first, isDefault: false },
    ]),
  );
  expect(screen.getByLabelText("Name on Card*")).toHaveProperty("value", "Ana M. Ortega");

  press("DELETE");
  press("Confirm");
  await vi.waitFor(() => expect(payment.creditCards).toHaveLength(1));
  expect(sandbox.calls.to("DELETE_CREDIT_CARD")[0].body).toEqual({
    paymentCardToken: second.paymentCardToken,
  });
});

test("a card that was deleted on another phone can't be saved again", async () => {
  const { payment } = await renderPayment(<ShowCreditCardBottomSheet cardIndex={0} />, {
    login: "ana@example.com",
  });
  act(() => payment.setCreditCards([]));
  expect(screen.queryByText("UPDATE")).toBeNull();
  screen.getByText("This card isn't saved in your account any more.");
});
