import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { HybridMap } from "../map/hybrid-map";
import { GPSButton } from "./gps-button";
import { Slider } from "./slider";

/** The panel's content in narrow windows, with the search below the map. */
export const LocationSelectionModal = observer(function LocationSelectionModal() {
  const { height } = useWindowDimensions();
  const { isMapVisibleOnMobileSearch: isMapShown } = useMenuList().orderSettingsModel;
  return (
    <Box flex={1}>
      {isMapShown && (
        <Box style={{ height: Math.floor(height / 3) }}>
          <HybridMap />
          <GPSButton />
        </Box>
      )}
      <Slider />
    </Box>
  );
});
