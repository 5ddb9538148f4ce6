import ApiServices from "vornix/api/api-services";
import type { Position } from "vornix/core/platform-util";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import type { Coordinates } from "vornix/foundation/location";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import type { MenuList } from "../menu-list";
import { saveSearch } from "./saved-places";
import { searchAround } from "./search-restaurants";

/** The length of the shortest text that is searched for. */
export const shortestText = 3;
const shortestAddress = 4;

/** Converts a point to the format of the guest's own position. */
export const positionAt = ({ latitude, longitude }: Coordinates): Position => ({
  coords: { latitude, longitude },
});

/** Searches for restaurants around the place that the guest typed. */
export async function searchByText(store: MenuList, text: string) {
  if (text.length < shortestText) return;
  const { orderSettingsModel: settings } = store;
  const request = store.searches.start();
  settings.setIsLocationsListLoading(true);
  const [failure, response] = await handle(findPlaces(text));
  if (!request.isNewest()) return;
  const [place] = response ? featuresOf(response) : [];
  if (!place) {
    settings.setIsLocationsListLoading(false);
    if (failure) throw failure;
    request.mayStore();
    store.restaurantSearchResults = [];
    store._locationData = null;
    store.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "locationSearchNoResults", {});
    return;
  }
  const [longitude, latitude] = place.center;
  const entry = { searchString: text, label: text, lat: latitude, long: longitude };
  void saveSearch(store, entry);
  settings.searchedLocationDetail = entry;
  store.setLocationData(positionAt({ latitude, longitude }));
  await searchAround(store, { latitude, longitude });
}

export async function suggestPlaces(store: MenuList, text: string) {
  if (text.length < shortestAddress) return;
  const { orderSettingsModel: settings, fromLocationSearch } = store;
  const { user } = store.rootStore;
  const isNewest = store.suggestions.start();
  settings.setIsSearchResultLoading(true);
  const ofRestaurant = settings.currentRestaurant?.contactDetail.address.coordinates;
  const near = fromLocationSearch && ofRestaurant ? ofRestaurant : store.locationData?.coords;
  const suggestions = await ApiServices.Location.getMapboxPlaceSuggestions(
    null,
    text,
    store.appAttributes?.currentConceptCode,
    user.foregroundLocationPermissionGranted,
    false,
    near && { lat: near.latitude, lng: near.longitude },
    fromLocationSearch,
  );
  if (!isNewest()) return;
  settings.setAddressSuggestionsData(suggestions);
  settings.setIsSearchResultLoading(false);
}

/** In the list of states, proposes the one where the guest is. */
export async function chooseOwnState(store: MenuList) {
  const { orderSettingsModel: settings } = store;
  const position = store.rootStore.user.currentUserLocation;
  if (settings.currentRestaurantId || !position) return;
  const { latitude, longitude } = position.coords;
  const shown = settings.selectedLocationState;
  const [place] = featuresOf(await store.getStateBasedOnCoords(latitude, longitude));
  // The guest may have selected another state meanwhile.
  if (settings.selectedLocationState !== shown) return;
  const region = place?.context
    ?.findLast(({ id }) => id.includes("region."))
    ?.text.trim()
    .toLowerCase();
  // The list needs its own spelling of the state's name.
  const group = settings.allRests.find(({ state }) => state.toLowerCase() === region);
  if (group) settings.proposeLocationState(group.state);
}

export const findPlaces = (text: string) =>
  ApiServices.Location.getMapboxPlaceSuggestionsUsingText(null, text);

const featuresOf = (response: Awaited<ReturnType<typeof findPlaces>>) =>
  "features" in response ? response.features : [];

export async function searchAroundGuest(store: MenuList) {
  const { orderSettingsModel: settings } = store;
  const { user } = store.rootStore;
  settings.locationSearchString = "";
  settings.searchedLocationDetail = null;
  if (store.fromLocationSearch || store.fromEclub) settings.showYouAreHere = true;
  store.showSearchThisArea = false;
  await user.obtainUserGeoCoordinates();
  if (user.currentUserLocation) {
    store.setLocationData(user.currentUserLocation);
    inBackground(searchAround(store, user.currentUserLocation.coords));
  }
  settings.setLocationSearchTab(WEB_LOCATION_SEARCH_THREE_TAB_NAMES.NEARBY);
}

/** Searches again: around the same point if the search field has a text, else around the guest. */
export async function searchAgain(store: MenuList) {
  const { orderSettingsModel: settings, locationData } = store;
  const { user } = store.rootStore;
  if (settings.locationSearchString) {
    if (locationData) await searchAround(store, locationData.coords);
    return;
  }
  if (!user.foregroundLocationPermissionGranted || !user.currentUserLocation) return;
  store.setLocationData(user.currentUserLocation);
  settings.locationSearchLabel = "";
  settings.locationSearchString = "";
  await searchAround(store, user.currentUserLocation.coords);
}
