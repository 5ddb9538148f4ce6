import type { Wine } from "vornix/api/types/wine-list-types";
import type { Root } from "vornix/core/root";

/** The brand has a wine list, and the guest a restaurant whose wines it can name. */
export const knowsWines = ({ wineList, menuList }: Root): boolean =>
  Boolean(wineList && menuList?.orderSettingsModel.currentRestaurant);

/** The wines of the restaurant that go with a dish. Of its pairings the first one counts. */
export async function loadPairedWines(root: Root, [pairing = ""]: string[]): Promise<Wine[]> {
  const restaurant = root.menuList?.orderSettingsModel.currentRestaurant;
  if (!root.wineList || !restaurant) return [];
  await root.wineList.wineListSelectLocation(restaurant.restaurantNumber);
  return root.wineList.wineListModel.winesObjectForUI?.pairings[pairing] ?? [];
}

/** The page of a wine reads these by position. */
export const openWine = ({ platformUtil }: Root, wine: Wine) =>
  platformUtil.navigateToRoute("/WineDetailsModal", [
    { name: "wine", value: wine },
    { name: "showBottomCTAs", value: "add" },
    { name: "showInfoOnly", value: true },
  ]);
