import ApiServices from "vornix/api/api-services";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { LocationSearchEntry } from "vornix/features/restaurants/order-settings/place-search";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { MenuList } from "../menu-list";

/* The guest's last restaurants and searches for places, stored on the device. */

const restaurantsKey = storageKeys.MY_LOCATIONS;
const searchesKey = storageKeys.RECENT_LOCATION_SEARCH_KEYS;
const mostRestaurants = 3;
const mostSearches = 5;

const isList = (value: unknown): value is (string | number)[] => Array.isArray(value);
const isSearchList = (value: unknown): value is LocationSearchEntry[] =>
  Array.isArray(value) && value.every((entry) => typeof entry.label === "string");

async function readList<T>(
  { rootStore }: MenuList,
  key: string,
  isValid: (value: unknown) => value is T[],
) {
  const [, text] = await handle(rootStore.platformUtil.getFromLocalStorage(key));
  return readJson(text, isValid) ?? [];
}

const writeList = ({ rootStore }: MenuList, key: string, list: unknown[]) =>
  ignoreFailure(rootStore.platformUtil.saveInLocalStorage(key, JSON.stringify(list)));

/** Stores a restaurant as the first of the last three. */
export async function saveRestaurant(store: MenuList, restaurantNumber: string | number) {
  const number = String(restaurantNumber);
  const stored = await readList(store, restaurantsKey, isList);
  const others = stored.map(String).filter((other) => other !== number);
  await writeList(store, restaurantsKey, [number, ...others].slice(0, mostRestaurants));
}

/**
 * Stores a search as the first of the last five. A search that is already stored keeps its place.
 */
export async function saveSearch(store: MenuList, entry: LocationSearchEntry) {
  const stored = await readList(store, searchesKey, isSearchList);
  if (stored.some(({ label }) => label === entry.label)) return;
  const searches = [entry, ...stored].slice(0, mostSearches);
  store.orderSettingsModel.setSavedLocationSearchEntries(searches);
  await writeList(store, searchesKey, searches);
}

export async function loadSearches(store: MenuList) {
  const searches = await readList(store, searchesKey, isSearchList);
  if (searches.length) store.orderSettingsModel.setSavedLocationSearchEntries(searches);
}

/** Opens the list of the guest's last restaurants. */
export async function showSavedRestaurants(store: MenuList) {
  const { orderSettingsModel: settings } = store;
  settings.toggleMyLocationLoading(true);
  if (settings.savedResturants.length < mostRestaurants) {
    const numbers = await readList(store, restaurantsKey, isList);
    const found = await Promise.allSettled(
      numbers.map((number) => ApiServices.Restaurant.getRestaurantDetailsByNumber(number)),
    );
    settings.setSavedRestaurants(
      found.flatMap((each) => (each.status === "fulfilled" && each.value ? each.value : [])),
    );
  }
  settings.toggleMyLocationLoading(false);
  settings.setShowMyLocations(true);
}
