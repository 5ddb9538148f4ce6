// @vitest-environment jsdom
import { act, screen, waitFor } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { renderInMenu } from "../../testing/render-in-menu";
import { DeliveryOffer } from "./delivery-offer";

const offer = () => screen.queryByRole("dialog", { name: "Now Offering Delivery!" });
const comes = () => waitFor(() => expect(offer()).toBeTruthy());
const goes = () => waitFor(() => expect(offer()).toBeNull());

test("the offer to deliver waits while the guest puts a dish together, and until they know it is in the cart", async () => {
  const { store } = await renderInMenu(<DeliveryOffer />);
  const { cartModel, menuListModel } = store;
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

test("the offer to deliver waits for calls that are out, and stays through later ones", async () => {
  const { store } = await renderInMenu(<DeliveryOffer />);
  const { network } = store.rootStore;
  await comes();
  const set = (calls: number, isDishOpen = false) =>
    act(() =>
      runInAction(() => {
        network._pendingRequests = calls;
        store.menuListModel.toggleShowQuickAddMenuCustomizationModal(isDishOpen);
      }),
    );
  set(1);
  expect(offer()).toBeTruthy();
  set(1, true);
  await goes();
  set(1);
  expect(offer()).toBeNull();
  set(0);
  await comes();
});
