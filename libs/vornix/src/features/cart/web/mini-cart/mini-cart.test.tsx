// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { renderOnSite } from "../testing/render-on-site";
import { MiniCart } from "./mini-cart";
import { toGoLink } from "./to-go-link";

const cart = <MiniCart showCartMessage={false} />;
const patience = { timeout: 15_000 };
const pressIcon = () => fireEvent.click(screen.getByRole("button", { name: /^cart/ }));

test("the icon of an empty cart opens a dialog, but for a delivery the cart, and for gift cards their order", async () => {
  const { store, root, visited } = await renderOnSite(cart);
  const { cartModel, menuListModel } = store;
  pressIcon();
  expect(await screen.findByText("Your cart is empty", {}, patience)).toBeTruthy();
  expect(store.isCartShown).toBe(true);
  expect(screen.queryByRole("dialog", { name: "Cart" })).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  expect([cartModel.isCartEmptyMessageVisible, store.isCartShown]).toEqual([false, false]);

  vi.spyOn(menuListModel, "orderType", "get").mockReturnValue(ORDER_TYPES.TOGO_DELIVERY);
  const report = vi.spyOn(root.user.analyticsModel, "dispatchShowCartEvent");
  pressIcon();
  const panel = await screen.findByRole("dialog", { name: "Cart" }, patience);
  expect(panel.textContent).toMatch("Explore Menu");
  expect(panel.textContent).not.toMatch("Checkout");
  expect(report).toHaveBeenCalledWith(true);

  fireEvent.click(screen.getByRole("button", { name: "Close the cart" }));
  expect(report).toHaveBeenLastCalledWith(false);
  vi.spyOn(cartModel, "isOrderTypeGiftCard", "get").mockReturnValue(true);
  pressIcon();
  expect(visited).toEqual(["/purchase/gift-cards/gift-card-review"]);
});

test("the cart shows the order, and its button starts the checkout", async () => {
  const { store } = await renderOnSite(<MiniCart openCartSlider showCartMessage />, {
    hasOrder: true,
  });
  const panel = await screen.findByRole("dialog", { name: "Cart" }, patience);
  expect(panel.textContent).toMatch(/Minestrone.*Sub Total.*Checkout/);
  expect(store.isCartShown).toBe(true);

  const checkOut = vi
    .spyOn(store, "_loadSmartRecommendationForCheckOut")
    .mockResolvedValue(undefined);
  fireEvent.click(screen.getByRole("button", { name: /^Checkout/ }));
  expect(checkOut).toHaveBeenCalledOnce();
  fireEvent.click(screen.getByRole("button", { name: "Close the cart" }));
  await waitFor(() => expect(store.isCartShown).toBe(false));
});

test("the cart keeps its lines and the focus while a line is being changed", async () => {
  const { cart, store } = await renderOnSite(<MiniCart openCartSlider showCartMessage />, {
    hasOrder: true,
  });
  const panel = await screen.findByRole("dialog", { name: "Cart" }, patience);
  const buttons = (name: RegExp) => screen.getAllByRole("button", { name });
  const press = (button: HTMLElement) => {
    act(() => button.focus());
    fireEvent.click(button);
  };
  const isBusy = () => screen.queryByRole("progressbar") !== null;
  const edit = vi.spyOn(store, "editCartItem");
  const [duplicate] = buttons(/duplicate/i);
  press(duplicate);
  expect(isBusy()).toBe(true);
  fireEvent.keyDown(buttons(/edit/i)[0], { key: "Enter" });
  fireEvent.keyUp(buttons(/edit/i)[0], { key: "Enter" });
  await waitFor(() => expect(isBusy()).toBe(false), patience);
  expect(cart()).toHaveLength(2);
  expect(edit).not.toHaveBeenCalled();
  expect(document.activeElement).toBe(duplicate);

  const removeFirst = async () => {
    const lines = cart().length;
    press(buttons(/remove/i)[0]);
    press(buttons(/remove/i)[0]);
    await waitFor(() => expect(cart()).toHaveLength(lines - 1), patience);
  };
  await removeFirst();
  expect(document.activeElement?.textContent).toMatch(/^Minestrone/);
  await removeFirst();
  expect(document.activeElement).toBe(panel);
});

test("the cart stays closed if the delivery's time has passed", async () => {
  const { store } = await renderOnSite(<MiniCart openCartSlider showCartMessage />, {
    prepare: ({ timeModel }) =>
      vi.spyOn(timeModel, "isValidDeliveryDate", "get").mockReturnValue(false),
  });
  expect(store.isCartShown).toBe(false);
  expect(screen.queryByRole("dialog")).toBeNull();
});

test("a new pickup order starts on the page where the restaurant takes orders", async () => {
  const { store } = await renderOnSite(null);
  const { orderSettingsModel } = store;
  expect(toGoLink(store)).toEqual({ href: "/order-online" });
  const current = orderSettingsModel.currentRestaurant;
  vi.spyOn(orderSettingsModel, "currentRestaurant", "get").mockReturnValue({
    ...current,
    features: { ...current?.features, franchiseLocation: true },
    actionButtonLinks: { thirdPartyToGoLink: "https://example.com/order" },
  } as never);
  expect(toGoLink(store)).toMatchObject({ href: "https://example.com/order" });
});
