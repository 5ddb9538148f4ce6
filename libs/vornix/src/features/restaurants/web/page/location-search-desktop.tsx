import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { SearchCurrentLocation } from "../../search/box/location-search-results";
import { LocationSearchThreeTabs } from "../../search/box/location-search-three-tabs";
import { NewLocationsBanner } from "../../search/empty/new-locations-banner";
import { SearchCurrentLocationIcon } from "../../search/map/search-current-location-icon";
import { HybridMap } from "../map/hybrid-map";
import { PlaceField } from "../search/place-field";
import { searchAroundGuest } from "../search/search-around-guest";
import { OpenTab } from "./open-tab";
import { usePageSearch } from "./use-page-search";

const { NEARBY } = WEB_LOCATION_SEARCH_THREE_TAB_NAMES;

/** The search page for wide windows, with the restaurants beside the map. */
export const LocationSearchDesktop = observer(function LocationSearchDesktop() {
  const root = useStore();
  const { orderSettingsModel } = useMenuList();
  const isPlaceKnown = root.user.foregroundLocationPermissionGranted;
  const searchHere = () => void searchAroundGuest(root);
  usePageSearch();
  return (
    <HStack flex={1}>
      <Box bg="role.card" width="440px">
        <Box p={5} space={3} zIndex={100}>
          <Title />
          <PlaceField />
        </Box>
        <NewLocationsBanner />
        <LocationSearchThreeTabs />
        {isPlaceKnown && orderSettingsModel.locationSearchTab === NEARBY && (
          <SearchCurrentLocation onSearchCurrentLocation={searchHere} />
        )}
        <Box flex={1}>
          <OpenTab />
        </Box>
      </Box>
      <Box flex={1}>
        <HybridMap />
        {isPlaceKnown && (
          <Box bottom={40} position="absolute" right={7}>
            <TrackComp dataLinkInfo="search current location | location search">
              <SearchCurrentLocationIcon onPress={searchHere} />
            </TrackComp>
          </Box>
        )}
      </Box>
    </HStack>
  );
});

const Title = observer(function Title() {
  const { menuListModel, orderSettingsModel: settings } = useMenuList();
  const isForEverybody = menuListModel.isDefaultMenuSupported && !settings.currentRestaurantId;
  const subtitle = isForEverybody ? "" : t("text.locationsearch.findrestaurant.subtitle", "");
  return (
    <Box width="347px">
      <Text aria-level={1} role="heading" variant="locationSearchHeading">
        {t("text.locationsearch.findrestaurant.title", "Find a Restaurant")}
      </Text>
      {subtitle ? (
        <Text color="locationSearchSubTitle" fontSize={13} fontWeight={300}>
          {subtitle}
        </Text>
      ) : null}
    </Box>
  );
});
