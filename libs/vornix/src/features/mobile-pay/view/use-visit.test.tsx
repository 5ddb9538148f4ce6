// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, cleanup, render } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { createScreen } from "vornix/widgets/testing/create-screen";
import { card } from "../../checkout/payment/testing/open-payment";
import {
  fillCart,
  openCheckout,
  openShop,
  shopOpens,
  soon,
  storesWithoutMenu,
} from "../../checkout/testing/checkout-guest";
import { printedCode, storesOfTable } from "../testing/table-guest";
import { useVisit } from "./use-visit";

beforeEach(() => void vi.useFakeTimers({ now: shopOpens, toFake: ["Date"] }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const codes = JSON.stringify({ paymentCode: printedCode });
function Page() {
  useVisit(codes, () => {});
  return null;
}

test("an order above the check has a payment of its own, and the check begins anew after it", async () => {
  const app = await openShop({ factories: { ...storesWithoutMenu, ...storesOfTable } });
  const { root } = app;
  await fillCart(app, "pickup");
  const { navigation, show } = createScreen();
  render(
    <StoreProvider store={root}>
      <NavigationContext value={navigation}>
        <Page />
      </NavigationContext>
    </StoreProvider>,
  );
  await soon(() => expect(root.payment?.orderTotal).toBe(75.46));
  Object.assign(root.payment?.creditCardInfo ?? {}, card("4000003000001111"));

  show(false);
  const { payment } = await act(() => openCheckout(app, "pickup"));
  expect([payment.orderTotal, payment.creditCardInfo.cNumber]).toEqual([14.96, ""]);
  await payment.init();
  show(true);
  await soon(() => expect([payment.flow, payment.orderTotal]).toEqual(["CLQ", 75.46]));
});
