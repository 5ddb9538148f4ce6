import { inBackground } from "vornix/foundation/guards/in-background";
import type { MenuList } from "../menu-list";

/**
 * Calls `chooseRestaurant` if the brand has a default menu and no restaurant is chosen. Returns true
 * if it did.
 */
export function askForRestaurant(menuList: MenuList, next?: () => Promise<unknown>): boolean {
  if (menuList.restaurantId || !menuList.menuListModel.isDefaultMenuSupported) return false;
  chooseRestaurant(menuList, next);
  return true;
}

/**
 * Opens the restaurant search. `next` runs once the guest has chosen a restaurant, but not if they
 * close the search.
 */
export function chooseRestaurant(menuList: MenuList, next?: () => Promise<unknown>) {
  menuList.pendingAction = next ?? null;
  inBackground(menuList.openLocationSearchModal());
  // In the app, the search has a screen of its own.
  if (menuList.isApp) menuList.rootStore.platformUtil.navigateToRoute("/PreferredLocation");
}
