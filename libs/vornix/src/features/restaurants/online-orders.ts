import type { RestaurantDetails } from "vornix/api/types/restaurant-types";

type Restaurant = Pick<RestaurantDetails, "features"> | null | undefined;

/** Nothing stops the guest from ordering: also before a restaurant is chosen, or if it doesn't say. */
export const takesOnlineOrders = (restaurant: Restaurant): boolean =>
  restaurant?.features?.onlineTogoEnabled !== false;

/** The restaurant promises it. */
export const offersOnlineOrders = (restaurant: Restaurant): boolean =>
  restaurant?.features?.onlineTogoEnabled === true;
