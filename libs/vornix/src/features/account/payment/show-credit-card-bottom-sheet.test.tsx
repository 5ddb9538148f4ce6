// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import {
  press,
  renderPayment,
  type,
} from "vornix/features/checkout/payment/view/testing/render-payment";
import { beginCheckout, noonInOrlando } from "vornix/features/checkout/testing/checkout-guest";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { createScreen } from "vornix/widgets/testing/create-screen";
import { ShowCreditCardBottomSheet } from "./show-credit-card-bottom-sheet";

beforeEach(() => void vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] }));
afterEach(() => void vi.useRealTimers());

test("a card's form keeps its card and the typed text when the cards load again", async () => {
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

test("a checkout over a card's form has its own form, and the first one returns unchanged", async () => {
  const { root, payment, mockSignIn } = await beginCheckout();
  mockSignIn("ana@example.com");
  await root.user.doLogin();
  await payment.init();
  await payment.fetchAndUpdatePaymentMethods();
  const { navigation, show } = createScreen();
  render(
    <StoreProvider store={root}>
      <NavigationContext value={navigation}>
        <OverlayHost>
          <ShowCreditCardBottomSheet cardIndex={0} />
        </OverlayHost>
      </NavigationContext>
    </StoreProvider>,
  );
  type("Name on Card*", "Ana M. Ortega");
  show(false);
  await act(() => root.initComponent("Checkout", true));
  expect(payment.creditCardInfo).toMatchObject({
    isEditingCreditCard: false,
    firstAndLastName: "",
  });

  // The checkout ends only after its closing animation.
  show(true);
  await act(() => payment.init());
  expect(screen.getByLabelText("Name on Card*")).toHaveProperty("value", "Ana M. Ortega");
  expect([payment.flow, payment.creditCardInfo.isEditingCreditCard]).toEqual(["PROFILE", true]);
});
