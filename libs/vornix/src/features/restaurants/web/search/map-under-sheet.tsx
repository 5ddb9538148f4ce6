import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { SearchCurrentLocationIcon } from "../../search/map/search-current-location-icon";
import { useShownRestaurants } from "../../search/shown-restaurants";
import { HybridMap } from "../map/hybrid-map";
import { lowSheet } from "./low-sheet";
import { PlaceField } from "./place-field";
import { searchAroundGuest } from "./search-around-guest";
import { SnapSheet } from "./snap-sheet";

interface MapUnderSheetProps {
  /** Shown between the field and the map. */
  banner?: ReactNode;
  sheetHeader?: ReactNode;
  /** Closes the sheet, because something covers the page. */
  isCovered?: boolean;
  children: ReactNode;
}

const LONG = 4;

/** The search for narrow windows: the field, the map, and the restaurants in a sheet over it. */
export const MapUnderSheet = observer(function MapUnderSheet(props: MapUnderSheetProps) {
  const { banner, sheetHeader, isCovered, children } = props;
  const root = useStore();
  const { orderSettingsModel: settings } = useMenuList();
  const {
    addressSuggestions: response,
    isLocationsListLoading,
    restaurantSearchResults,
  } = settings;
  const isEmpty = useShownRestaurants().length === 0;
  // While a search runs, the sheet has the heights for results.
  const hasFoundNone = isEmpty && restaurantSearchResults && !isLocationsListLoading;
  const window = useWindowDimensions();
  const [isTyping, setIsTyping] = useState(false);
  const suggestions = response && "features" in response ? response.features.length : 0;

  const heights = () => {
    if (isCovered) return [0];
    if (isTyping && suggestions > LONG) return [20];
    return hasFoundNone ? [60] : [lowSheet, 60];
  };
  return (
    <Box flex={1}>
      <Box bg="role.card" p={3} zIndex={60}>
        <PlaceField onToggle={setIsTyping} />
      </Box>
      {banner}
      <Box style={{ height: window.height / 2 }}>
        <HybridMap />
        {!isTyping && root.user.foregroundLocationPermissionGranted && (
          <Box left={3} position="absolute" top={3}>
            <TrackComp dataLinkInfo="search current location | location search">
              <SearchCurrentLocationIcon onPress={() => void searchAroundGuest(root)} />
            </TrackComp>
          </Box>
        )}
      </Box>
      <SnapSheet header={sheetHeader} heights={heights()}>
        {children}
      </SnapSheet>
    </Box>
  );
});
