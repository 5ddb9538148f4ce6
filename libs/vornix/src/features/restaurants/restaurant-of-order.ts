import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { afterDrawing } from "vornix/foundation/timing";
import { knownRestaurant } from "./details/known-restaurant";

/**
 * The number of the restaurant that the guest orders from. Right after the start, the app may still
 * be about to choose the nearest one: it does so once it is drawn.
 */
export async function restaurantOfOrder({ menuList, user }: Root) {
  const ofSession = () => user.sessionDetails?.restaurantDetails?.restaurantNumber;
  if (!ofSession()) {
    await afterDrawing();
    await menuList?.restaurantChanges.next(async () => {});
  }
  return ofSession();
}

/**
 * What the app knows of that restaurant. While the order still moves to its first one, that is what
 * a list has told.
 */
export function restaurantAhead(root: Root): RestaurantDetails | null {
  const { currentRestaurant, resturantSelectedForChangeNumber: next } =
    root.menuList?.orderSettingsModel ?? {};
  if (currentRestaurant) return currentRestaurant;
  const number = next ?? root.user.sessionDetails?.restaurantDetails?.restaurantNumber;
  return number ? knownRestaurant(root, String(number)) : null;
}
