import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import { directionsLink } from "vornix/foundation/directions-link";

/** Opens the phone's maps app at a restaurant. */
export function showWay(platformUtil: PlatformUtil, name: string, address?: RestaurantAddress) {
  const place = { name, ...address?.coordinates };
  void platformUtil.openLink(directionsLink(platformUtil.platformDetails().os, place));
}
