import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { beginCheckout, noonInOrlando } from "../testing/checkout-guest";
import { renewCheckout } from "./renew-checkout";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
});

test("if another tab has moved the order, the checkout starts again, and can't place it before", async () => {
  const redirectToURL = vi.fn();
  const { orders, root, sandbox, store } = await beginCheckout("pickup", {
    platform: { redirectToURL },
  });
  store.payment.activePaymentTab = "payatrest";
  const order = sandbox.world.orders.get(store.cartOrder?.orderId ?? "");
  Object.assign(order ?? {}, { restaurant: 1002 });
  await renewCheckout(root);
  expect(redirectToURL).toHaveBeenCalledExactlyOnceWith("/commerce/checkout");
  expect(await store.submitOrder()).toMatchObject({ faultCode: "ORDER_MOVED" });
  expect(orders()).toEqual([]);
});
