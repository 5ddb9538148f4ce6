// @vitest-environment jsdom
import { act, screen, waitFor } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { renderInMenu } from "../../testing/render-in-menu";
import { DeliveryOffer } from "./delivery-offer";

const offer = () => screen.queryByRole("dialog", { name: "Now Offering Delivery!" });
const offerOpens = () => waitFor(() => expect(offer()).toBeTruthy());
const offerCloses = () => waitFor(() => expect(offer()).toBeNull());

test("the delivery offer closes while the guest searches or customizes a dish, and reopens after the message that it was added", async () => {
  const { store } = await renderInMenu(<DeliveryOffer />);
  const { cartModel, menuListModel, orderSettingsModel, searchModel } = store;
  const setSearch = (isOpen: boolean) =>
    act(() =>
      runInAction(() => {
        searchModel.showSearchModal = isOpen;
      }),
    );
  await offerOpens();
  setSearch(true);
  await offerCloses();
  setSearch(false);
  await offerOpens();

  const searchRestaurants = (isOpen: boolean) =>
    act(() => {
      orderSettingsModel.showRestaurantSearchModal = isOpen;
    });
  searchRestaurants(true);
  await offerCloses();
  searchRestaurants(false);
  await offerOpens();

  act(() => menuListModel.toggleShowQuickAddMenuCustomizationModal(true));
  await offerCloses();
  act(() => {
    menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
    store.showItemAddedMessage();
  });
  expect(offer()).toBeNull();
  act(() => cartModel.setItemAddedToCartMessageVisibility(false));
  await offerOpens();

  act(() => cartModel.toggleEditMenuCustomizationModal(true));
  await offerCloses();
});

test("the delivery offer waits for pending requests to end, and stays open during later ones", async () => {
  const { store } = await renderInMenu(<DeliveryOffer />);
  const { network } = store.rootStore;
  await offerOpens();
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
  await offerCloses();
  set(1);
  expect(offer()).toBeNull();
  set(0);
  await offerOpens();
});
