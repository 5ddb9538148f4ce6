import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { readPoint } from "vornix/foundation/location";

/** Opens the screen to choose another restaurant. */
export function openRestaurantChoice(
  platformUtil: PlatformUtil,
  restaurant: RestaurantDetails | null,
  fromHeader?: boolean,
) {
  platformUtil.navigateToRoute("/PreferredLocation", [
    { name: "initialRestaurantCoord", value: pointOf(restaurant) },
    { name: "fromHeader", value: fromHeader },
  ]);
}

function pointOf(restaurant: RestaurantDetails | null) {
  const address = restaurant?.address as { longitudeLatitude?: string } | undefined;
  const [latitude, longitude] = address?.longitudeLatitude?.split(",") ?? [];
  const points = [{ latitude, longitude }, restaurant?.contactDetail?.address?.coordinates];
  const point = points.map(readPoint).find((each) => each.latitude !== undefined);
  return point?.longitude === undefined ? null : { lat: point.latitude, long: point.longitude };
}
