import { type Coordinates, distanceBetweenCoordinates } from "vornix/foundation/location";
import type { DistanceMap, RestaurantRecord } from "../../types/restaurant-types";
import { isComplete, positionOf, toMiles } from "./distance-matrix";

/* Driving distances from the map service, or estimates from the straight line. */

const minutesPerMile = 2.5;

/** Returns the map service's distances, or an estimate for a restaurant without a route. */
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
