import type { Root } from "vornix/core/root";

/**
 * Opens the restaurants. They have a screen of their own if reservations take their place in the
 * tab bar.
 */
export function openLocations({ menuList, platformUtil }: Root) {
  const hasTab = !menuList?.menuListModel.bottomTabsContainReservations;
  platformUtil.navigateToRoute(hasTab ? "/Location" : "/LocationsTopTabScreen");
}
