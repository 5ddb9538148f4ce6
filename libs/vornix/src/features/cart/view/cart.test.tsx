// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { openOrder, until } from "vornix/features/ordering/testing/open-menu-list";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { CartPage } from "./page/cart-page";

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const find = (text: string | RegExp) => screen.findByText(text, {}, { timeout: 5_000 });

afterEach(cleanup);

type App = Awaited<ReturnType<typeof openOrder>>;

function drawCart({ app }: App) {
  const visited: unknown[] = [];
  app.root.platformUtil.navigateToRoute = (path) => void visited.push(path);
  app.root.onAppLayout({ width: 390, height: 844 });
  render(
    <StoreProvider store={app.root}>
      <OverlayHost>
        <CartPage />
      </OverlayHost>
    </StoreProvider>,
  );
  return visited;
}

/** The lines of the order in the sandbox. */
const linesOf = ({ sandbox }: App) => [...sandbox.world.orders.values()].at(-1)?.lines ?? [];

test("two presses duplicate a line once, and a line is removed after a confirmation", async () => {
  const app = await openOrder();
  drawCart(app);
  press("Duplicate");
  press("Duplicate");
  await until(() => expect(screen.getAllByText("Minestrone, Bowl")).toHaveLength(2));
  expect(screen.getByRole("button", { name: /^Checkout.*\$13\.98.*2 items/ })).toBeTruthy();
  expect(linesOf(app)).toHaveLength(2);

  const labels = () =>
    app.phone.events.flatMap(({ data }) => (data as { dataLinkInfo?: string })?.dataLinkInfo ?? []);
  const [first] = screen.getAllByRole("button", { name: "Remove" });
  fireEvent.click(first);
  expect(labels().slice(-2)).toEqual([
    "pq|cart item action button | Remove",
    `pq|cart | remove item ${linesOf(app)[0].id}`,
  ]);
  expect(linesOf(app)).toHaveLength(2);
  expect(document.activeElement?.textContent).toBe("Remove item?");
  press("button.cartItem_cancelText");
  expect(document.activeElement).toBe(screen.getAllByRole("button", { name: "Remove" })[0]);
  fireEvent.click(screen.getAllByRole("button", { name: "Remove" })[0]);
  press("button.cartItem_removeText");
  await until(() => expect(linesOf(app)).toHaveLength(1));
  await until(() => expect(screen.getAllByText("Minestrone, Bowl")).toHaveLength(1));
});

test("a line that was removed on another device disappears with a message", async () => {
  const app = await openOrder();
  drawCart(app);
  linesOf(app).length = 0;
  await act(() => app.store.toggleItemCourse(app.store.cartModel.cartItems[0]));
  expect(app.dialog.subTitles).toEqual(["This item is no longer in your cart."]);
  expect(screen.getByText("Your cart is empty.")).toBeTruthy();
});

test("two presses start the checkout once, and without a restaurant, the list of restaurants opens", async () => {
  const app = await openOrder();
  const visited = drawCart(app);
  await app.store.saveSmartRecommendationCheckOutSession("true");
  app.sandbox.faults.add({ effect: "slow", delay: 200, endpoint: "INITIATE_CHECKOUT" });
  press(/^Checkout/);
  await act(() => new Promise((resolve) => setTimeout(resolve, 120)));
  press(/^Checkout/);
  await until(() => expect(visited).toEqual(["/commerce/checkout"]));
  expect(app.sandbox.calls.to("INITIATE_CHECKOUT")).toHaveLength(1);

  // Presses are ignored until the first checkout call has ended.
  await until(() => {
    act(() => app.store.orderSettingsModel.setRestaurantDetailData(null));
    press(/^Checkout/);
    expect(visited.at(-1)).toBe("/PreferredLocation");
  });
});

test("a cart that fails to load shows a retry button, not an empty cart", async () => {
  const app = await openOrder();
  await app.root.user.updateSession();
  act(() => app.store.cartModel.setCartData(undefined));
  act(() => app.store.cartModel.setSessionDetails({ ...app.root.user.sessionDetails } as never));
  app.sandbox.faults.add({ effect: "refused", endpoint: "CART_ORDER_DETAILS", times: 1 });
  drawCart(app);
  expect(screen.queryByText("Your cart is empty.")).toBeNull();
  await find("We can't show your cart");
  press("Try again");
  await find("Minestrone, Bowl");
});
