import type { MenuList } from "vornix/features/ordering/menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Dishes of the default menu can be looked at, but belong to no restaurant: whoever wants to add one
 * chooses a restaurant first. Answers whether that is so.
 */
export function askForRestaurant(menuList: MenuList): boolean {
  if (menuList.restaurantId || !menuList.menuListModel.isDefaultMenuSupported) return false;
  inBackground(menuList.openLocationSearchModal());
  // The menu's own screen would open it, too, but a guest may have come here by a link.
  if (menuList.isApp) menuList.rootStore.platformUtil.navigateToRoute("/PreferredLocation");
  return true;
}
