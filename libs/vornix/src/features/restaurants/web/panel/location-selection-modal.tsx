import { observer } from "mobx-react-lite";
import { useWindowDimensions } from "react-native";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { HybridMap } from "../map/hybrid-map";
import { GPSButton } from "./gps-button";
import { Slider } from "./slider";

/** In narrow windows the map stands above the search, and makes room for the keyboard. */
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
