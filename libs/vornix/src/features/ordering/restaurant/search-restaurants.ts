import ApiServices from "vornix/api/api-services";
import { fetchDistances } from "vornix/api/miles-by-car";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Coordinates } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import type { MenuList } from "../menu-list";

export const takesToGoOrders = ({ features }: ListedRestaurant) =>
  Boolean(features?.onlineTogoEnabled);

/** Callers read the results when their search ends, so an answer is dropped only for a newer one. */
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
    const answer = await ApiServices.Restaurant.searchRestaurants(
      point.latitude,
      point.longitude,
      menuListModel.searchRestaurantsPageSize,
      store.appAttributes?.configs.restaurant?.radius,
    );
    if (!answer.length && fromLocationSearch) sendEvent("locationSearchNoResults");
    const found = withoutComingSoon(store, answer).filter(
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

/** The state of the given restaurant is the one that the list by states opens at. */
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
    settings.setRestaurantSearchResultsData(restaurants);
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

/** The web site shows restaurants that aren't open yet only to those who search for them. */
function withoutComingSoon(store: MenuList, restaurants: ListedRestaurant[]) {
  if (store.isApp || store.fromLocationSearch) return restaurants;
  return restaurants.filter(({ features }) => !features?.isComingSoon);
}

/** By road from the guest, or else from the place searched around. Unknown ways come last. */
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
