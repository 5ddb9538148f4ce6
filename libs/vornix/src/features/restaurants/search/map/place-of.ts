import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { type Coordinates, readPoint } from "vornix/foundation/location";

/** Where a restaurant is; null when its record doesn't say so. */
export function placeOf(restaurant?: ListedRestaurant): Coordinates | null {
  const { latitude, longitude } = readPoint(restaurant?.contactDetail.address.coordinates);
  return latitude === undefined || longitude === undefined ? null : { latitude, longitude };
}
