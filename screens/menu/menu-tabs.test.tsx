// @vitest-environment jsdom
import { act } from "@testing-library/react";
import { type ReactNode, useState } from "react";
import { expect, test, vi } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { MenuListingTab } from "./menu-tabs";

/** Makes the store ask for a restaurant before the tab renders. */
function Asking({ children }: { children: ReactNode }) {
  const { orderSettingsModel } = useMenuList();
  useState(() => {
    orderSettingsModel.showRestaurantSearchModal = true;
  });
  return children;
}

test("a dish that waits for a restaurant opens once after the choice", async () => {
  const around = { getState: () => ({ routeNames: ["MenuDetails"], routes: [] }) };
  const parent = { ...around, navigate: vi.fn(), setParams: vi.fn(), getParent: () => undefined };
  const navigation = {
    getState: () => undefined,
    getParent: () => parent,
    setParams: vi.fn(),
  };
  const route = { params: { slug: "soups", id: "prod1019" } };
  const tab = <MenuListingTab navigation={navigation as never} route={route} />;
  const { store } = await renderInMenu(<Asking>{tab}</Asking>);
  const { orderSettingsModel: settings } = store;
  expect(parent.navigate).not.toHaveBeenCalled();

  act(() => {
    settings.showRestaurantSearchModal = false;
  });
  expect(parent.navigate).toHaveBeenCalledWith("MenuDetails", route.params, { pop: true });
  expect(navigation.setParams).toHaveBeenCalledWith({ slug: undefined, id: undefined });
  expect(parent.setParams).toHaveBeenCalledWith({ screen: undefined, params: undefined });
});
