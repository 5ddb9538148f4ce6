import { restaurantList } from "vornix/api/services/restaurant/restaurant-records";
import type { ListedRestaurant, RestaurantRecord } from "vornix/api/types/restaurant-types";
import { recordOf } from "../../../../../../../sandbox/domains/restaurant-record";
import type { Call } from "../../../../../../../sandbox/frame/call";
import type { ConceptCode } from "../../../../../../../sandbox/world/brands";
import { restaurantsOf } from "../../../../../../../sandbox/world/restaurants";

/** A brand's restaurants as a search finds them, on a Wednesday at noon. */
export function listedRestaurants(brand: string): ListedRestaurant[] {
  const world = { clock: { now: () => Date.parse("2026-05-13T16:00:00Z") } };
  const call = { world, origin: "", site: "https://example.com" } as unknown as Call;
  const records = restaurantsOf(brand as ConceptCode).map((each) => recordOf(call, each));
  return restaurantList(records as RestaurantRecord[]).map((restaurant, index) => ({
    ...restaurant,
    mapBoxDistance: index ? index * 7 : -1,
  }));
}
