import type { Wine } from "vornix/api/types/wine-list-types";
import type { Root } from "vornix/core/root";

export const hasWineList = ({ wineList, menuList }: Root): boolean =>
  Boolean(wineList && menuList?.orderSettingsModel.currentRestaurant);

/** Loads the restaurant's wines for a dish. Uses only the first of the dish's pairing ids. */
export async function loadPairedWines(root: Root, [pairing = ""]: string[]): Promise<Wine[]> {
  const restaurant = root.menuList?.orderSettingsModel.currentRestaurant;
  if (!root.wineList || !restaurant) return [];
  await root.wineList.wineListSelectLocation(restaurant.restaurantNumber);
  return root.wineList.wineListModel.winesObjectForUI?.pairings[pairing] ?? [];
}

/** Opens a wine's page. Keep the order of the params: `WineOfRoute` reads them by position. */
export const openWine = ({ platformUtil }: Root, wine: Wine) =>
  platformUtil.navigateToRoute("/WineDetailsModal", [
    { name: "wine", value: wine },
    { name: "showBottomCTAs", value: "add" },
    { name: "showInfoOnly", value: true },
  ]);
