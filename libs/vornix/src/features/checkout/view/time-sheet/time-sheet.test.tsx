// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import type { PayPalApproval } from "vornix/core/platform-util";
import { chargedFor, soon, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import { press, renderCheckout } from "../testing/render-checkout";
import { PickupTimeActionSheet } from "./pickup-time-action-sheet";
import { openTimeSheet } from "./time-sheet";

/** Opens the sheet. `moves` returns the times that the order has been moved to. */
async function openSheet() {
  const { store, sandbox } = await renderCheckout(<PickupTimeActionSheet />);
  await act(() => openTimeSheet(store));
  const moves = () =>
    sandbox.calls.to("SETPICKUP_TIME").map(({ body }) => {
      const { requestedPickupDate, requestedPickupTime } = body as Record<string, string>;
      return `${requestedPickupDate} ${requestedPickupTime}`;
    });
  return { store, moves };
}

async function lookAtTomorrow() {
  press("May 1, 2026");
  press("2");
  await screen.findByText("May 2, 2026");
}

test.each([
  ["closing the sheet", () => fireEvent.click(screen.getByLabelText("close"))],
  ["following a link", cleanup],
])("%s without saving keeps the order's time", async (...way) => {
  const { store, moves } = await openSheet();
  await lookAtTomorrow();
  way[1]();
  await soon(() => expect(store.timeModel.displayDate).toBe("Today, 5:45 PM"));
  expect(moves()).toEqual([]);
});

test("saving moves the order to the displayed time, even on another day", async () => {
  const { store, moves } = await openSheet();
  await lookAtTomorrow();
  await soon(() => expect(screen.queryByText("5:45 PM")).toBeNull());
  const [{ textContent: time }] = screen.getAllByText(/^\d+:\d\d [AP]M$/);
  press("Save");
  expect(store.timeModel.isTimeModalShown).toBe(true);
  await soon(() => expect(store.timeModel.isTimeModalShown).toBe(false));
  expect(moves()).toEqual([`05/02/2026 ${time?.padStart(8, "0")}`]);
  expect(store.timeModel.displayDate).toBe(`Tomorrow, ${time}`);
});

test("an ASAP order can move to another day once the kitchen is too busy for ASAP", async () => {
  const { sandbox, store } = await renderCheckout(<PickupTimeActionSheet />);
  const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
  if (order) order.asap = true;
  for (const time of ["12:15", "12:30", "12:45", "13:00"]) {
    sandbox.world.fullSlots.add(`1001 2026-05-01 ${time}`);
  }
  await act(() => openTimeSheet(store));
  await lookAtTomorrow();
  press("Save");
  await soon(() => expect(store.timeModel.isTimeModalShown).toBe(false));
  expect(store.timeModel.displayDate).toBe("Tomorrow, 11:15 AM");
  expect(order?.due).toBe(Date.parse("2026-05-02T15:15:00Z"));
});

test("an order can move to a time without the dishes that aren't available then", async () => {
  // The cart replaces the checkout.
  const platform = { navigateToRoute: vi.fn(cleanup) };
  const checkout = await renderCheckout(<PickupTimeActionSheet />, "pickup", { platform });
  const { root, sandbox, store } = checkout;
  const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
  await act(() => openTimeSheet(store));
  sandbox.world.soldOut.set(1001, new Set(["minestrone"]));
  act(() => store.timeModel.onTimeSlotSelection("8:15 PM"));
  press("Save");
  await soon(() => expect(platform.navigateToRoute).toHaveBeenCalledWith("/Cart"));
  const refused = store.unavailableItemsModel.unavailableProducts?.unAvailableItems ?? [];
  await root.menuList?.handleUnavailableItemsModalCTAClick(refused);
  expect(order).toMatchObject({ due: Date.parse("2026-05-02T00:15:00Z"), lines: [] });
});

test("the checkout opens without the sheet if the guest left while the times were loading", async () => {
  const { root, store } = await renderCheckout(<PickupTimeActionSheet />);
  const opening = openTimeSheet(store);
  cleanup();
  await opening;
  await root.initComponent("Checkout", true);
  expect(store.timeModel.isTimeModalShown).toBe(false);
});

test("if the order's time is fully booked, a wallet pays once for the next free time", async () => {
  const performGooglePay = vi.fn(async () => ({
    email: "ana@example.com",
    paymentMethodData: { info: {}, tokenizationData: { token: "secret" } },
  }));
  const checkout = await renderCheckout(<PickupTimeActionSheet />, "pickup", {
    platform: { performGooglePay },
  });
  const { orders, payment, sandbox, store, routes } = checkout;
  const total = Math.round(payment.orderTotalIncludingGratuity * 100);
  sandbox.world.fullSlots.add("1001 2026-05-01 17:45");
  await act(async () => {
    waysToPay["Google Pay"].choose(checkout);
    await waysToPay["Google Pay"].approve(checkout);
  });
  await screen.findByText("Pickup Time is Not Available");
  const pay = screen.getByText("Pay with");
  for (const _ of "three") fireEvent.click(pay);
  await soon(() => expect(routes()).toEqual(["/commerce/order-confirmation"]));
  expect(performGooglePay).toHaveBeenCalledOnce();
  expect(orders().map(({ succeeded }) => succeeded)).toEqual([false, true]);
  expect(chargedFor(checkout, store.cartOrder?.orderId)).toBe(total);
});

test("if the order's time is fully booked, PayPal pays for the time that the guest chooses", async () => {
  const account = {
    nonce: "nonce-1",
    type: "PayPalAccount",
    details: { email: "ana@example.com" },
  };
  const performPayPal = async () => ({ approval: account, deviceData: "{}" }) as PayPalApproval;
  const checkout = await renderCheckout(<PickupTimeActionSheet />, "pickup", {
    platform: { performPayPal },
  });
  const { orders, sandbox, store } = checkout;
  sandbox.world.fullSlots.add("1001 2026-05-01 17:45");
  await act(async () => {
    waysToPay.PayPal.choose(checkout);
    await waysToPay.PayPal.approve(checkout);
  });
  await screen.findByText("Pickup Time is Not Available");
  act(() => store.timeModel.onTimeSlotSelection("7:30 PM"));
  press("Pay With");
  await soon(() => expect(orders().at(-1)?.succeeded).toBe(true));
  expect(orders().at(-1)?.body).toMatchObject({ requestedPickupTime: "07:30 PM" });
});

test("after Escape, the time opens the sheet for a fully booked time again", async () => {
  const { store, sandbox, orders } = await renderCheckout(<PickupTimeActionSheet />);
  store.payment.activePaymentTab = "payatrest";
  sandbox.world.fullSlots.add("1001 2026-05-01 17:45");
  await act(() => store.submitOrder());
  await screen.findByText("Pickup Time is Not Available");
  fireEvent.keyDown(document, { key: "Escape" });
  await soon(() => expect(screen.queryByText("Pickup Time is Not Available")).toBeNull());
  await act(() => openTimeSheet(store));
  await screen.findByText("Pickup Time is Not Available");
  press("Confirm");
  await soon(() => expect(orders().at(-1)?.succeeded).toBe(true));
});
