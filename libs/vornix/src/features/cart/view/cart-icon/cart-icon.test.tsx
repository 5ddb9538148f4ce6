// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { afterEach, expect, test, vi } from "vitest";
import { MenuList } from "vornix/features/ordering/menu-list";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { ItemAddedToCartPopup } from "./item-added-to-cart-popup";

afterEach(() => void vi.useRealTimers());

test("the cart's icon tells of an add once the screen has come to rest, unless that is over", async () => {
  vi.useFakeTimers();
  const openCart = vi.fn();
  const view = renderWidget(null);
  const menuList = new MenuList(view.store);
  runInAction(() => {
    view.store.menuList = menuList;
  });
  view.rerender(<ItemAddedToCartPopup onPress={openCart} />);
  const tell = (isShown: boolean) =>
    act(() => menuList.cartModel.setItemAddedToCartMessageVisibility(isShown));
  const rest = () => act(() => vi.advanceTimersByTimeAsync(1000));
  const message = () => screen.queryByText("Item(s) added to cart");

  tell(true);
  expect(message()).toBeNull();
  tell(false);
  await rest();
  expect(message()).toBeNull();

  tell(true);
  await rest();
  expect(message()).not.toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "View Cart" }));
  expect(openCart).toHaveBeenCalledOnce();
  expect(menuList.cartModel.isItemAddedToCartMessageVisible).toBe(false);
});
