import { useEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { type Coordinates, readPoint } from "vornix/foundation/location";
import { whenIdle } from "vornix/foundation/timing";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { searchAroundGuest, searchAt, tellFailure } from "./find-restaurants";

/** Where the search begins when nobody knows where the guest is. */
type Fallback = { latitude?: unknown; longitude?: unknown } | undefined;

/** Lists all restaurants, unless that is what the last search did. */
function listAll(root: Root) {
  const { menuList, user } = root;
  if (!menuList || menuList.hasAllRestaurants) return;
  const ofSession = user.sessionDetails?.restaurantDetails?.restaurantNumber;
  void tellFailure(root, menuList.getAllRestaurants(ofSession));
}

/** Searches anew where the guest left off; who has never searched begins with the field. */
function searchAgain(root: Root, fallback: Fallback) {
  const settings = root.menuList?.orderSettingsModel;
  if (!settings) return;
  const { restaurantSearchResults: found = [] } = settings;
  if (found.length) {
    // The app's start looks for the nearest one without asking for the ways. The order may still be
    // on its way there.
    const isOfStart = !settings.locationSearchString && !settings.locationSearchLabel;
    const hasWays = found.some(({ mapBoxDistance }) => mapBoxDistance !== undefined);
    if (isOfStart && settings.showUserCurrentLocation && !hasWays) searchAroundGuest(root);
    return;
  }
  if (!settings.currentRestaurantId) return;
  const typed = settings.locationSearchString ? root.menuList?.locationData?.coords : undefined;
  if (!typed && searchAroundGuest(root)) return;
  const { latitude, longitude } = readPoint(typed ?? fallback);
  if (latitude === undefined || longitude === undefined) return;
  const place: Coordinates = { latitude, longitude };
  void searchAt(root, place);
}

/**
 * Finds restaurants for a screen that opens, once it stands still. It looks again when the guest has
 * said whether the app may know where they are. The component around it must be an observer.
 * Tells whether it is still to begin to list all.
 */
export function useOpeningSearch(fallback?: Fallback) {
  const root = useStore();
  const settings = root.menuList?.orderSettingsModel;
  const isByState = settings?.shouldShowLocationSearchByState ?? false;
  const isAsking = root.user.promptForLocationPermissions;
  const isFocused = useIsFocusedHook();
  const [isToBegin, setIsToBegin] = useState(true);
  // Another search may replace the list of all while it is open.
  const isIncomplete = isByState && !root.menuList?.hasAllRestaurants;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the guest's answer brings a new search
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

/** For the guest to try again. */
export const listAllAgain = listAll;
