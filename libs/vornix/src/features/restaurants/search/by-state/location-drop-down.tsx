import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { NewLocationsBanner } from "../empty/new-locations-banner";
import { StateSelect } from "./state-select";

interface LocationDropDownProps {
  /** In the app's search itself, whose tabs say already what it is for. */
  displayWithoutBanner?: boolean;
  /** The states are about to load. A choice that was open until then would lose the guest's press. */
  isToLoad?: boolean;
}

/** The state whose restaurants `LocationByState` lists. */
export const LocationDropDown = observer(function LocationDropDown(props: LocationDropDownProps) {
  const settings = useMenuList().orderSettingsModel;
  const isPhoneApp = useIsPhoneApp();
  const isInSearch = isPhoneApp
    ? Boolean(props.displayWithoutBanner)
    : settings.isFromLocationSearchPage;
  return (
    <>
      <Box
        bg={isInSearch ? "allLocationsLsBg" : "allLocationsSelectBgMobile"}
        borderBottomWidth={1}
        borderColor={isInSearch ? "lsAllLocationsSelectBorder" : "allLocationsSelectBorderColor"}
        px={5}
        py={4}
      >
        {!isInSearch && (
          <>
            <Text variant="allLocationsSelectHeading">Find a Restaurant</Text>
            <Text mb={2} mt={2} variant="allLocationsSelectText">
              Select State
            </Text>
          </>
        )}
        <Box variant="selectLocationDropDownBox">
          <StateSelect
            accessibilityLabel="Select State"
            borderColor="role.line"
            borderWidth={1}
            allStatesKey="label.locationsearch.dropdown.title"
            isDisabled={props.isToLoad || settings.isLocationsListLoading}
            onChange={(state) => settings.setSelectedLocationState(state)}
            placeholder="Select State*"
            radiusSlot="locationDropdownRadius"
            stateNames={
              isPhoneApp || isInSearch
                ? settings.allSortedLocations
                : settings.allSortedLocationWithoutBellisklocations
            }
            value={settings.selectedLocationState}
          />
        </Box>
      </Box>
      {isInSearch && <NewLocationsBanner />}
    </>
  );
});
