import { handle } from "vornix/foundation/handle";
import { chunkArray } from "vornix/foundation/lists";
import type { Coordinates } from "vornix/foundation/location";
import ApiServices from "./api-services";
import {
  matrixQuery,
  positionOf,
  type RestaurantOnMap,
  restaurantsPerRequest,
  toMiles,
} from "./services/restaurant/distance-matrix";

interface Restaurant extends RestaurantOnMap {
  restaurantNumber?: string | number | null;
  atgRestaurantId?: string | number | null;
}

type Miles = Record<string, number>;

/**
 * Returns whole miles by restaurant number: -1 for less than one mile, 9999 if there is no route.
 * Restaurants whose distance is unknown are missing.
 */
export async function fetchDistances(
  position: Coordinates,
  restaurants: readonly Restaurant[],
): Promise<Miles> {
  const distances: Miles = {};
  for (const batch of chunkArray(restaurants ?? [], restaurantsPerRequest)) {
    Object.assign(distances, await fetchDistancesAPI(position, batch));
  }
  return distances;
}

export async function fetchDistancesAPI(
  position: Coordinates,
  restaurants: readonly Restaurant[],
): Promise<Miles> {
  const question = matrixQuery([position, ...restaurants.map(positionOf)]);
  if (!question) return {};
  const { coordinates, approaches } = question;
  const [, metres] = await handle(
    ApiServices.Location.getRestaurantDistance(coordinates, approaches),
  );
  if (!metres) return {};
  return Object.fromEntries(
    restaurants.map(({ restaurantNumber }, index) => {
      const distance = metres[index + 1];
      return [restaurantNumber, distance == null ? 9999 : Math.floor(toMiles(distance)) || -1];
    }),
  );
}

/**
 * Returns the exact miles to one restaurant by its `atgRestaurantId`, or `{}` if they are unknown.
 */
export async function fetchDistanceFromRestuarant(
  position: Coordinates | null | undefined,
  restaurant: Restaurant,
): Promise<Miles> {
  const question = matrixQuery([position, positionOf(restaurant)]);
  if (!question) return {};
  const [, metres] = await handle(
    ApiServices.Location.getRestaurantDistance(question.coordinates, "curb;"),
  );
  const distance = metres?.[1];
  return distance == null ? {} : { [String(restaurant.atgRestaurantId)]: toMiles(distance) };
}
