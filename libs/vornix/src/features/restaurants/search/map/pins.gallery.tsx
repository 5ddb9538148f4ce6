import { HStack } from "vornix/ui/elements/stack";
import { RestaurantsStage } from "../testing/restaurants-stage";
import { FavouriteLocationMarker, MapBluePin, MapLocationMarker, MyLocationMarker } from "./pins";
import { SearchCurrentLocationIcon } from "./search-current-location-icon";

export const Pins = () => (
  <RestaurantsStage>
    <HStack flexWrap="wrap" gap="24px" p={5}>
      <MapLocationMarker index={3} />
      <MapLocationMarker active index={12} isClosed />
      <FavouriteLocationMarker index={3} />
      <FavouriteLocationMarker active index={3} />
      <MyLocationMarker />
      <MapBluePin />
      <SearchCurrentLocationIcon onPress={() => {}} />
    </HStack>
  </RestaurantsStage>
);
