import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { type Coordinates, readPoint } from "vornix/foundation/location";

/** Returns a restaurant's coordinates, or null if its record has none. */
export function placeOf(restaurant?: ListedRestaurant): Coordinates | null {
  const { latitude, longitude } = readPoint(restaurant?.contactDetail.address.coordinates);
  return latitude === undefined || longitude === undefined ? null : { latitude, longitude };
}
