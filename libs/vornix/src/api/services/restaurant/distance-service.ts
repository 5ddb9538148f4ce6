import { chunkArray } from "vornix/foundation/lists";
import type { Coordinates } from "vornix/foundation/location";
import type { DistanceMap, RestaurantRecord } from "../../types/restaurant-types";
import { Service } from "../service";
import {
  askDistanceMatrix,
  coordinatesOf,
  drivingDistances,
  localEstimates,
  matrixPoints,
} from "./driving-distances";

/** Together with the origin they make the 25 points that the map service takes. */
const restaurantsPerQuestion = 24;

/** How far restaurants are by car. */
export abstract class DistanceService extends Service {
  /** Estimates stand in when the map service says nothing at all. */
  async fetchDistancesAndDurations(
    origin: Coordinates,
    restaurants: RestaurantRecord[],
  ): Promise<DistanceMap> {
    const distances: DistanceMap = {};
    for (const batch of chunkArray(restaurants.filter(coordinatesOf), restaurantsPerQuestion)) {
      Object.assign(distances, await this.fetchDistancesandDurationsAPI(origin, batch));
    }
    return Object.keys(distances).length > 0 ? distances : localEstimates(origin, restaurants);
  }

  /** The distances of one question to the map service; none when it fails. */
  async fetchDistancesandDurationsAPI(
    origin: Coordinates,
    restaurants: RestaurantRecord[],
  ): Promise<DistanceMap> {
    const { coordinates, approaches } = matrixPoints(origin, restaurants);
    const rows = await this.getRestaurantDistanceandDuration(coordinates, approaches);
    const { distances, durations } = rows;
    return distances && durations
      ? drivingDistances({ distances, durations }, origin, restaurants)
      : {};
  }

  async getRestaurantDistanceandDuration(coordinates: string, approaches: string) {
    const matrix = await askDistanceMatrix(
      this.client.config,
      "MAPBOX_DISTANCE_AND_DURATION",
      coordinates,
      approaches,
    );
    return {
      distances: matrix?.distances?.[0] ?? null,
      durations: matrix?.durations?.[0] ?? null,
    };
  }

  getLocalDistanceAndDurations = localEstimates;
}
