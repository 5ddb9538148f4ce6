import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";

type Join = () => void;

/**
 * Calls `join`. A to-go delivery must first become a pickup. At another restaurant, this empties
 * the cart.
 */
export function afterDeliveryQuestion(
  { menuList }: Root,
  restaurant: ListedRestaurant,
  join: Join,
) {
  if (!menuList?.orderSettingsModel.isTogoDeliveryOrder) return join();
  void menuList.handleExternalDeliveryNotEnabled(
    true,
    true,
    restaurant.restaurantNumber,
    "JW",
    join,
  );
}

/**
 * Calls `join`. If the guest has a dine-in order that the restaurant can't take, a dialog opens
 * first.
 */
export function afterDineInQuestion({ menuList }: Root, restaurant: ListedRestaurant, join: Join) {
  const mustEnd = menuList?.menuListModel.isDineinOrder && !restaurant.features?.orderAheadEnabled;
  if (!mustEnd) return join();
  menuList.showSwitchToGoPopupForJW(restaurant.restaurantName, join);
}
