import type { Root } from "vornix/core/root";
import { reportIfSearchFails, showPositionUnknown } from "../../search/find-restaurants";

/** Searches around the guest. Shows an error if their position is unknown. */
export async function searchAroundGuest(root: Root) {
  const { menuList, user } = root;
  if (!menuList) return;
  await reportIfSearchFails(root, menuList.searchRestaurantsWithUserLocation());
  menuList.orderSettingsModel.closeSearchMode();
  menuList.orderSettingsModel.locationSearchLabel = "";
  if (!user.currentUserLocation) showPositionUnknown(root);
}
