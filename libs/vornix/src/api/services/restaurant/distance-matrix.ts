import { getEnvProps } from "vornix/foundation/environment";
import type { Coordinates } from "vornix/foundation/location";
import type { Config } from "../../config";
import { defaultClient } from "../../default-client";
import { logFailure } from "../log-failure";

/**
 * Metres and seconds from the first point to each point, including itself. Null if there is no
 * route.
 */
interface DistanceMatrix {
  distances?: (number | null)[][];
  durations?: (number | null)[][];
}

export interface RestaurantOnMap {
  contactDetail?: { address?: { coordinates?: Partial<Coordinates> | null } | null } | null;
}

/** The map service accepts 25 points at once: the guest's position and these restaurants. */
export const restaurantsPerRequest = 24;

export const mapServiceToken = () => getEnvProps().APP_MAP_SERVICE_TOKEN;

/**
 * Loads the distances from the first point to all points. Resolves with null if the map service
 * fails.
 */
export async function fetchDistanceMatrix(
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

export const toMiles = (metres: number) => (metres / 1000) * 0.621371;

/**
 * Returns null if a position is unknown. With "curb", the car arrives on the restaurant's side of
 * the road.
 */
export function matrixQuery(points: (Partial<Coordinates> | null | undefined)[]) {
  if (!points.every(isComplete)) return null;
  return {
    coordinates: points.map(toText).join(";"),
    approaches: points.map(() => "curb").join(";"),
  };
}

export const positionOf = (restaurant: RestaurantOnMap) =>
  restaurant.contactDetail?.address?.coordinates;

export const isComplete = (point: Partial<Coordinates> | null | undefined): point is Coordinates =>
  point?.latitude != null && point.longitude != null;

const toText = ({ latitude, longitude }: Coordinates) =>
  `${String(longitude).trim()},${String(latitude).trim()}`;
