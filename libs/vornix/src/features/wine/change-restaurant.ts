import type { Root } from "vornix/core/root";

/** Opens the choice of another restaurant. */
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
