import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { PreferredLocationWebProps } from "../search/picker/preferred-location-web";
import { RestaurantPicker } from "./picker/restaurant-picker";

interface PreferredLocationPickerProps extends Partial<PreferredLocationWebProps> {
  /** Called with the chosen restaurant. The caller must close the picker. */
  onSelectLocation: (restaurant: ListedRestaurant) => void;
}

/**
 * The restaurant picker of a page. By default, it is open while the profile's
 * `isChangeLocationModalOpen` is set.
 */
export const PreferredLocationPicker = observer(function PreferredLocationPicker(
  props: PreferredLocationPickerProps,
) {
  const { userProfileModel: profile } = useStore().user;
  const menuList = useMenuList();
  const { orderSettingsModel: settings } = menuList;
  const { isModalOpen: isOpen = profile.isChangeLocationModalOpen } = props;
  useEffect(() => {
    // The picker with a map loads restaurants itself.
    if (!isOpen || !settings.shouldShowLocationSearchByState) return;
    if (settings.restaurantSearchResults?.length || settings.isLocationsListLoading) return;
    inBackground(menuList.getAllRestaurants());
  }, [isOpen, menuList, settings]);
  return (
    <RestaurantPicker
      allStatesList={settings.allSortedLocationsAllowedForPreferredLocation}
      handleSelectedLocationStateChange={(state) =>
        settings.setSelectedLocationStateForPreferredFlow(state)
      }
      isLocationsListLoading={settings.isLocationsListLoading}
      isModalOpen={isOpen}
      onModalClose={() => {
        profile.isChangeLocationModalOpen = false;
      }}
      selectedLocationState={settings.selectedLocationStateForPreferredFlow}
      showAllLocations={settings.shouldShowLocationSearchByState}
      sortedLocations={settings.restaurantsByStateForPreferredLocationFlow}
      {...props}
    />
  );
});
