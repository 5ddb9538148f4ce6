import { useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { type Coordinates, readPoint } from "vornix/foundation/location";
import { whenIdle } from "vornix/foundation/timing";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { reportIfSearchFails, searchAroundGuest, searchAt } from "./find-restaurants";

/** The place to search around if the guest has typed none and their position is unknown. */
type Fallback = { latitude?: unknown; longitude?: unknown } | undefined;

function listAll(root: Root) {
  const { menuList, user } = root;
  if (!menuList || menuList.hasAllRestaurants) return;
  const ofSession = user.sessionDetails?.restaurantDetails?.restaurantNumber;
  void reportIfSearchFails(root, menuList.getAllRestaurants(ofSession));
}

function searchAgain(root: Root, fallback: Fallback) {
  const settings = root.menuList?.orderSettingsModel;
  if (!settings) return;
  const { restaurantSearchResults: found = [] } = settings;
  if (found.length) {
    // The search at the app's start loads no distances, so it is repeated here.
    const isOfStart = !settings.locationSearchString && !settings.locationSearchLabel;
    const hasWays = found.some(({ mapBoxDistance }) => mapBoxDistance !== undefined);
    if (isOfStart && settings.showUserCurrentLocation && !hasWays) searchAroundGuest(root);
    return;
  }
  if (!settings.currentRestaurantId) return;
  const { locationSearchString: text, locationSearchLabel: title } = settings;
  const typed = text ? root.menuList?.locationData?.coords : undefined;
  // The guest has searched for a place that doesn't exist.
  if (text && title && !typed) return;
  if (!typed && searchAroundGuest(root)) return;
  const { latitude, longitude } = readPoint(typed ?? fallback);
  if (latitude === undefined || longitude === undefined) return;
  if (!typed) settings.locationSearchLabel = "";
  const place: Coordinates = { latitude, longitude };
  void searchAt(root, place);
}

/**
 * Starts the restaurant search of a screen. Returns true while the first request for all
 * restaurants still has to be sent. The caller must be an observer.
 */
export function useOpeningSearch(fallback?: Fallback) {
  const root = useStore();
  const settings = root.menuList?.orderSettingsModel;
  const isByState = settings?.shouldShowLocationSearchByState ?? false;
  const isAsking = root.user.promptForLocationPermissions;
  const isFocused = useIsFocusedHook();
  const [isToBegin, setIsToBegin] = useState(true);
  // Another search may replace the list of all restaurants while the screen is open.
  const isIncomplete = isByState && !root.menuList?.hasAllRestaurants;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer to the location prompt starts a new search
  useEffect(() => {
    if (!isFocused) return;
    return whenIdle(() => {
      if (isByState) listAll(root);
      else searchAgain(root, fallback ?? coordinatesOfRestaurant(root));
      setIsToBegin(false);
    });
  }, [root, settings, isByState, isIncomplete, isFocused, isAsking]);
  return isIncomplete && isToBegin;
}

const coordinatesOfRestaurant = ({ menuList }: Root) =>
  menuList?.orderSettingsModel.currentRestaurant?.contactDetail.address.coordinates;

export const listAllAgain = listAll;
