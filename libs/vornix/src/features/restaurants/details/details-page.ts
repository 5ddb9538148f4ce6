import ApiServices from "vornix/api/api-services";
import { errorMessageOf } from "vornix/api/errors/first-error";
import { fetchDistanceFromRestuarant } from "vornix/api/miles-by-car";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Position } from "vornix/core/platform-util";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { Restaurant } from "../restaurant";
import { knownRestaurant } from "./known-restaurant";

type Targeters = typeof ApiServices.Restaurant.getTargetersForCurrentRestaurant;

/** The longest wait for the advertisements, in milliseconds. */
const maxWait = { app: 300, site: 2000 };

const isNumeric = (restaurantNumber: string) => /^\d+$/.test(restaurantNumber);

/** Loads a restaurant's page. If two pages load at once, only the later one counts. */
export class DetailsPage {
  private readonly loads = new LatestRequest();
  private readonly targeterLoads = new LatestRequest();
  private readonly awaitedTargeters = new LatestRequest();

  constructor(private readonly store: Restaurant) {}

  /**
   * Leaves the page if the restaurant can't be shown. Resolves to null then, for an invalid number,
   * or if another page has started to load.
   */
  async open(position: Position | null | undefined, restaurantNumber: string, isSilent: boolean) {
    const { store } = this;
    const isNewest = this.loads.start();
    if (!isSilent) store.loading = true;
    try {
      return await this.load(position, restaurantNumber, isNewest);
    } catch (failure) {
      const words = errorMessageOf(failure) || "Please try again.";
      store.rootStore.appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, words);
      throw failure;
    } finally {
      if (isNewest()) store.loading = false;
    }
  }

  private async load(
    position: Position | null | undefined,
    restaurantNumber: string,
    isNewest: () => boolean,
  ): Promise<RestaurantDetails | null> {
    const { store } = this;
    const { platformUtil } = store.rootStore;
    const model = store.restaurantDetailModel;
    if (!isNumeric(restaurantNumber)) return null;
    const page = platformUtil.navHistory()?.key;
    const known = store.isApp ? knownRestaurant(store.rootStore, restaurantNumber) : null;
    if (store.isApp) {
      model.selectedRestaurantInLocation = known;
    }
    void this.awaitTargeters(restaurantNumber);
    const [failure, restaurant] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
    );
    if (!isNewest()) return null;

    if (store.isApp) {
      // Keep showing the data that was already loaded.
      if (failure && known) return known;
      if (!restaurant?.features?.locationDetailEnabled) {
        // Don't go back if the guest has already left the page.
        if (platformUtil.navHistory()?.key === page) platformUtil.goBack();
        return null;
      }
    } else if (failure) {
      store.handleFetchRestaurantError();
      return null;
    }
    if (restaurant) model.selectedRestaurantInLocation = restaurant;
    const miles = await fetchDistanceFromRestuarant(position?.coords, restaurant);
    if (!isNewest()) return null;
    const shown = { ...restaurant, mapBoxDistance: miles[String(restaurant.atgRestaurantId)] };
    model.selectedRestaurantInLocation = shown;
    return shown;
  }

  /** Loads the advertisements, for which the page waits at most `maxWait`. */
  private async awaitTargeters(restaurantNumber: string) {
    const { isApp, restaurantDetailModel: model } = this.store;
    const isNewest = this.awaitedTargeters.start();
    model.setTargeters();
    model.areTargetersAwaited = true;
    const request = this.store.fetchTargetter(restaurantNumber, isApp);
    await ignoreFailure(withinTime(request, isApp ? maxWait.app : maxWait.site));
    if (isNewest()) model.areTargetersAwaited = false;
  }

  /** Returns a restaurant for a form. The open page doesn't change. */
  async lookUp(restaurantNumber: string): Promise<RestaurantDetails | null> {
    if (!isNumeric(restaurantNumber)) return null;
    const [, restaurant] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
    );
    const isShown = !this.store.isApp || restaurant?.features?.locationDetailEnabled;
    return (isShown && restaurant) || null;
  }

  async loadTargeters(...query: Parameters<Targeters>) {
    const isNewest = this.targeterLoads.start();
    const [, response] = await handle(
      ApiServices.Restaurant.getTargetersForCurrentRestaurant(...query),
    );
    if (isNewest()) this.store.restaurantDetailModel.setTargeters(response);
  }
}
