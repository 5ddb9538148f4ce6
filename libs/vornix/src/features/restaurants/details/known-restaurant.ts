import { restaurantDetails } from "vornix/api/services/restaurant/restaurant-records";
import type { ListedRestaurant, RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";

/** What the app knows already of a restaurant: the order's own, or one of those that it has listed. */
export function knownRestaurant(root: Root, number: string): RestaurantDetails | null {
  const { restaurant, menuList } = root;
  if (restaurant?.detail?.restaurantNumber === number) return restaurant.detail;
  const lists: (readonly ListedRestaurant[] | null | undefined)[] = [
    menuList?.orderSettingsModel.restaurantSearchResults,
    restaurant?._restaurantSearchResults,
    restaurant?.recentRestaurants,
    restaurant?.favoriteRestaurants,
  ];
  const listed = lists
    .flatMap((list) => list ?? [])
    .find(({ restaurantNumber }) => String(restaurantNumber) === number);
  // A list has written the opening day as a page does.
  return listed
    ? { ...restaurantDetails(listed), restaurantOpenDate: listed.restaurantOpenDate }
    : null;
}
