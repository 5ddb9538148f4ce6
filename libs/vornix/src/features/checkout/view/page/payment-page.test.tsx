// @vitest-environment jsdom
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { soon, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import { press, renderCheckout } from "../testing/render-checkout";
import { PaymentPage } from "./payment-page";

test("if a detail is missing again, the first page opens and no order is sent", async () => {
  const showDetails = vi.fn();
  const { dialog, orders, store } = await renderCheckout(
    <PaymentPage showDetails={showDetails} />,
    "curbside",
    { prepare: waysToPay["at the restaurant"].choose },
  );
  // As if a guest without a phone number had signed in.
  store.pickupInfoModel.curbSideMobile = "";
  press("Place Order");
  await soon(() => expect(dialog()).toContain("Missing Details"));
  await soon(() => expect(showDetails).toHaveBeenCalledOnce());
  expect(orders()).toEqual([]);
  store.pickupInfoModel.curbSideMobile = "4075550142";
  press("Place Order");
  await soon(() => expect(orders()).toHaveLength(1));
});

test("a delivery can be changed to a pickup", async () => {
  const { routes, store } = await renderCheckout(
    <PaymentPage showDetails={() => {}} />,
    "to-go delivery",
  );
  expect(screen.queryByText("Pay at Restaurant")).toBeNull();
  press("SWITCH TO PICKUP");
  await soon(() => expect(routes()).toEqual(["/menu"]));
  expect(store.rootStore.user.sessionDetails?.orderContext.orderTypeValue).toBe(0);
});
