// @vitest-environment jsdom
import { act } from "@testing-library/react";
import { observer } from "mobx-react-lite";
import { expect, test, vi } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { useRestaurantChoice } from "./use-restaurant-choice";

test("the menu asks for a restaurant only if none is loading", async () => {
  const navigate = vi.fn();
  const navigation = {
    getState: () => ({ routeNames: ["PreferredLocation"], routes: [] }),
    getParent: () => undefined,
    navigate,
  };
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
