// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, cleanup, render } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { card } from "vornix/features/checkout/payment/testing/open-payment";
import {
  fillCart,
  noonInOrlando,
  openCheckout,
  openShop,
  soon,
  storesWithoutMenu,
} from "vornix/features/checkout/testing/checkout-guest";
import { createScreen } from "vornix/widgets/testing/create-screen";
import { mobilePayStores, printedCode, tableGuest } from "../testing/table-guest";
import { openCheckOfVisit } from "../visit";
import { useVisit } from "./use-visit";

beforeEach(() => void vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const codes = JSON.stringify({ paymentCode: printedCode });
function Page() {
  useVisit(codes, () => {});
  return null;
}

async function openCheck() {
  const app = await openShop({ factories: { ...storesWithoutMenu, ...mobilePayStores } });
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
  return { app, root, show, table: tableGuest(app) };
}

test("a check keeps its typed card while an order's checkout covers it", async () => {
  const { app, root, show, table } = await openCheck();
  Object.assign(table.payment.creditCardInfo, card("4000003000001111"));

  show(false);
  const { payment } = await act(() => openCheckout(app, "pickup"));
  expect([payment.orderTotal, payment.creditCardInfo.cNumber]).toEqual([14.96, ""]);
  await payment.init();
  show(true);
  await soon(() => expect(root.payment).toBe(table.payment));
  const { flow, orderTotal, creditCardInfo } = table.payment;
  expect([flow, orderTotal, creditCardInfo.cNumber]).toEqual(["CLQ", 75.46, "4000-0030-0000-1111"]);
});

test("a late response or a sign-in doesn't put a covered check into the order's payment", async () => {
  const { app, root, show, table } = await openCheck();
  show(false);
  app.sandbox.faults.add({ effect: "slow", delay: 500, endpoint: "MOBILE_PAY_CHECK_API" });
  const late = table.store.loadCheck();
  const { payment } = await act(() => openCheckout(app, "pickup"));
  await late;
  app.mockSignIn("ana@example.com");
  await act(() => root.user.doLogin());
  expect([payment.flow, payment.orderTotal]).toEqual(["CHECKOUT", 14.96]);

  await payment.init();
  await table.store.loadCheck();
  expect(payment.flow).toBeNull();
});

test("a link with a malformed code closes the previous check", async () => {
  const { store, page } = (await openCheck()).table;
  await openCheckOfVisit(store, { paymentCode: "12" });
  const { errorMessage, order } = store.checkModel;
  expect([page(), errorMessage, order]).toEqual(["CODE", "Invalid Payment code.", null]);
});
