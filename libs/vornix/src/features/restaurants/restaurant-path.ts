import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { WaitlistRestaurant } from "vornix/api/types/waitlist-types";
import { constructRestaurantDetailsUrl } from "vornix/foundation/location";

/** Returns the path of a restaurant's page on the web site. */
export function restaurantPath(restaurant?: RestaurantRecord | WaitlistRestaurant) {
  const { stateCode, city } = restaurant?.contactDetail?.address ?? {};
  return constructRestaurantDetailsUrl({
    state: stateCode,
    city,
    name: restaurant?.restaurantName,
    id: restaurant?.restaurantNumber,
  });
}
