import { observer } from "mobx-react-lite";
import { useEffect, useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import type { StateGroup } from "../../order-settings/state-groups";
import { HybridMap } from "../map/hybrid-map";
import { GPSButton } from "../panel/gps-button";
import { SliderDesktop } from "../panel/slider-desktop";
import { FoundRestaurants } from "../search/found-restaurants";
import { MapUnderSheet } from "../search/map-under-sheet";

interface PreferredLocationMapProps {
  /** The restaurants that the form takes. It gets its own records of them. */
  sortedLocations: readonly StateGroup[];
  onSelectLocation: (restaurant: ListedRestaurant) => void;
}

/** Chooses a restaurant around a place. */
export const PreferredLocationMap = observer(function PreferredLocationMap(
  props: PreferredLocationMapProps,
) {
  const settings = useMenuList().orderSettingsModel;
  const selection = useSelection(props);
  useFirstSearch();
  if (!useIsMobile()) {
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
      <Text fontSize={17} fontWeight={600} pl={4} pr="56px" py={4} role="heading">
        {settings.isFromContactUsPage ? "Select Location" : "Select Preferred Location"}
      </Text>
      <MapUnderSheet isEmpty={!settings.restaurantSearchResults?.length}>
        <FoundRestaurants {...selection} />
      </MapUnderSheet>
    </Box>
  );
});

function useSelection({ sortedLocations, onSelectLocation }: PreferredLocationMapProps) {
  const offered = useMemo(
    () =>
      new Map(
        sortedLocations.flatMap(({ restaurants }) =>
          restaurants.map((each) => [String(each.restaurantNumber), each] as const),
        ),
      ),
    [sortedLocations],
  );
  const latest = useLatest(onSelectLocation);
  return useMemo(() => {
    const find = ({ restaurantNumber }: ListedRestaurant) => offered.get(String(restaurantNumber));
    return {
      isSelectable: (restaurant: ListedRestaurant) => find(restaurant) !== undefined,
      onSelectLocation: (restaurant: ListedRestaurant) =>
        latest.current(find(restaurant) ?? restaurant),
    };
  }, [offered, latest]);
}

/** Begins around the guest, unless something was found before. */
function useFirstSearch() {
  const { user } = useStore();
  const menuList = useMenuList();
  useEffect(() => {
    const { restaurantSearchResults: found } = menuList.orderSettingsModel;
    const isZipCodeSearched = Boolean(user.joinEclubModel?.zipCode);
    if (found?.length || isZipCodeSearched || !user.foregroundLocationPermissionGranted) return;
    inBackground(menuList.searchRestaurantsWithUserLocation());
  }, [menuList, user]);
}
