import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { WEB_LOCATION_SEARCH_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { Box } from "vornix/ui/elements/box";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { RestaurantsByState } from "../../search/by-state/restaurants-by-state";
import { MyLocations } from "../../search/my-locations/my-locations";
import { LocationSearchTabs } from "./location-search-tabs";

const { NEARBY } = WEB_LOCATION_SEARCH_TAB_NAMES;

/** The search page of brands that list their restaurants by state. */
export const LocationSearchByState = observer(function LocationSearchByState() {
  const { menuListModel, orderSettingsModel: settings } = useMenuList();
  useOwnState();
  return (
    <Box flex={1}>
      {menuListModel.showBgCoverImage && <BrandBackdrop fileName="cover-bg-img" />}
      <LocationSearchTabs />
      {settings.locationSearchTab === NEARBY ? (
        <RestaurantsByState isFromLocationSearchMobile />
      ) : (
        <MyLocations />
      )}
    </Box>
  );
});

/** Once the list has loaded, selects the guest's state if nothing else was chosen. */
function useOwnState() {
  const { user } = useStore();
  const menuList = useMenuList();
  const isLoaded = menuList.hasAllRestaurants;
  useEffect(() => {
    async function openOwnState() {
      const { orderSettingsModel: settings } = menuList;
      const shown = settings.selectedLocationState;
      await user.obtainUserGeoCoordinates();
      // The guest may have chosen a state while the browser asked for the permission.
      if (settings.selectedLocationState === shown) await menuList.setStateBasedOnUserCoords();
    }
    if (isLoaded) inBackground(openOwnState());
  }, [menuList, user, isLoaded]);
}
