// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { PlatformType } from "vornix/foundation/platform-type";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import {
  beginCheckout,
  noonInOrlando,
  press,
  soon,
  type TestApp,
  waysToPay,
} from "../testing/checkout-guest";
import { SiteCheckout, type SiteProps } from "./testing/site-checkout";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const open = (root: Root, site: SiteProps) =>
  render(
    <StoreProvider store={root}>
      <OverlayHost>
        <SiteCheckout {...site} />
      </OverlayHost>
    </StoreProvider>,
  );

const tab = (name: RegExp) => screen.findByRole("tab", { name }, { timeout: 30_000 });

const detailsPath = "/commerce/checkout";

/** Reloads the site at the payment step. Returns the paths that the page then navigates to. */
async function reloadPayment({ restart }: Pick<TestApp, "restart">) {
  const visited: string[] = [];
  await restart(async (root) => {
    await root.init();
    open(root, {
      path: "/commerce/checkout?step=payment",
      onMove: (path) => visited.push(path),
    });
    await tab(/Payment/);
  });
  return visited;
}

test.each([
  ["keeps it open", 2, []],
  ["opens the first step if a detail is missing", null, [detailsPath]],
])("reloading the payment step %s, even if the times load slowly", async (_, noOfGuest, moves) => {
  const checkout = await beginCheckout();
  checkout.store.orderInstructionModel.noOfGuest = noOfGuest;
  checkout.sandbox.faults.add({ effect: "slow", delay: 500, endpoint: "PICKUP_TIMES" });
  expect(await reloadPayment(checkout)).toEqual(moves);
});

test.each([
  ["keeps it open if the order is still there", {}, []],
  ["opens the first step if another tab has moved it", { restaurant: 1002 }, [detailsPath]],
  [
    "opens the first step if another device has changed the suite",
    { delivery: { address1: "12 Lake Street", address2: "Suite 9", city: "Orlando" } },
    [detailsPath],
  ],
])("reloading the payment step %s", async (_, change, moves) => {
  const checkout = await beginCheckout("to-go delivery");
  open(checkout.root, { path: "/commerce/checkout" });
  fireEvent.click(await screen.findByRole("button", { name: "Proceed to payment" }));
  await screen.findByText("Payment Methods");
  cleanup();
  const order = checkout.sandbox.world.orders.get(checkout.store.cartOrder?.orderId ?? "");
  Object.assign(order ?? {}, change);
  expect(await reloadPayment(checkout)).toEqual(moves);
});

test("the keyboard focus moves to a step that opens, but not to the first one", async () => {
  const { root } = await beginCheckout();
  open(root, { path: "/commerce/checkout" });
  const payment = await tab(/Payment/);
  expect(document.activeElement).toBe(document.body);
  const proceed = screen.getByRole("button", { name: "Proceed to payment" });
  act(() => proceed.focus());
  fireEvent.click(proceed);
  await soon(() => expect(proceed.isConnected).toBe(false));
  expect(document.activeElement).toBe(payment);
});

test("an order is paid as chosen even if the guest presses the browser's back button meanwhile", async () => {
  const checkout = await beginCheckout("pickup", { platform: { PLATFORM_TYPE: PlatformType.WEB } });
  const { app, root, sandbox } = checkout;
  app.mockSignIn("ana@example.com");
  await root.user.doLogin();
  sandbox.world.fullSlots.add("1001 2026-05-01 17:45");
  open(root, { path: "/commerce/checkout" });
  fireEvent.click(await screen.findByRole("button", { name: "Proceed to payment" }));
  fireEvent.click(await screen.findByText("Pay at Restaurant"));
  fireEvent.click(screen.getByText("Place Order"));
  // The browser's button works even while the page is covered.
  fireEvent.click(await tab(/Order Details/));
  await screen.findByText("Pickup Time is Not Available");
  fireEvent.click(screen.getByText("Confirm"));
  const { payments } = sandbox.world;
  await soon(() => expect(payments.charges).toMatchObject([{ method: "inStorePayment" }]));
});

test("if the order's time is fully booked, the order can be placed for another time", async () => {
  const checkout = await beginCheckout();
  open(checkout.root, { path: "/commerce/checkout?step=payment" });
  await tab(/Payment/);
  const way = waysToPay["at the restaurant"];
  act(() => way.choose(checkout));
  checkout.sandbox.world.fullSlots.add("1001 2026-05-01 17:45");
  await act(() => press(checkout, way));
  await screen.findByText("Pickup Time is Not Available");
  fireEvent.click(screen.getByLabelText(/^Time/));
  fireEvent.click(await screen.findByText("7:30 PM"));
  fireEvent.click(screen.getByText("Confirm"));
  await soon(() => expect(checkout.routes()).toEqual(["/commerce/order-confirmation"]));
  expect(checkout.orders()[1].body).toMatchObject({ requestedPickupTime: "07:30 PM" });
});
