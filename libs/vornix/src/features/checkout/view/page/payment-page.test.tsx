// @vitest-environment jsdom
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { soon, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import { press, renderCheckout } from "../testing/render-checkout";
import { PaymentPage } from "./payment-page";

test("a detail that has gone missing since leads back to its page, and nothing is ordered", async () => {
  const showDetails = vi.fn();
  const { dialog, orders, store } = await renderCheckout(
    <PaymentPage showDetails={showDetails} />,
    "curbside",
    { prepare: waysToPay["at the restaurant"].choose },
  );
  // Somebody without a phone number has signed in.
  store.pickupInfoModel.curbSideMobile = "";
  press("Place Order");
  await soon(() => expect(dialog()).toContain("Missing Details"));
  await soon(() => expect(showDetails).toHaveBeenCalledOnce());
  expect(orders()).toEqual([]);
  store.pickupInfoModel.curbSideMobile = "4075550142";
  press("Place Order");
  await soon(() => expect(orders()).toHaveLength(1));
});

test("a delivery can still become a pickup", async () => {
  const { routes, store } = await renderCheckout(
    <PaymentPage showDetails={() => {}} />,
    "to-go delivery",
  );
  expect(screen.queryByText("Pay at Restaurant")).toBeNull();
  press("SWITCH TO PICKUP");
  await soon(() => expect(routes()).toEqual(["/menu"]));
  expect(store.rootStore.user.sessionDetails?.orderContext.orderTypeValue).toBe(0);
});
