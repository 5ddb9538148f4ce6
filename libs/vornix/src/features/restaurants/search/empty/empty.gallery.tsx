import { RestaurantsStage } from "../testing/restaurants-stage";
import { LocationInfographic, LocationInfographicLogin } from "./location-infographic";
import { NoRestaurants } from "./no-restaurants";

export const Login = () => (
  <RestaurantsStage isScreen>
    <LocationInfographicLogin primaryButtonText="LOG IN" />
  </RestaurantsStage>
);

export const Recent = () => (
  <RestaurantsStage isScreen>
    <LocationInfographic bodyData="Your Recent Location(s) would show up here for easy access." />
  </RestaurantsStage>
);

export const BeforeSearch = () => (
  <RestaurantsStage
    isScreen
    prepare={({ user }) => {
      user.foreGroundLocationPermissions = null;
    }}
  >
    <NoRestaurants />
  </RestaurantsStage>
);

export const NothingFound = () => (
  <RestaurantsStage
    isScreen
    prepare={({ menuList }) => {
      if (menuList) menuList.orderSettingsModel.locationSearchString = "Honolulu";
    }}
  >
    <NoRestaurants locationLabel="Honolulu" />
  </RestaurantsStage>
);
