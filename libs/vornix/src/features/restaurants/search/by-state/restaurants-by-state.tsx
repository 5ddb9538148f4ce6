import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { Text } from "vornix/ui/elements/text";
import { listAllAgain, useOpeningSearch } from "../opening-search";
import { LocationByState, type LocationByStateProps } from "./location-by-state";
import { LocationDropDown } from "./location-drop-down";

/** The restaurants by state, with a field to select one state. */
export const RestaurantsByState = observer(function RestaurantsByState(
  props: LocationByStateProps,
) {
  const { restaurantSearchResults, isLocationsListLoading } = useMenuList().orderSettingsModel;
  const isToLoad = useOpeningSearch();
  return (
    <Box flex={1}>
      <LocationDropDown displayWithoutBanner={!props.displaySelectOnly} isToLoad={isToLoad} />
      {restaurantSearchResults?.length ? (
        <LocationByState {...props} />
      ) : (
        <Center flex={1} px={8} space={4}>
          {isLocationsListLoading || isToLoad ? (
            <Spinner accessibilityLabel="Loading locations lists" size="lg" />
          ) : (
            <NothingLoaded />
          )}
        </Center>
      )}
    </Box>
  );
});

function NothingLoaded() {
  const root = useStore();
  return (
    <>
      <Text color="themeGrey" textAlign="center">
        {t("text.locationsearch.notloaded", "Our restaurants can't be listed right now.")}
      </Text>
      <Button onPress={() => listAllAgain(root)} variant="outline">
        {t("label.locationsearch.tryagain", "TRY AGAIN")}
      </Button>
    </>
  );
}
