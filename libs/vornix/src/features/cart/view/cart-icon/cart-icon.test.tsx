// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { afterEach, expect, test, vi } from "vitest";
import { MenuList } from "vornix/features/ordering/menu-list";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { ItemAddedToCartPopup } from "./item-added-to-cart-popup";

afterEach(() => void vi.useRealTimers());

test("the message about an added dish waits until the screen is idle, and can be cancelled before", async () => {
  vi.useFakeTimers();
  const openCart = vi.fn();
  const view = renderWidget(null);
  const menuList = new MenuList(view.store);
  runInAction(() => {
    view.store.menuList = menuList;
  });
  view.rerender(<ItemAddedToCartPopup onPress={openCart} />);
  const setMessageVisible = (isShown: boolean) =>
    act(() => menuList.cartModel.setItemAddedToCartMessageVisibility(isShown));
  const waitUntilIdle = () => act(() => vi.advanceTimersByTimeAsync(1000));
  const message = () => screen.queryByText("Item(s) added to cart");

  setMessageVisible(true);
  expect(message()).toBeNull();
  setMessageVisible(false);
  await waitUntilIdle();
  expect(message()).toBeNull();

  setMessageVisible(true);
  await waitUntilIdle();
  expect(message()).not.toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "View Cart" }));
  expect(openCart).toHaveBeenCalledOnce();
  expect(menuList.cartModel.isItemAddedToCartMessageVisible).toBe(false);
});
