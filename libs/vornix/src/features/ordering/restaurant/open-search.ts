import { Logger } from "vornix/foundation/logger";
import type { MenuList } from "../menu-list";
import { positionAt } from "./search-places";
import { searchAround } from "./search-restaurants";

export async function openRestaurantSearch(store: MenuList) {
  const { analyticsModel, fromLocationSearch, orderSettingsModel: settings } = store;
  const { user } = store.rootStore;
  try {
    if (!fromLocationSearch) {
      settings.showRestaurantSearchModal = true;
      analyticsModel.dispatchDisplayModalEvent(
        "Show location search",
        "Display the location search modal",
        "LocationSearchModal",
      );
    }
    if (settings.shouldShowLocationSearchByState) return;
    await user.obtainUserGeoCoordinates();
    const { searchedLocationDetail: place } = settings;
    if (!store.isApp && place) {
      settings.locationSearchStringWithoutSearchMode = place.searchString;
      const position = positionAt({ latitude: Number(place.lat), longitude: Number(place.long) });
      store.setLocationData(position);
      await searchAround(store, position.coords);
      return;
    }
    if (!user.currentUserLocation) return;
    const { coords } = user.currentUserLocation;
    store.setLocationData(user.currentUserLocation);
    if (fromLocationSearch) {
      settings.showYouAreHere = true;
      await searchAround(store, coords);
    } else {
      analyticsModel.dispatchLocationSearchModalEvent(coords);
      await searchAround(store, coords);
    }
  } catch (failure) {
    Logger.log(failure);
  }
}
