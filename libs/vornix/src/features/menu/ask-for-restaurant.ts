import type { MenuList } from "vornix/features/ordering/menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Opens the restaurant search if the brand has a default menu and no restaurant is chosen. Returns
 * true if it did.
 */
export function askForRestaurant(menuList: MenuList): boolean {
  if (menuList.restaurantId || !menuList.menuListModel.isDefaultMenuSupported) return false;
  inBackground(menuList.openLocationSearchModal());
  // In the app, the search has a screen of its own.
  if (menuList.isApp) menuList.rootStore.platformUtil.navigateToRoute("/PreferredLocation");
  return true;
}
