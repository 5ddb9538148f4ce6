// @vitest-environment jsdom
import { type ReactNode, useState } from "react";
import { expect, test, vi } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { until } from "vornix/features/ordering/testing/open-menu-list";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { MenuDetails } from "./menu-details";

/** Starts selecting the order's first restaurant, as after the app's start. */
function Moving({ children }: { children: ReactNode }) {
  const menuList = useMenuList();
  useState(() => void menuList.selectRestaurant("9001"));
  return children;
}

function openDish(Around: typeof Moving) {
  const navigate = vi.fn();
  const navigation = {
    getState: () => ({ routeNames: ["MenuListing"], routes: [] }),
    getParent: () => undefined,
    navigate,
  };
  const params = { slug: "soups", id: "prod1019" };
  const page = <MenuDetails navigation={navigation as never} route={{ params }} />;
  // This brand has no menu for guests without a restaurant.
  const app = renderInMenu(<Around>{page}</Around>, { brand: "IW", restaurant: "" });
  return { app, navigate, params };
}

test("a dish opened by a link stays open while the order's restaurant loads", async () => {
  const { app, navigate } = openDish(Moving);
  const { store } = await app;
  await until(() => expect(store.menuDetailModel.selectedProductId).toBe("prod1019"));
  expect(navigate).not.toHaveBeenCalled();
});

test("without a restaurant, a dish opened by a link opens the menu instead", async () => {
  const { app, navigate, params } = openDish(({ children }) => children);
  await app;
  await until(() => expect(navigate).toHaveBeenCalledWith("MenuListing", params, { pop: true }));
});
