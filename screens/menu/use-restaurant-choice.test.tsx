// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, waitFor } from "@testing-library/react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { lazyStores } from "vornix/features/lazy-stores";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { chooseRestaurant } from "vornix/features/ordering/restaurant/ask-for-restaurant";
import { usePreOrderStart } from "./use-pre-order-start";
import { useRestaurantChoice } from "./use-restaurant-choice";

const navigate = vi.fn();
const navigation = {
  getState: () => ({ routeNames: ["PreferredLocation"], routes: [] }),
  getParent: () => undefined,
  navigate,
};
beforeEach(() => navigate.mockClear());

test("the menu asks for a restaurant only if none is loading", async () => {
  const Menu = observer(() => {
    useRestaurantChoice(navigation as never);
    return null;
  });
  const { store } = await renderInMenu(<Menu />, { restaurant: "" });
  const { orderSettingsModel: settings } = store;
  act(() => {
    settings.setResturantSelectedForChangeNumber("6001");
    settings.showRestaurantSearchModal = true;
  });
  expect(navigate).not.toHaveBeenCalled();
  act(() => settings.setResturantSelectedForChangeNumber(null));
  expect(navigate).toHaveBeenCalledTimes(1);
});

test("a link to a table ends the search for a restaurant, and gives up its dish", async () => {
  let isFocused = false;
  const screen = { ...navigation, isFocused: () => isFocused, addListener: () => () => {} };
  let follow = (_: object) => {};
  const Menu = observer(() => {
    const [params, setParams] = useState<object>();
    follow = setParams;
    usePreOrderStart(params);
    useRestaurantChoice(navigation as never);
    return null;
  });
  const { dineInOrder } = lazyStores;
  const { store } = await renderInMenu(
    <NavigationContext value={screen as never}>
      <Menu />
    </NavigationContext>,
    { restaurant: "", factories: { dineInOrder } },
  );
  const addDish = vi.fn(async () => {});
  act(() => chooseRestaurant(store, addDish));
  isFocused = true;
  act(() => follow({ params: JSON.stringify({ restaurantNum: "1003", orderType: "dinein" }) }));
  await waitFor(() => expect(store.restaurantNumber).toBe("1003"));
  expect(navigate).not.toHaveBeenCalled();
  expect(addDish).not.toHaveBeenCalled();
});
