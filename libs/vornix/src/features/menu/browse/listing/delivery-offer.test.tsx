// @vitest-environment jsdom
import { act, screen, waitFor } from "@testing-library/react";
import { expect, test } from "vitest";
import { renderInMenu } from "../../testing/render-in-menu";
import { DeliveryOffer } from "./delivery-offer";

test("the offer to deliver waits while the guest puts a dish together, and until they know it is in the cart", async () => {
  const { store } = await renderInMenu(<DeliveryOffer />);
  const { cartModel, menuListModel } = store;
  const offer = () => screen.queryByRole("dialog", { name: "Now Offering Delivery!" });
  const comes = () => waitFor(() => expect(offer()).toBeTruthy());
  const goes = () => waitFor(() => expect(offer()).toBeNull());
  await comes();

  act(() => menuListModel.toggleShowQuickAddMenuCustomizationModal(true));
  await goes();
  act(() => {
    menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
    store.showItemAddedMessage();
  });
  expect(offer()).toBeNull();
  act(() => cartModel.setItemAddedToCartMessageVisibility(false));
  await comes();

  act(() => cartModel.toggleEditMenuCustomizationModal(true));
  await goes();
});
