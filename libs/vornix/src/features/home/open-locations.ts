import type { Root } from "vornix/core/root";

/** Opens the search for restaurants, which has no tab if the tab bar contains reservations. */
export function openLocations({ menuList, platformUtil }: Root) {
  const hasTab = !menuList?.menuListModel.bottomTabsContainReservations;
  platformUtil.navigateToRoute(hasTab ? "/Location" : "/LocationsTopTabScreen");
}
