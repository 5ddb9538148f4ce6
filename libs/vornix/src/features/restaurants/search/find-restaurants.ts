import { errorMessageOf } from "vornix/api/errors/first-error";
import type { Root } from "vornix/core/root";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { positionAt, shortestText } from "vornix/features/ordering/restaurant/search-places";
import { ERROR_STRINGS } from "vornix/foundation/error-texts";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import type { Coordinates } from "vornix/foundation/location";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import type { LocationSearchEntry } from "../order-settings/place-search";

const { NEARBY } = WEB_LOCATION_SEARCH_THREE_TAB_NAMES;

/** Cancels `findGuest` if the guest searches elsewhere before their position is known. */
const latestSearch = new LatestRequest();

function storeOf({ menuList }: Root): MenuList {
  if (!menuList) throw new Error("The search needs the menu's store");
  return menuList;
}

export async function reportIfSearchFails({ appMessages }: Root, search: Promise<unknown>) {
  const [failure] = await handle(search);
  if (!failure) return;
  const words = errorMessageOf(failure) || "Please try again.";
  appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, words);
}

function forgetPlace({ orderSettingsModel: settings }: MenuList) {
  settings.locationSearchLabel = "";
  settings.locationSearchString = "";
  settings.closeSearchMode();
}

export function searchAt(root: Root, place: Coordinates, withDistances = false) {
  return reportIfSearchFails(root, storeOf(root).searchRestaurants(place, withDistances));
}

/**
 * Searches around the guest's last known position. Returns false without a position or the location
 * permission.
 */
export function searchAroundGuest(root: Root): boolean {
  const store = storeOf(root);
  const { currentUserLocation, foregroundLocationPermissionGranted } = root.user;
  if (!foregroundLocationPermissionGranted || !currentUserLocation) return false;
  store.setLocationData(currentUserLocation);
  forgetPlace(store);
  void searchAt(root, currentUserLocation.coords, true);
  return true;
}

/**
 * Searches around the guest's position. If the location permission is missing, asks for it instead.
 */
export async function findGuest(root: Root) {
  const { user } = root;
  const settings = storeOf(root).orderSettingsModel;
  const isNewest = latestSearch.start();
  if (!user.foregroundLocationPermissionGranted) {
    user._promptForLocationPermissions = true;
    return;
  }
  const { locationSearchString: text, locationSearchTab: tab } = settings;
  if (!user.currentUserLocation) await user.obtainUserGeoCoordinates();
  const hasMovedOn = settings.locationSearchString !== text || settings.locationSearchTab !== tab;
  if (!isNewest() || hasMovedOn) return;
  settings.showUserCurrentLocation = true;
  if (searchAroundGuest(root)) settings.setLocationSearchTab(NEARBY);
  else showPositionUnknown(root);
}

export const showPositionUnknown = ({ appMessages }: Root) =>
  appMessages.showError(
    t("text.locationsearch.nolocation.title", "We can't find you right now"),
    t(
      "text.locationsearch.nolocation.body",
      "Your phone doesn't know where it is. Search by city, state or zip code instead.",
    ),
  );

export function searchOnMap(root: Root, place: Coordinates) {
  latestSearch.start();
  const store = storeOf(root);
  const { orderSettingsModel: settings } = store;
  settings.showUserCurrentLocation = false;
  store.setLocationData(positionAt(place));
  forgetPlace(store);
  settings.setLocationSearchTab(NEARBY);
  void searchAt(root, place);
}

export function searchTyped(root: Root) {
  const store = storeOf(root);
  const { orderSettingsModel: settings } = store;
  const text = settings.locationSearchString.trim();
  settings.closeSearchMode();
  // The list stays as it is, so it keeps its title, too.
  if (text.length < shortestText) return;
  latestSearch.start();
  settings.showYouAreHere = false;
  settings.showUserCurrentLocation = false;
  settings.locationSearchLabel = text;
  settings.setLocationSearchTab(NEARBY);
  void reportIfSearchFails(root, store.searchRestaurantsUsingText(text));
}

/** Searches around a suggested place, or one of an earlier search. */
export function searchEntry(root: Root, entry: LocationSearchEntry) {
  latestSearch.start();
  const store = storeOf(root);
  const { orderSettingsModel: settings } = store;
  const { searchString, label, lat, long } = entry;
  const place = { latitude: Number(lat), longitude: Number(long) };
  settings.showYouAreHere = false;
  settings.showUserCurrentLocation = false;
  settings.locationSearchString = searchString;
  settings.locationSearchLabel = label;
  settings.closeSearchMode();
  void store.saveRecentLocationSearchEntry(entry);
  settings.searchedLocationDetail = { ...entry, label: searchString };
  store.setLocationData(positionAt(place));
  settings.setLocationSearchTab(NEARBY);
  void searchAt(root, place);
}
