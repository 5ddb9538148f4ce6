import ApiServices from "vornix/api/api-services";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Position } from "vornix/core/platform-util";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { Restaurant } from "./restaurant";

/** The storage key of the nearest restaurant, and of the position where it was searched. */
const storageKey = storageKeys.NEAREST_REST_INFO2;

interface NearestInfo {
  locationData: Position;
  locationDetail?: RestaurantDetails;
}

const isNearestInfo = (value: unknown): value is NearestInfo =>
  typeof (value as NearestInfo).locationData.coords.latitude === "number";

/**
 * Finds the nearest restaurant for the group's own pages. The app uses `selectNearest` of
 * `features/ordering/restaurant/prepare-restaurant.ts`.
 */
export class NearestRestaurant {
  private readonly searches = new LatestRequest();

  constructor(private readonly store: Restaurant) {}

  /**
   * Sets `detail` to the nearest restaurant. If local storage has one, only restores
   * `locationData`.
   */
  async determine() {
    const { store } = this;
    const { platformUtil, user } = store.rootStore;
    const remembered = readJson(await platformUtil.getFromLocalStorage(storageKey), isNearestInfo);
    if (remembered?.locationDetail) {
      store.locationData = remembered.locationData;
      return;
    }
    store.locationData ??= user.currentUserLocation;
    if (!store.locationData) store.setDefaultLocationDetails();
    await this.search();
  }

  /** Sets `detail` to the nearest restaurant, unless another one is selected meanwhile. */
  async search() {
    const { store } = this;
    const isNewest = this.searches.start();
    const before = store.detail;
    let [failure, found] = await handle(this.searchAround(store.locationData));
    if (failure && isNewest()) {
      store.setDefaultLocationDetails();
      found = await this.searchAround(store.locationData);
    }
    if (!found || !isNewest()) return;

    const info: Partial<NearestInfo> = { locationData: store.locationData ?? undefined };
    if (found.length) {
      const { restaurantNumber } = found[0];
      info.locationDetail =
        await ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber);
      if (!isNewest()) return;
      if (store.detail === before) store.detail = info.locationDetail;
    }
    store.mergeSearchResults(found);
    await store.rootStore.platformUtil.saveInLocalStorage(storageKey, JSON.stringify(info));
  }

  private searchAround(position: Position | null) {
    const { latitude, longitude } = position?.coords ?? {};
    const pageSize = this.store.rootStore.menuList?.menuListModel?.searchRestaurantsPageSize;
    return ApiServices.Restaurant.searchRestaurants(latitude, longitude, pageSize);
  }
}
