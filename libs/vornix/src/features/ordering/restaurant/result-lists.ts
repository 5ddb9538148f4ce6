import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { inBackground } from "vornix/foundation/guards/in-background";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import type { MenuList } from "../menu-list";
import { searchAround } from "./search-restaurants";

const { NEARBY, FAVORITES, RECENT } = WEB_LOCATION_SEARCH_THREE_TAB_NAMES;
/** Search results older than this are outdated. */
const fiveMinutes = 5 * 60_000;

/** Marks a signed-in guest's favourites in the results. */
export function markFavorites<List extends ListedRestaurant[] | undefined>(
  { rootStore }: MenuList,
  restaurants: List,
): List | ListedRestaurant[] {
  const { isLoggedIn, favoriteLocations } = rootStore.user;
  if (!isLoggedIn) return restaurants;
  const favorites = new Set(favoriteLocations.map(({ atgRestaurantId }) => atgRestaurantId));
  return (restaurants ?? []).map((restaurant) => ({
    ...restaurant,
    isFavourite: favorites.has(restaurant.atgRestaurantId),
  }));
}

/**
 * Returns the list of the open tab. If the results of a search around a place are old, searches
 * again in the background.
 */
export function refreshOldResults(store: MenuList): ListedRestaurant[] {
  const results = store.restaurantSearchResults ?? [];
  const { favoriteRestaurants = [], recentRestaurants = [] } = store.rootStore.restaurant ?? {};
  const tab = store.orderSettingsModel.locationSearchTab;
  const shown =
    { [FAVORITES]: favoriteRestaurants, [RECENT]: recentRestaurants }[tab as number] ?? results;
  const age = Date.now() - (results[0]?.timeAtResponse ?? Date.now());
  if (age >= fiveMinutes && store.locationData) {
    const { coords } = store.locationData;
    inBackground(searchAround(store, coords, store.orderSettingsModel.showUserCurrentLocation));
    if (store.rootStore.user.isLoggedIn) store.restSearchResultsWithIsfavorite(results);
  }
  return shown;
}

export function restaurantsOnMap(store: MenuList): ListedRestaurant[] | undefined {
  const { restaurantSearchResults, locationSearchTab } = store.orderSettingsModel;
  if (!store.fromLocationSearch) return restaurantSearchResults;
  const { favoriteRestaurants = [], recentRestaurants = [] } = store.rootStore.restaurant ?? {};
  if (locationSearchTab === NEARBY) return restaurantSearchResults ?? [];
  if (locationSearchTab === FAVORITES) return favoriteRestaurants;
  if (locationSearchTab === RECENT) return recentRestaurants;
  return store.rootStore.user.isLoggedIn ? [...recentRestaurants, ...favoriteRestaurants] : [];
}
