import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import type { StateGroup } from "../../order-settings/state-groups";
import type { Selection } from "../../search/list/locations-list";
import { RestaurantFilter } from "../../search/shown-restaurants";
import { HybridMap } from "../map/hybrid-map";
import { GPSButton } from "../panel/gps-button";
import { SliderDesktop } from "../panel/slider-desktop";
import { FoundRestaurants } from "../search/found-restaurants";
import { MapUnderSheet } from "../search/map-under-sheet";
import { PickerHeading } from "./picker-outline";

interface PreferredLocationMapProps {
  /** The restaurants to choose from. By default, all. */
  sortedLocations?: readonly StateGroup[];
  onSelectLocation: (restaurant: ListedRestaurant) => void;
}

/** The picker with a map, which searches around a place. */
export function PreferredLocationMap(props: PreferredLocationMapProps) {
  const { sortedLocations } = props;
  const offered = useMemo(
    () =>
      sortedLocations &&
      new Map(
        sortedLocations.flatMap(({ restaurants }) =>
          restaurants.map((each) => [String(each.restaurantNumber), each] as const),
        ),
      ),
    [sortedLocations],
  );
  const isOffered = useCallback(
    ({ restaurantNumber }: ListedRestaurant) => offered?.has(String(restaurantNumber)) ?? true,
    [offered],
  );
  const latest = useLatest({ ...props, offered });
  const select = useCallback(
    (restaurant: ListedRestaurant) => {
      const { offered, onSelectLocation } = latest.current;
      onSelectLocation(offered?.get(String(restaurant.restaurantNumber)) ?? restaurant);
    },
    [latest],
  );
  useFirstSearch();
  return (
    <RestaurantFilter value={isOffered}>
      <Search onSelectLocation={select} />
    </RestaurantFilter>
  );
}

const Search = observer(function Search(selection: Selection) {
  if (!useIsNarrow()) {
    return (
      <HStack flex={1}>
        <SliderDesktop {...selection} />
        <Box flex={1}>
          <HybridMap interactiveMapProps={{ showSearchThisArea: true }} />
          <GPSButton />
        </Box>
      </HStack>
    );
  }
  return (
    <Box flex={1}>
      <PickerHeading />
      <MapUnderSheet>
        <FoundRestaurants {...selection} />
      </MapUnderSheet>
    </Box>
  );
});

/**
 * Searches around the guest or loads all restaurants, unless there are results or a search is
 * running.
 */
function useFirstSearch() {
  const { user } = useStore();
  const menuList = useMenuList();
  useEffect(() => {
    const { isLocationsListLoading, restaurantSearchResults: found } = menuList.orderSettingsModel;
    const isZipCodeSearched = Boolean(user.joinEclubModel?.zipCode);
    if (found?.length || isLocationsListLoading) return;
    const isAroundGuest = user.foregroundLocationPermissionGranted && !isZipCodeSearched;
    inBackground(
      isAroundGuest ? menuList.searchRestaurantsWithUserLocation() : menuList.getAllRestaurants(),
    );
  }, [menuList, user]);
}
