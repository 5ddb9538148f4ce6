import { getEnvProps } from "vornix/foundation/environment";
import { type Coordinates, distanceBetweenCoordinates } from "vornix/foundation/location";
import { isComplete, positionOf, toMiles } from "vornix/foundation/ordering/driving-distances";
import type { Config } from "../../config";
import { defaultClient } from "../../default-client";
import type { DistanceMap, RestaurantRecord } from "../../types/restaurant-types";
import { logFailure } from "../log-failure";

/** How far restaurants are from a place: by car as the map service says, or as the crow flies. */

/** Metres and seconds from the first point to each, itself the first; null where no road leads. */
interface DistanceMatrix {
  distances?: (number | null)[][];
  durations?: (number | null)[][];
}

/** What a mile takes in and around towns. */
const minutesPerMile = 2.5;

/** The one setting that all calls of the map service share. */
export const mapServiceToken = () => getEnvProps().APP_MAP_SERVICE_TOKEN;

/** Takes 25 points at most. Null when the map service doesn't say. */
export async function askDistanceMatrix(
  config: Config,
  endpoint: "MAPBOX_DISTANCE" | "MAPBOX_DISTANCE_AND_DURATION",
  coordinates: string,
  approaches: string,
): Promise<DistanceMatrix | null> {
  try {
    const address = config.postfix[endpoint].replace("{coordinates}", encodeURI(coordinates));
    const { data } = await defaultClient.get<DistanceMatrix>(address, {
      params: { approaches, access_token: mapServiceToken() },
    });
    return data;
  } catch (failure) {
    logFailure(failure);
    return null;
  }
}

/** A restaurant that no road leads to keeps its estimate, and never counts as next door. */
export function drivingDistances(
  { distances, durations }: { distances: (number | null)[]; durations: (number | null)[] },
  origin: Coordinates,
  restaurants: RestaurantRecord[],
): DistanceMap {
  const map = localEstimates(origin, restaurants);
  restaurants.forEach(({ restaurantNumber }, index) => {
    const metres = distances[index + 1];
    const seconds = durations[index + 1];
    map[restaurantNumber] = {
      ...map[restaurantNumber],
      ...(typeof metres === "number" && { distance: toMiles(metres) }),
      ...(typeof seconds === "number" && { duration: toTwoDecimals(seconds / 60) }),
    };
  });
  return map;
}

export function localEstimates(
  origin: Partial<Coordinates>,
  restaurants: RestaurantRecord[],
): DistanceMap {
  const map: DistanceMap = {};
  for (const restaurant of restaurants) {
    const place = positionOf(restaurant);
    if (!isComplete(origin) || !isComplete(place)) continue;
    const distance = distanceBetweenCoordinates(origin, place);
    map[restaurant.restaurantNumber] = {
      distance,
      duration: toTwoDecimals(distance * minutesPerMile),
    };
  }
  return map;
}

const toTwoDecimals = (value: number) => Number(value.toFixed(2));
