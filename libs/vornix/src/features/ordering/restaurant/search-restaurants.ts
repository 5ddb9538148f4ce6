import ApiServices from "vornix/api/api-services";
import { fetchDistances } from "vornix/api/miles-by-car";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Coordinates } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import type { MenuList } from "../menu-list";

export const takesToGoOrders = ({ features }: ListedRestaurant) =>
  Boolean(features?.onlineTogoEnabled);

/**
 * Searches for restaurants around a point. A response is ignored only if a newer one is already
 * stored.
 */
export async function searchAround(store: MenuList, point: Coordinates, withDistances = false) {
  const { orderSettingsModel: settings, menuListModel, fromLocationSearch } = store;
  const { platformUtil } = store.rootStore;
  const sendEvent = (name: string) => platformUtil.dispatchEvent("AnalyticsEvent", name, {});
  if (fromLocationSearch) {
    settings.setNearbyRestaurantRefsToEmpty();
    settings.setIsScrollEnableOnLocationPinClick(false);
    sendEvent("locationSearch");
  }
  const { filterTogo } = settings;
  await showResults(store, async () => {
    const response = await ApiServices.Restaurant.searchRestaurants(
      point.latitude,
      point.longitude,
      menuListModel.searchRestaurantsPageSize,
      store.appAttributes?.configs.restaurant?.radius,
    );
    if (!response.length && fromLocationSearch) sendEvent("locationSearchNoResults");
    const found = withoutComingSoon(store, response).filter(
      (restaurant) => !filterTogo || takesToGoOrders(restaurant),
    );
    store.analyticsModel.dispatchSearchMyLocationEvent(
      [point.latitude, point.longitude],
      found.length,
      found.map(({ restaurantNumber }) => restaurantNumber),
    );
    const results = withDistances ? await byDistance(store, point, found) : found;
    return firstInZipCode(settings.locationSearchString, results);
  });
}

/** Lists all restaurants, and proposes the given restaurant's state in the list of states. */
export async function listAllRestaurants(store: MenuList, restaurantNumber?: string | number) {
  const { orderSettingsModel: settings } = store;
  const listAll = async () => {
    const all = (await ApiServices.Restaurant.getAllRestaurants()) as ListedRestaurant[] | null;
    const restaurants = withoutComingSoon(store, all ?? []);
    if (restaurantNumber) {
      const { stateName, country = "" } =
        restaurants.find((each) => String(each.restaurantNumber) === String(restaurantNumber))
          ?.contactDetail.address ?? {};
      const abroad = t("label.locationsearch.i18nlist", "International Locations");
      const isInUS = ["US", "USA"].includes(country);
      settings.proposeLocationState((isInUS && stateName) || abroad);
    }
    return restaurants;
  };
  await showResults(store, listAll, true);
}

async function showResults(
  store: MenuList,
  search: () => Promise<ListedRestaurant[]>,
  areAll = false,
) {
  const { orderSettingsModel: settings } = store;
  const request = store.searches.start();
  settings.setIsLocationsListLoading(true);
  try {
    const results = await search();
    if (!request.mayStore()) return;
    store.restaurantSearchResults = results;
    store.hasAllRestaurants = areAll;
    if (results.length) settings.activeLocationListIndex = 0;
    store.showSearchThisArea = false;
  } finally {
    if (request.isNewest()) settings.setIsLocationsListLoading(false);
  }
}

/**
 * Leaves out restaurants that haven't opened yet, except in the app and on the site's search page.
 */
function withoutComingSoon(store: MenuList, restaurants: ListedRestaurant[]) {
  if (store.isApp || store.fromLocationSearch) return restaurants;
  return restaurants.filter(({ features }) => !features?.isComingSoon);
}

/**
 * Sorts by the driving distance from the guest, or from the searched point if their position is
 * unknown. Restaurants without a known distance come last.
 */
async function byDistance(store: MenuList, point: Coordinates, restaurants: ListedRestaurant[]) {
  if (!restaurants.length) return restaurants;
  const origin = store.rootStore.user.currentUserLocation?.coords ?? point;
  const miles = await fetchDistances(origin, restaurants);
  const milesTo = ({ mapBoxDistance = Number.MAX_VALUE }: ListedRestaurant) => mapBoxDistance;
  return restaurants
    .map((each) => ({ ...each, mapBoxDistance: miles[each.restaurantNumber] }))
    .sort((a, b) => milesTo(a) - milesTo(b));
}

function firstInZipCode(searchText: string, restaurants: ListedRestaurant[]) {
  const zipCode = /\b\d{5}\b/.exec(searchText)?.[0];
  if (!zipCode) return restaurants;
  const isThere = ({ contactDetail }: ListedRestaurant) =>
    String(contactDetail.address.zipCode) === zipCode;
  return [...restaurants.filter(isThere), ...restaurants.filter((each) => !isThere(each))];
}
