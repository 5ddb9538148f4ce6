// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { chargedFor, soon, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import { chooseTime } from "../pickup-details/pickup-time";
import { press, renderCheckout } from "../testing/render-checkout";
import { PickupTimeActionSheet } from "./pickup-time-action-sheet";

/** Opens the sheet, and gives the times that the order is moved to from then on. */
async function openSheet() {
  const { store, sandbox } = await renderCheckout(<PickupTimeActionSheet />);
  await act(() => chooseTime(store));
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
])("a day that the guest only looks at before %s leaves the order where it is", async (...way) => {
  const { store, moves } = await openSheet();
  await lookAtTomorrow();
  way[1]();
  await soon(() => expect(store.timeModel.displayDate).toBe("Today, 5:45 PM"));
  expect(moves()).toEqual([]);
});

test("the order gets the time on display, also on another day", async () => {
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

test("when the order's time is full, a wallet pays once at the next one", async () => {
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
