// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import { StoreProvider } from "vornix/core/use-store";
import {
  beginCheckout,
  noonInOrlando,
  soon,
  storesWithoutMenu,
  type WayToOrder,
} from "vornix/features/checkout/testing/checkout-guest";
import {
  mobilePayStores,
  printedCode,
  tableGuest,
} from "vornix/features/mobile-pay/testing/table-guest";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { press, type } from "../testing/render-payment";
import { OrderSummary } from "./order-summary";
import { OrderTotal } from "./order-total";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

async function openBill(way: WayToOrder, options?: TestAppOptions) {
  const checkout = await beginCheckout(way, options);
  const { root, store } = checkout;
  const { container } = render(
    <StoreProvider store={root}>
      <OverlayHost>
        <OrderSummary
          onApplyCoupon={() => store.applyCoupon()}
          onRemoveCoupon={() => store.removeCoupon()}
          showCouponWidget
        />
        <OrderTotal />
      </OverlayHost>
    </StoreProvider>,
  );
  return { ...checkout, bill: () => container.textContent ?? "" };
}

test("the number of items comes from the order, not from an outdated session", async () => {
  const { bill, root } = await openBill("pickup");
  act(() => void Object.assign(root.user.sessionDetails?.orderContext ?? {}, { itemCount: 5 }));
  expect(bill()).toContain("2 items in Bag");
});

test("an invalid coupon shows an error, and a valid one can be applied and removed", async () => {
  const { bill, payment } = await openBill("pickup");
  const total = payment.orderTotalIncludingGratuity;
  press("ADD");
  type("Add Coupon Code", "OLD50");
  press("APPLY");
  expect(await screen.findByText(/this coupon has expired/)).toBeTruthy();
  type("Add Coupon Code", "welcome10");
  fireEvent.keyDown(screen.getByLabelText("Add Coupon Code"), { key: "Enter" });
  expect(await screen.findByText("Coupon Code Applied")).toBeTruthy();
  expect(bill()).toContain("-$1.40");
  expect(payment.orderTotalIncludingGratuity).toBeLessThan(total);
  fireEvent.click(screen.getByText("Remove"));
  await soon(() => expect(payment.orderTotalIncludingGratuity).toBe(total));
  expect(screen.getByText("Have a Coupon Code?")).toBeTruthy();
});

test.each([
  ["pickup", ["Subtotal", "Taxes"], ["Delivery Fee"]],
  ["catering delivery", ["Delivery Fee", "Taxes"], ["Taxes and Fees"]],
  ["to-go delivery", ["Delivery Fee", "Taxes and Fees"], []],
] as const)("the price lines of a %s add up to its total", async (way, lines, others) => {
  const { bill, payment } = await openBill(way);
  for (const line of lines) expect(bill()).toContain(line);
  for (const line of others) expect(bill()).not.toContain(line);
  const amounts = (bill().match(/\$\d+\.\d\d/g) ?? []).map((text) => Number(text.slice(1)) * 100);
  const total = Math.round(amounts.pop() ?? 0);
  const sum = amounts.reduce((all, amount) => all + amount, payment.gratuity * 100);
  expect(Math.round(sum)).toBe(total);
});

test.each(["to-go delivery", "catering delivery"] as const)(
  "the bill of a table's check ignores a %s in the cart",
  async (way) => {
    const factories = { ...storesWithoutMenu, mobilePay: mobilePayStores.mobilePay };
    const app = await openBill(way, { factories });
    expect(app.bill()).toContain("Delivery Fee");
    await act(() => app.root.initComponent("MobilePay", true));
    await act(() => tableGuest(app).enter(printedCode));
    expect(app.bill()).toContain("Taxes$");
    expect(app.bill()).not.toContain("Delivery Fee");
  },
);
