import { handle } from "../handle";
import { chunkArray } from "../lists";
import type { Coordinates } from "../location";

/** The service that knows the roads: metres from the first point to each, itself the first. */
interface DistanceService {
  getRestaurantDistance(
    coordinates: string,
    approaches: string,
  ): Promise<readonly (number | null | undefined)[] | null | undefined>;
}

interface RestaurantWithPosition {
  restaurantNumber?: string | number | null;
  atgRestaurantId?: string | number | null;
  contactDetail?: { address?: { coordinates?: Partial<Coordinates> | null } | null } | null;
}

type Miles = Record<string, number>;

/** The service takes 25 points at once: the guest's and these. */
export const restaurantsPerRequest = 24;

export const toMiles = (metres: number) => (metres / 1000) * 0.621371;

/**
 * Whole miles by restaurant number: -1 for less than one, 9999 where there is no road. Restaurants
 * whose distance can't be had are left out; it never fails.
 */
export async function fetchDistances(
  service: DistanceService,
  position: Coordinates,
  restaurants: readonly RestaurantWithPosition[],
): Promise<Miles> {
  const distances: Miles = {};
  for (const batch of chunkArray(restaurants ?? [], restaurantsPerRequest)) {
    Object.assign(distances, await fetchDistancesAPI(service, position, batch));
  }
  return distances;
}

export async function fetchDistancesAPI(
  service: DistanceService,
  position: Coordinates,
  restaurants: readonly RestaurantWithPosition[],
): Promise<Miles> {
  const question = matrixQuestion([position, ...restaurants.map(positionOf)]);
  if (!question) return {};
  const { coordinates, approaches } = question;
  const [, metres] = await handle(service.getRestaurantDistance(coordinates, approaches));
  if (!metres) return {};
  return Object.fromEntries(
    restaurants.map(({ restaurantNumber }, index) => {
      const distance = metres[index + 1];
      return [restaurantNumber, distance == null ? 9999 : Math.floor(toMiles(distance)) || -1];
    }),
  );
}

/** The exact miles to one restaurant, by its `atgRestaurantId`; an empty record on failure. */
export async function fetchDistanceFromRestuarant(
  service: DistanceService,
  position: Coordinates | null | undefined,
  restaurant: RestaurantWithPosition,
): Promise<Miles> {
  const question = matrixQuestion([position, positionOf(restaurant)]);
  if (!question) return {};
  const [, metres] = await handle(service.getRestaurantDistance(question.coordinates, "curb;"));
  const distance = metres?.[1];
  return distance == null ? {} : { [String(restaurant.atgRestaurantId)]: toMiles(distance) };
}

/**
 * Asks for the way from the first point to each, to be reached on the side where the car drives;
 * null when a place is unknown.
 */
export function matrixQuestion(points: (Partial<Coordinates> | null | undefined)[]) {
  if (!points.every(isComplete)) return null;
  return {
    coordinates: points.map(toText).join(";"),
    approaches: points.map(() => "curb").join(";"),
  };
}

export const positionOf = (restaurant: RestaurantWithPosition) =>
  restaurant.contactDetail?.address?.coordinates;

export const isComplete = (point: Partial<Coordinates> | null | undefined): point is Coordinates =>
  point?.latitude != null && point.longitude != null;

const toText = ({ latitude, longitude }: Coordinates) =>
  `${String(longitude).trim()},${String(latitude).trim()}`;
