import { RestaurantsStage } from "../testing/restaurants-stage";
import { LocationByState } from "./location-by-state";
import { LocationDropDown } from "./location-drop-down";

export const Search = () => (
  <RestaurantsStage configs={{ locationSearchByState: "true" }} isScreen>
    <LocationDropDown displayWithoutBanner />
    <LocationByState isFromLocationSearchMobile />
  </RestaurantsStage>
);

export const ForOrder = () => (
  <RestaurantsStage configs={{ locationSearchByState: "true" }} isScreen>
    <LocationDropDown />
    <LocationByState displaySelectOnly />
  </RestaurantsStage>
);

export const PreferredRestaurant = () => (
  <RestaurantsStage configs={{ locationSearchByState: "true" }} isScreen>
    <LocationDropDown />
    <LocationByState displaySelectOnly isFromPreferredLocation />
  </RestaurantsStage>
);
