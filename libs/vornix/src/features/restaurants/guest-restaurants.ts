import ApiServices from "vornix/api/api-services";
import { fetchDistances } from "vornix/api/miles-by-car";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import { byText } from "vornix/foundation/lists";
import { defaultPlace } from "./default-place";
import type { Restaurant } from "./restaurant";

/** The storage key of the recent restaurants' numbers. */
const recentKey = storageKeys.MY_LOCATIONS;
const isList = (value: unknown): value is string[] => Array.isArray(value);

/**
 * Loads the guest's recent and favourite restaurants, with driving distances. For these, it may ask
 * for the location permission.
 */
export class GuestRestaurants {
  private readonly recentLoads = new LatestRequest();
  private readonly favoriteLoads = new LatestRequest();

  constructor(private readonly store: Restaurant) {}

  async loadRecent() {
    const { platformUtil, user } = this.store.rootStore;
    const isNewest = this.recentLoads.start();
    const favorites = new Set(user.favoriteLocations.map((each) => each.atgRestaurantId));
    const numbers = readJson(await platformUtil.getFromLocalStorage(recentKey), isList);
    if (!numbers) return;
    const restaurants = await this.find(numbers, Errors.GET_RECENT_LOCATION);
    if (!isNewest()) return;
    this.store.recentRestaurants = restaurants.map((restaurant) => ({
      ...restaurant,
      isFavourite: favorites.has(restaurant.atgRestaurantId),
    }));
  }

  async loadFavorites() {
    const isNewest = this.favoriteLoads.start();
    const numbers = this.store.rootStore.user.favoriteLocations.map(
      (each) => each.restaurantNumber,
    );
    const restaurants = await this.find(numbers, Errors.GET_FAVORITED_LOCATION);
    if (!isNewest()) return;
    this.store.favoriteRestaurants = restaurants
      .map((restaurant) => ({ ...restaurant, isFavourite: true }))
      .sort(byText(({ restaurantName }) => restaurantName));
  }

  /** Loads restaurants by number. Rejects with the server's error, or else with `otherwise`. */
  private async find(numbers: (string | number)[], otherwise: Error): Promise<ListedRestaurant[]> {
    const { user } = this.store.rootStore;
    const [failure, restaurants] = await handle(
      ApiServices.Restaurant.getRestaurantByNumbers(numbers.join(",")),
    );
    if (failure) throw ApiServices.Common.checkAndGetErrorDescription(failure) ?? otherwise;

    await ignoreFailure(user.obtainUserGeoCoordinates());
    const position = { ...defaultPlace, ...user.currentUserLocation?.coords };
    const miles = await fetchDistances(position, restaurants);
    return restaurants.map((restaurant) => ({
      ...restaurant,
      mapBoxDistance: miles[restaurant.restaurantNumber],
    }));
  }
}
