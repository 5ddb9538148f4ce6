import type { MenuList } from "vornix/features/ordering/menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Opens the restaurant search if no restaurant is chosen and the default menu is shown, whose
 * dishes can't be ordered. Returns true if it did.
 */
export function askForRestaurant(menuList: MenuList): boolean {
  if (menuList.restaurantId || !menuList.menuListModel.isDefaultMenuSupported) return false;
  inBackground(menuList.openLocationSearchModal());
  // The menu's screen also does this, but it may not be open if a link has opened the dish.
  if (menuList.isApp) menuList.rootStore.platformUtil.navigateToRoute("/PreferredLocation");
  return true;
}
