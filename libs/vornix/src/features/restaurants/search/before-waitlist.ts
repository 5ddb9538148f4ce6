import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";

/* What lies between a tap on a card's waitlist button and the line. */

type Join = () => void;

/** A delivery order becomes a pickup first. */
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

/** A dine-in order placed ahead ends first, where the restaurant takes none. */
export function afterDineInQuestion({ menuList }: Root, restaurant: ListedRestaurant, join: Join) {
  const mustEnd = menuList?.menuListModel.isDineinOrder && !restaurant.features?.orderAheadEnabled;
  if (!mustEnd) return join();
  menuList.showSwitchToGoPopupForJW(restaurant.restaurantName, join);
}
