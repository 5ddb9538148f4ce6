// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { useStore } from "vornix/core/use-store";
import { putTogether, until } from "vornix/features/ordering/testing/open-menu-list";
import { Button } from "vornix/ui/elements/button";
import { laterStores } from "../later-stores";
import { renderInMenu } from "../menu/testing/render-in-menu";
import { pageStores } from "../page-stores";
import { RestaurantPage } from "../restaurants/page/restaurant-page";
import { OutletButtons } from "../restaurants/search/outlet/outlet-buttons";
import { listedRestaurants } from "../restaurants/search/testing/listed-restaurants";
import { WaitListVisibility } from "../waitlist/check-in/wait-list-visibility";

const [orlando] = listedRestaurants("PQ");
const features = { ...orlando.features, orderAheadEnabled: true };

function CheckIn() {
  const visit = new WaitListVisibility(useStore());
  return (
    <Button accessibilityLabel="Order Ahead" onPress={() => visit.onPreorderDineInButtonPress()} />
  );
}

test.each([
  ["the restaurant's page", <RestaurantPage goBack={() => {}} key={1} restaurantNumber="1001" />],
  [
    "the list of restaurants",
    <OutletButtons item={{ ...orlando, features }} key={2} onRestaurantSelect={() => {}} />,
  ],
  ["the check-in", <CheckIn key={3} />],
])("a guest with dishes to go is asked before they order ahead from %s", async (_, page) => {
  const { joinWaitlist } = pageStores;
  const { dineInOrder } = laterStores;
  const app = await renderInMenu(page, { factories: { joinWaitlist, dineInOrder } });
  const { store, dialog, sandbox, visited } = app;
  await act(async () => {
    await putTogether(store, "minestrone", "bowl");
    await store.addToCart();
    await store.onLocationTimeConfirm();
    await until(() => expect(store.cartModel.noOfCartItems).toBe(1));
  });
  visited.length = 0;
  const steps = () => [
    ...screen.queryAllByText("i'm ready"),
    ...sandbox.calls.to("INIT_DINE_IN_ORDER"),
    ...visited,
  ];
  fireEvent.click(await screen.findByRole("button", { name: "Order Ahead" }));
  await until(() => expect(dialog.title).toBe("Switch Order Type?"));
  expect([dialog.dialogOptions?.cancelBtnText, steps()]).toEqual(["CANCEL", []]);
  act(() => dialog.dialogOptions?.okBtnOnClick?.());
  await until(() => expect(steps()).toHaveLength(1));
});
