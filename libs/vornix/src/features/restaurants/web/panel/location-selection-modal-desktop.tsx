import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { HybridMap } from "../map/hybrid-map";
import { GPSButton } from "./gps-button";
import { SliderDesktop } from "./slider-desktop";

/** In wide windows the search stands beside the map. */
export const LocationSelectionModalDesktop = () => (
  <HStack flex={1}>
    <SliderDesktop />
    <Box flex={1}>
      <HybridMap />
      <GPSButton />
    </Box>
  </HStack>
);
