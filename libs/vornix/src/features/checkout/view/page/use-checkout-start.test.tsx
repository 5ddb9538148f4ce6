// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { observer } from "mobx-react-lite";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import {
  fillCart,
  openCheckout,
  openShop,
  shopOpens,
  soon,
  storesWithoutMenu,
} from "vornix/features/checkout/testing/checkout-guest";
import { createScreen } from "vornix/widgets/testing/create-screen";
import { enterGiftCard } from "../../payment/testing/open-payment";
import { useCheckoutStart } from "./use-checkout-start";

beforeEach(() => {
  vi.useFakeTimers({ now: shopOpens, toFake: ["Date"] });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const Page = observer(function Page() {
  const { state, start } = useCheckoutStart();
  return (
    <button onClick={() => void start()} type="button">
      {state}
    </button>
  );
});

async function openPage() {
  const app = await openShop({ factories: storesWithoutMenu });
  onTestFinished(() => app.root.clearAll());
  await fillCart(app, "pickup");
  const page = createScreen();
  const starts = () => app.sandbox.calls.to("CHECKOUT_INIT").length;
  const open = () =>
    render(
      <StoreProvider store={app.root}>
        <NavigationContext value={page.navigation}>
          <Page />
        </NavigationContext>
      </StoreProvider>,
    );
  return { ...app, ...page, open, starts };
}

test("whoever signs in checks out anew, and takes nothing along that was chosen before", async () => {
  const { root, open, sandbox, signInPageAnswers, starts } = await openPage();
  const page = open();
  await screen.findByText("ready");
  const { payment } = root;
  if (!payment) throw new Error("No payment store");
  enterGiftCard(payment, "6006491000000025", 25);
  payment.couponModel.couponCode = "SOUP5";
  signInPageAnswers("ana@example.com");
  await act(() => root.user.doLogin());
  await soon(() => expect(starts()).toBe(2));
  expect(screen.getByText("ready")).toBeTruthy();
  expect([payment.isAnyGiftCardSelected, payment.couponModel.couponCode]).toEqual([false, ""]);
  const loads = (["PROFILE", "PROFILE_FAVORITE_LOCATIONS", "PAYMENT_METHODS"] as const).map(
    (endpoint) => sandbox.calls.to(endpoint).length,
  );
  expect(loads).toEqual([1, 1, 1]);

  page.unmount();
  expect(payment.flow).toBeNull();
});

test("a page that was covered starts anew only after another payment", async () => {
  const { root, open, show, starts } = await openPage();
  open();
  await screen.findByText("ready");
  show(false);
  show(true);
  expect(starts()).toBe(1);
  show(false);
  if (root.payment) root.payment.flow = "PROFILE";
  expect(starts()).toBe(1);
  show(true);
  await soon(() => expect(root.payment?.flow).toBe("CHECKOUT"));
  expect(starts()).toBe(2);
});

test("who goes back from the confirmation comes home", async () => {
  const app = await openPage();
  const { open, show, starts, phone } = app;
  open();
  await screen.findByText("ready");
  const checkout = await openCheckout(app, "pickup");
  checkout.payment.activePaymentTab = "payatrest";
  await act(() => checkout.store.submitOrder());
  show(false);
  expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/order-confirmation");
  const before = starts();
  show(true);
  expect([phone.openedRoutes.at(-1)?.path, starts()]).toEqual(["/home", before]);
});

test("without an answer about the order, the guest may try again", async () => {
  const { open, sandbox } = await openPage();
  sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS", times: 1 });
  open();
  fireEvent.click(await screen.findByText("failed"));
  await screen.findByText("ready");
});
