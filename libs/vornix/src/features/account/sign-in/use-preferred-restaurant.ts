import { useEffect } from "react";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { toPreferredRestaurant } from "vornix/core/account/preferred-restaurant";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";

type FoundRestaurant = Partial<RestaurantRecord>;

const toDegrees = (value: unknown) => {
  const degrees = Number.parseFloat(String(value ?? ""));
  return Number.isNaN(degrees) ? null : degrees;
};

function fillIn({ user }: Root, restaurant: FoundRestaurant) {
  const { signUpModel: form } = user;
  const address = restaurant.contactDetail?.address;
  form.restaurantDetails = {
    ...toPreferredRestaurant(restaurant),
    restaurantState: address?.stateCode ?? "",
  };
  form.restaurantLatitude = toDegrees(address?.coordinates?.latitude);
  form.restaurantLongitude = toDegrees(address?.coordinates?.longitude);
}

/** Finds the restaurant to suggest, if possible one near the guest. */
async function suggestRestaurant(root: Root): Promise<FoundRestaurant | null | undefined> {
  const { menuList, user } = root;
  const settings = menuList?.orderSettingsModel;
  if (!menuList || !settings) return null;
  if (user.foregroundLocationPermissionGranted) {
    if (!user.currentUserLocation) return null;
    await menuList.searchRestaurants(user.currentUserLocation.coords);
    return menuList.restaurantSearchResults?.[0];
  }
  if (settings.currentRestaurant) return settings.currentRestaurant;
  if (!settings.shouldShowLocationSearchByState || settings.restaurantSearchResults) return null;
  await menuList.getAllRestaurants(user.sessionDetails?.restaurantDetails?.restaurantNumber);
  return menuList.restaurantSearchResults?.[0];
}

/**
 * Suggests a restaurant to a new guest. Returns a function that opens the choice of another one.
 */
export function usePreferredRestaurant() {
  const root = useStore();
  useEffect(() => {
    const form = root.user.signUpModel;
    const hasChosen = () => Boolean(form.restaurantDetails.restaurantId);
    if (hasChosen()) return;
    void handle(suggestRestaurant(root)).then(([, restaurant]) => {
      // The guest may have chosen a restaurant in the meantime.
      if (restaurant && !hasChosen()) fillIn(root, restaurant);
    });
  }, [root]);

  async function onRestaurantSelect(number: number | string) {
    const { restaurant, user } = root;
    const { restaurantNum } = user.signUpModel.restaurantDetails;
    if (String(number) === String(restaurantNum)) return;
    const found = await restaurant?.fetchLocationRestaurant(
      user.currentUserLocation,
      number,
      "CREATE_ACCOUNT",
    );
    if (found) fillIn(root, found);
  }

  return () => {
    const { latitude, longitude } =
      root.menuList?.orderSettingsModel?.currentRestaurant?.contactDetail?.address?.coordinates ??
      {};
    const [lat, long] = [toDegrees(latitude), toDegrees(longitude)];
    root.platformUtil.navigateToRoute("/PreferredLocation", [
      { name: "locationScreenHeaderTitle", value: "Select Preferred Location" },
      { name: "onRestaurantSelect", value: onRestaurantSelect },
      {
        name: "initialRestaurantCoord",
        value: lat !== null && long !== null ? { lat, long } : undefined,
      },
      { name: "isPreferredLocationScreen", value: true },
    ]);
  };
}
