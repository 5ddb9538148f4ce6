// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { observer } from "mobx-react-lite";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import {
  chargedFor,
  fillCart,
  noonInOrlando,
  openCheckout,
  openShop,
  soon,
  storesWithoutMenu,
  type WayToOrder,
  waysToPay,
} from "vornix/features/checkout/testing/checkout-guest";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { putTogether } from "vornix/features/ordering/testing/open-menu-list";
import { pageStores } from "vornix/features/page-stores";
import { createScreen } from "vornix/widgets/testing/create-screen";
import { enterGiftCard } from "../../payment/testing/open-payment";
import { useCheckoutStart } from "./use-checkout-start";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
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

async function openPage(factories = storesWithoutMenu, way: WayToOrder = "pickup") {
  const app = await openShop({ factories });
  onTestFinished(() => app.root.clearAll());
  await fillCart(app, way);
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

test("signing in restarts the checkout, and clears the chosen gift card and the typed coupon", async () => {
  const { root, open, sandbox, mockSignIn, starts } = await openPage();
  const page = open();
  await screen.findByText("ready");
  const { payment } = root;
  if (!payment) throw new Error("No payment store");
  enterGiftCard(payment, "6006491000000025", 25);
  payment.couponModel.couponCode = "SOUP5";
  mockSignIn("ana@example.com");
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

test("a covered page restarts the checkout only if its payment store was used", async () => {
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

/** Opens a checkout with complete forms, then covers it, as a link to the menu does. */
async function coverCheckout(way?: WayToOrder) {
  const app = await openPage(pageStores, way);
  const menu = app.root.menuList as MenuList;
  await soon(() => expect([menu.restaurantNumber, menu.loading.menuList]).toEqual(["1001", false]));
  await menu.onLocationTimeConfirm();
  app.open();
  await screen.findByText("ready");
  const checkout = await act(() => openCheckout(app, "pickup"));
  waysToPay["gift card and new card"].choose(checkout as never);
  app.show(false);
  return { ...app, ...checkout, menu, route: () => app.phone.openedRoutes.at(-1)?.path };
}

test("a dish that is added on a screen above the checkout is paid, too", async () => {
  const app = await coverCheckout();
  const { menu, payment, store, root, sandbox } = app;
  Object.assign(payment.gratuityModel, { addGratuity: true, selectedTipPercentage: 0 });
  await putTogether(menu, "minestrone", "cup");
  await act(() => menu.addToCart());
  await soon(() => expect(menu.cartModel.noOfCartItems).toBe(3));
  const checks = sandbox.calls.to("INITIATE_CHECKOUT").length;
  app.show(true);
  expect(root.refreshInProgress).toBe(true);
  await soon(() => expect(root.refreshInProgress).toBe(false));
  expect(sandbox.calls.to("INITIATE_CHECKOUT")).toHaveLength(checks + 1);
  expect(payment.isAnyGiftCardSelected).toBe(true);
  await store.newestTimes;
  const orderId = store.cartOrder?.orderId;
  expect(await act(() => store.submitOrder())).toEqual({ status: "SUCCESS" });
  expect(chargedFor(app, orderId)).toBe(2057);
});

test.each([
  ["has moved to another restaurant", (menu: MenuList) => menu.selectRestaurant("1003")],
  ["is being moved", async (menu: MenuList) => void menu.selectRestaurant("1003")],
  ["was emptied", (menu: MenuList) => menu.clearCart()],
])("the cart opens if the order %s on a screen above the checkout", async (_, change) => {
  const { menu, show, route } = await coverCheckout();
  await change(menu);
  expect(route()).not.toBe("/Cart");
  show(true);
  expect(route()).toBe("/Cart");
});

test("the cart opens if a delivery's suite has changed on a screen above the checkout", async () => {
  const { show, route, root, sandbox } = await coverCheckout("to-go delivery");
  show(true);
  show(false);
  expect(route()).not.toBe("/Cart");
  const { delivery } = sandbox.world.orders.get(root.common.orderID ?? "") ?? {};
  Object.assign(delivery ?? {}, { address2: "Suite 9" });
  await root.user.refreshSessionDetails();
  show(true);
  expect(route()).toBe("/Cart");
});

test("the checkout stays open if the cart changes while it starts for another address", async () => {
  const { open, show, phone, menu, root, sandbox } = await coverCheckout("to-go delivery");
  cleanup();
  show(true);
  const { delivery } = sandbox.world.orders.get(root.common.orderID ?? "") ?? {};
  Object.assign(delivery ?? {}, { address2: "Suite 9" });
  sandbox.faults.add({ effect: "slow", endpoint: "CHECKOUT_INIT", delay: 1000 });
  await putTogether(menu, "minestrone", "cup");
  open();
  await soon(() => expect(root.initInProgress).toBe(true));
  await menu.addToCart();
  await screen.findByText("ready");
  expect(phone.openedRoutes.map(({ path }) => path)).not.toContain("/Cart");
});

test("an order that has moved to another restaurant isn't sent", async () => {
  const { menu, store, sandbox, root } = await coverCheckout();
  await menu.selectRestaurant("1003");
  await soon(() => expect(store.timeModel.isValid).toBe(true));
  expect(await store.submitOrder()).toMatchObject({ faultCode: "ORDER_MOVED" });
  expect([root.appMessages.title, sandbox.calls.to("SUBMIT_ORDER")]).toEqual([
    "Order Not Sent",
    [],
  ]);
});

test.each([
  ["the home screen", false, "/home"],
  ["the table's check that is open beneath the order", true, "/MobilePay"],
])("going back from the confirmation opens %s", async (_, hasCheck, path) => {
  const app = await openPage({ ...storesWithoutMenu, mobilePay: pageStores.mobilePay });
  const { open, show, starts, phone, root } = app;
  if (hasCheck) await root.initComponent("MobilePay", true);
  Object.assign(root.mobilePay ?? {}, { isCovered: true });
  open();
  await screen.findByText("ready");
  const checkout = await openCheckout(app, "pickup");
  checkout.payment.activePaymentTab = "payatrest";
  await act(() => checkout.store.submitOrder());
  show(false);
  expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/order-confirmation");
  const before = starts();
  show(true);
  expect([phone.openedRoutes.at(-1)?.path, starts()]).toEqual([path, before]);
});

test("after a failed request, the checkout can be started again", async () => {
  const { open, sandbox } = await openPage();
  sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS", times: 1 });
  open();
  fireEvent.click(await screen.findByText("failed"));
  await screen.findByText("ready");
});
