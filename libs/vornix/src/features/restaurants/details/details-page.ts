import ApiServices from "vornix/api/api-services";
import { wordsIn } from "vornix/api/errors/first-error";
import { fetchDistanceFromRestuarant } from "vornix/api/miles-by-car";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Position } from "vornix/core/platform-util";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { withinTime } from "vornix/foundation/timing";
import type { Restaurant } from "../restaurant";
import { knownRestaurant } from "./known-restaurant";

type Targeters = typeof ApiServices.Restaurant.getTargetersForCurrentRestaurant;

/** In the app not longer than a screen takes to come in. The site's page asks for all at once. */
const patience = { app: 300, site: 2000 };

const isNumeric = (restaurantNumber: string) => /^\d+$/.test(restaurantNumber);

/** Loads what the page of a restaurant shows; of two pages opened, the later one counts. */
export class DetailsPage {
  private readonly loads = new LatestRequest();
  private readonly targeterLoads = new LatestRequest();
  private readonly awaitedTargeters = new LatestRequest();

  constructor(private readonly store: Restaurant) {}

  /** Null for a restaurant that can't be shown; the app then leaves the page. */
  async open(position: Position | null | undefined, restaurantNumber: string, isSilent: boolean) {
    const { store } = this;
    const isNewest = this.loads.start();
    if (!isSilent) store.loading = true;
    try {
      return await this.load(position, restaurantNumber, isNewest);
    } catch (failure) {
      const words = wordsIn(failure) || "Please try again.";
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
      // The former one would show again as if nothing were on its way.
      model.selectedRestaurantInLocation = known;
    }
    void this.awaitTargeters(restaurantNumber);
    const [failure, restaurant] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
    );
    if (!isNewest()) return null;

    if (store.isApp) {
      // What the guest sees already is better than nothing.
      if (failure && known) return known;
      if (!restaurant?.features?.locationDetailEnabled) {
        // A guest who has left the page already stays where they are.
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

  /** They stand above the rest, so the page gives them a moment to come before it shows itself. */
  private async awaitTargeters(restaurantNumber: string) {
    const { isApp, restaurantDetailModel: model } = this.store;
    const isNewest = this.awaitedTargeters.start();
    model.setTargeters();
    model.areTargetersAwaited = true;
    const answer = this.store.fetchTargetter(restaurantNumber, isApp);
    await handle(withinTime(answer, isApp ? patience.app : patience.site));
    if (isNewest()) model.areTargetersAwaited = false;
  }

  /** Finds a restaurant for a form, and leaves every page as it is. */
  async lookUp(restaurantNumber: string): Promise<RestaurantDetails | null> {
    if (!isNumeric(restaurantNumber)) return null;
    const [, restaurant] = await handle(
      ApiServices.Restaurant.getRestaurantDetailsByNumber(restaurantNumber),
    );
    const isShown = !this.store.isApp || restaurant?.features?.locationDetailEnabled;
    return (isShown && restaurant) || null;
  }

  /** What the group advertises at the restaurant; nothing when that can't be had. */
  async loadTargeters(...query: Parameters<Targeters>) {
    const isNewest = this.targeterLoads.start();
    const [, answer] = await handle(
      ApiServices.Restaurant.getTargetersForCurrentRestaurant(...query),
    );
    if (isNewest()) this.store.restaurantDetailModel.setTargeters(answer);
  }
}
