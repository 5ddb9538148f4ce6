// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { until } from "vornix/features/ordering/testing/open-menu-list";
import { pageStores } from "vornix/features/page-stores";
import { StoreNotices } from "vornix/features/store-notices";

test("the sheet keeps a dine-in order, opens the choice of a restaurant, or switches to pickup", async () => {
  const { dineInOrder } = pageStores;
  const app = await renderInMenu(<StoreNotices />, { factories: { dineInOrder } });
  const { root, visited } = app;
  await act(async () => {
    await root.initComponent("DineInOrder");
    await root.dineInOrder?.initiateDineInOrder("1001", "v1");
  });
  const type = () => root.user.sessionDetails?.orderContext?.orderTypeValue;
  const ask = () =>
    act(() => root.dineInOrder?.dineInOrderModel.setSwitchFromDineInMessageVisibility(true));
  const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
  const isAsked = () => root.dineInOrder?.dineInOrderModel.isSwitchFromDineInMessageVisible;

  ask();
  await screen.findByText("Order Ahead For Dine In", {}, { timeout: 5_000 });
  press("confirm");
  expect([isAsked(), type()]).toEqual([false, 5]);

  ask();
  press(/Change$/);
  const point = { lat: 28.4857, long: -81.4312 };
  expect([isAsked(), visited.at(-1)]).toEqual([
    false,
    [
      "/PreferredLocation",
      expect.arrayContaining([{ name: "initialRestaurantCoord", value: point }]),
    ],
  ]);

  ask();
  fireEvent.click(screen.getByRole("tab", { name: "Pickup" }));
  press("change to pickup");
  await until(() => expect([isAsked(), type()]).toEqual([false, 0]));
});
