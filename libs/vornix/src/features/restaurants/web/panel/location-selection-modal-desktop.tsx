import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { HybridMap } from "../map/hybrid-map";
import { GPSButton } from "./gps-button";
import { SliderDesktop } from "./slider-desktop";

/** The panel's content in wide windows, with the search beside the map. */
export const LocationSelectionModalDesktop = () => (
  <HStack flex={1}>
    <SliderDesktop />
    <Box flex={1}>
      <HybridMap />
      <GPSButton />
    </Box>
  </HStack>
);
