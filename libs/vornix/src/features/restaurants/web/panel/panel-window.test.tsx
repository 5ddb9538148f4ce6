// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { PanelWindow } from "./panel-window";

test("closing the search also gives up the dish that needed a restaurant", async () => {
  const { store } = await renderInMenu(<PanelWindow>Search</PanelWindow>);
  const { menuListModel, orderSettingsModel } = store;
  act(() => {
    menuListModel.setItemSelectedForAdding({ id: "prod1" });
    orderSettingsModel.showRestaurantSearchModal = true;
  });
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  expect(orderSettingsModel.showRestaurantSearchModal).toBe(false);
  expect(menuListModel.itemSelectedForAdding).toBeUndefined();
});
