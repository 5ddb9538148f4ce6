import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { afterRender } from "vornix/foundation/timing";
import { knownRestaurant } from "./details/known-restaurant";

/**
 * Returns the number of the order's restaurant. If the order has no restaurant yet, first waits for
 * a running selection.
 */
export async function restaurantOfOrder({ menuList, user }: Root) {
  const ofSession = () => user.sessionDetails?.restaurantDetails?.restaurantNumber;
  if (!ofSession()) {
    await afterRender();
    await menuList?.restaurantChanges.next(async () => {});
  }
  return ofSession();
}

/** Returns what has already loaded of the order's restaurant, or null. */
export function knownOrderRestaurant(root: Root): RestaurantDetails | null {
  const { currentRestaurant, resturantSelectedForChangeNumber: next } =
    root.menuList?.orderSettingsModel ?? {};
  if (currentRestaurant) return currentRestaurant;
  const number = next ?? root.user.sessionDetails?.restaurantDetails?.restaurantNumber;
  return number ? knownRestaurant(root, String(number)) : null;
}
