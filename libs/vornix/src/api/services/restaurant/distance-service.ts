import { chunkArray } from "vornix/foundation/lists";
import type { Coordinates } from "vornix/foundation/location";
import type { DistanceMap, RestaurantRecord } from "../../types/restaurant-types";
import { Service } from "../service";
import {
  fetchDistanceMatrix,
  isComplete,
  matrixQuery,
  positionOf,
  restaurantsPerRequest,
} from "./distance-matrix";
import { drivingDistances, localEstimates } from "./driving-distances";

/** Driving distances to restaurants. */
export abstract class DistanceService extends Service {
  /** Returns estimates if no request to the map service succeeds. */
  async fetchDistancesAndDurations(
    origin: Coordinates,
    restaurants: RestaurantRecord[],
  ): Promise<DistanceMap> {
    const distances: DistanceMap = {};
    const located = restaurants.filter((restaurant) => isComplete(positionOf(restaurant)));
    for (const batch of chunkArray(located, restaurantsPerRequest)) {
      Object.assign(distances, await this.fetchDistancesandDurationsAPI(origin, batch));
    }
    return Object.keys(distances).length > 0 ? distances : localEstimates(origin, restaurants);
  }

  /** Returns the distances for a single request, or `{}` if it fails. */
  async fetchDistancesandDurationsAPI(
    origin: Coordinates,
    restaurants: RestaurantRecord[],
  ): Promise<DistanceMap> {
    const question = matrixQuery([origin, ...restaurants.map(positionOf)]);
    if (!question) return {};
    const { coordinates, approaches } = question;
    const rows = await this.getRestaurantDistanceandDuration(coordinates, approaches);
    const { distances, durations } = rows;
    return distances && durations
      ? drivingDistances({ distances, durations }, origin, restaurants)
      : {};
  }

  async getRestaurantDistanceandDuration(coordinates: string, approaches: string) {
    const matrix = await fetchDistanceMatrix(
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
