/*
 * Gives its children a store, a theme and an overlay host, so that the menu can be drawn outside
 * the app. The menu's data loads while the module is evaluated, and each mounted scene then builds
 * its own store from it. That store takes the attributes and the restaurant before the menu, and
 * reaches the children through `StoreProvider`.
 */
import { runInAction } from "mobx";
import { type ReactNode, useState } from "react";
import { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { MenuList } from "vornix/features/ordering/menu-list";
import { ThemeRegistry } from "vornix/theme/theme-registry";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { createAppUtil } from "../../platform/app-util";
import { createMemoryDevice } from "../../platform/device/memory-device";
import { longMenu } from "./menu";

const attributes = {
  currentConceptCode: "PQ",
  concept: { conceptCode: "PQ", conceptCodeDesc: "Pennafor" },
  configs: { enableDefaultMenu: "true" },
} as never;

const restaurant = {
  restaurantNumber: 1001,
  atgRestaurantId: "1001",
  restaurantName: "Orlando",
  features: { onlineTogoEnabled: true },
} as never;

/**
 * Modules that import this one wait here, so `createStore` can use the menu without being
 * asynchronous.
 */
const menu = await longMenu();

function createStore() {
  const store = new Root(createAppUtil(createMemoryDevice({ os: "ios" })));
  store.styleCode = "PQ";
  store.onAppLayout({ width: window.innerWidth, height: window.innerHeight });
  // A single action, so MobX reactions wait until the block ends and don't see a menu list that is
  // half filled.
  runInAction(() => {
    const menuList = new MenuList(store);
    store.menuList = menuList;
    menuList.menuListModel.setAppAttributesData(attributes);
    menuList.appAttributes = attributes;
    menuList.orderSettingsModel.setRestaurantDetailData(restaurant);
    menuList.menuListModel.setMenuDetailData(menu);
  });
  return store;
}

/** Provides what the menu needs from the app. */
export function MenuScene({ children }: { children: ReactNode }) {
  // Passes the function itself: React calls it for the first render, and later renders keep that
  // store.
  const [store] = useState(createStore);
  return (
    <StoreProvider store={store}>
      <ThemeProvider platform="ios" theme={ThemeRegistry.themePQ}>
        <OverlayHost>{children}</OverlayHost>
      </ThemeProvider>
    </StoreProvider>
  );
}
