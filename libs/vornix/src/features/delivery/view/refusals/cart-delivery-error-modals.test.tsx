// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { Delivery } from "vornix/features/delivery/delivery";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { CartDeliveryErrorModals } from "./cart-delivery-error-modals";

// Each row gives the order type in the session and whether the menu's switch should run. With
// `isMoved` true, the menu's method is expected once and the delivery's not at all, and with false
// the reverse.
test.each([
  ["a delivery may get another day", ORDER_TYPES.TOGO_DELIVERY, true],
  ["an order that is still a pickup keeps its time", ORDER_TYPES.TOGO_PICKUP, false],
])("%s when the guest switches to pickup", async (_, orderTypeValue, isMoved) => {
  const { root, store } = await renderInMenu(<CartDeliveryErrorModals />, {
    factories: { delivery: (root) => new Delivery(root) },
  });
  await root.initComponent("Delivery");
  const { user, delivery, common } = root;
  // Both switches are replaced by stubs, so the test sees only which of them the button chooses.
  const byMenu = vi.spyOn(store, "deliveryToPickupSwitch").mockResolvedValue(true);
  const byDelivery = vi.fn(async () => {});
  Object.assign(delivery ?? {}, { deliveryToPickupSwitch: byDelivery });
  runInAction(() => {
    // The click handler reads the order type at the press, so it must be set before the click
    // below.
    Object.assign(user.sessionDetails?.orderContext ?? {}, { orderTypeValue });
    common.showDeliveryErrorPopUp(TOGO_DELIVERY_ERROR_POP_UP_TYPE.ERROR_ORDER_FAILED);
  });
  fireEvent.click(await screen.findByRole("button", { name: "Switch to pickup" }));
  expect([byMenu.mock.calls.length, byDelivery.mock.calls.length]).toEqual(
    isMoved ? [1, 0] : [0, 1],
  );
});
