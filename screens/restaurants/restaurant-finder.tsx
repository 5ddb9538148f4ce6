import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { RestaurantsByState } from "vornix/features/restaurants/search/by-state/restaurants-by-state";
import { LocationAccessPrompt } from "vornix/features/restaurants/search/location-access-prompt";
import { useOpeningSearch } from "vornix/features/restaurants/search/opening-search";
import { useShownRestaurants } from "vornix/features/restaurants/search/shown-restaurants";
import { ShownTab } from "vornix/features/restaurants/search/tabs/shown-tab";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { MapWithList } from "./map-with-list";

interface RestaurantFinderProps {
  /** Adds the tabs of the restaurant search. */
  hasTabs?: boolean;
  /** "WINELIST" if the restaurant is chosen for its wine list. */
  fromWine?: string;
}

/** The search for a restaurant, on a map or by state. */
export const RestaurantFinder = observer(function RestaurantFinder(props: RestaurantFinderProps) {
  const { shouldShowLocationSearchByState } = useMenuList().orderSettingsModel;
  return (
    <Box flex={1}>
      <LocationAccessPrompt />
      {shouldShowLocationSearchByState ? (
        <RestaurantsByState fromWine={props.fromWine} isFromLocationSearchMobile />
      ) : (
        <OnMap {...props} />
      )}
    </Box>
  );
});

const OnMap = observer(function OnMap({ fromWine, hasTabs }: RestaurantFinderProps) {
  const settings = useMenuList().orderSettingsModel;
  useOpeningSearch();
  useEffect(() => {
    if (!hasTabs) settings.setLocationSearchTab(WEB_LOCATION_SEARCH_THREE_TAB_NAMES.NEARBY);
  }, [settings, hasTabs]);
  return (
    <MapWithList
      hasTabs={hasTabs}
      list={(scrolling) => <ShownTab fromWine={fromWine} {...scrolling} />}
      restaurants={useShownRestaurants()}
    />
  );
});
