import type { Root } from "vornix/core/root";

/** Lets the guest choose another restaurant, around the present one. */
export function changeRestaurant(
  { platformUtil, menuList }: Root,
  fromWine: "WINELIST" | "WINELOCKER",
  isPreferredLocationScreen = false,
) {
  const { coordinates } =
    menuList?.orderSettingsModel.currentRestaurant?.contactDetail?.address ?? {};
  platformUtil.navigateToRoute("/PreferredLocation", [
    { name: "fromWine", value: fromWine },
    { name: "isPreferredLocationScreen", value: isPreferredLocationScreen },
    {
      name: "initialRestaurantCoord",
      value: coordinates && { lat: coordinates.latitude, long: coordinates.longitude },
    },
  ]);
}
