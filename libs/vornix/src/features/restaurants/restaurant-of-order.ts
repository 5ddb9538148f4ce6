import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { afterRender } from "vornix/foundation/timing";
import { knownRestaurant } from "./details/known-restaurant";

/**
 * Returns the number of the order's restaurant. Right after the app has started, waits until it has
 * tried to select the nearest one.
 */
export async function restaurantOfOrder({ menuList, user }: Root) {
  const ofSession = () => user.sessionDetails?.restaurantDetails?.restaurantNumber;
  if (!ofSession()) {
    await afterRender();
    await menuList?.restaurantChanges.next(async () => {});
  }
  return ofSession();
}

/**
 * Returns the order's restaurant. Until its details have loaded, returns its entry in a loaded
 * list, or null if there is none.
 */
export function knownOrderRestaurant(root: Root): RestaurantDetails | null {
  const { currentRestaurant, resturantSelectedForChangeNumber: next } =
    root.menuList?.orderSettingsModel ?? {};
  if (currentRestaurant) return currentRestaurant;
  const number = next ?? root.user.sessionDetails?.restaurantDetails?.restaurantNumber;
  return number ? knownRestaurant(root, String(number)) : null;
}
