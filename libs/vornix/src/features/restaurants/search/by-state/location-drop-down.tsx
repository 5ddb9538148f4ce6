import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { NewLocationsBanner } from "../empty/new-locations-banner";
import { StateField } from "./state-field";

interface LocationDropDownProps {
  /** Hides the heading above the field in the app. */
  displayWithoutBanner?: boolean;
  /** Disables the field. */
  isToLoad?: boolean;
}

/** The select field for the state whose restaurants `LocationByState` lists. */
export const LocationDropDown = observer(function LocationDropDown(props: LocationDropDownProps) {
  const settings = useMenuList().orderSettingsModel;
  const isPhoneApp = useIsPhoneApp();
  const isInSearch = isPhoneApp
    ? Boolean(props.displayWithoutBanner)
    : settings.isFromLocationSearchPage;
  return (
    <>
      <StateField
        isDisabled={props.isToLoad || settings.isLocationsListLoading}
        isInSearch={isInSearch}
        onChange={(state) => settings.setSelectedLocationState(state)}
        stateNames={
          isPhoneApp || isInSearch
            ? settings.allSortedLocations
            : settings.allSortedLocationWithoutBellisklocations
        }
        value={settings.selectedLocationState}
      >
        {!isInSearch && (
          <>
            <Text variant="allLocationsSelectHeading">Find a Restaurant</Text>
            <Text mb={2} mt={2} variant="allLocationsSelectText">
              Select State
            </Text>
          </>
        )}
      </StateField>
      {isInSearch && <NewLocationsBanner />}
    </>
  );
});
