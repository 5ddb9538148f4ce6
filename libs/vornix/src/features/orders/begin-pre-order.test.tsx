// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { useStore } from "vornix/core/use-store";
import { lazyStores } from "vornix/features/lazy-stores";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { putTogether, until } from "vornix/features/ordering/testing/open-menu-list";
import { OutletButtons } from "vornix/features/restaurants/search/outlet/outlet-buttons";
import { listedRestaurants } from "vornix/features/restaurants/search/testing/listed-restaurants";
import { Button } from "vornix/ui/elements/button";
import { orderAhead } from "./web/order-ahead";

const [orlando] = listedRestaurants("PQ");
const features = { ...orlando.features, orderAheadEnabled: true };

function Link() {
  const root = useStore();
  const follow = () => void orderAhead(root, { restaurantNum: "1001" });
  return <Button accessibilityLabel="Order Ahead" onPress={follow} />;
}

test.each([
  [
    "the list of restaurants",
    <OutletButtons item={{ ...orlando, features }} key={1} onRestaurantSelect={() => {}} />,
  ],
  ["a link of the site", <Link key={2} />],
])(
  "with to-go dishes in the cart, ordering ahead from %s asks for confirmation first",
  async (_, page) => {
    const { dineInOrder } = lazyStores;
    const { store, dialog, sandbox } = await renderInMenu(page, { factories: { dineInOrder } });
    await act(async () => {
      await putTogether(store, "minestrone", "bowl");
      await store.addToCart();
      await store.onLocationTimeConfirm();
      await until(() => expect(store.cartModel.noOfCartItems).toBe(1));
    });
    const started = () => sandbox.calls.to("INIT_DINE_IN_ORDER").length;
    fireEvent.click(await screen.findByRole("button", { name: "Order Ahead" }));
    await until(() => expect(dialog.title).toBe("Switch Order Type?"));
    expect([dialog.dialogOptions?.cancelBtnText, started()]).toEqual(["CANCEL", 0]);
    act(() => dialog.dialogOptions?.okBtnOnClick?.());
    await until(() => expect(started()).toBe(1));
  },
);
