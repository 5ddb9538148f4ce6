import type { Root } from "vornix/core/root";

/** Leads to the restaurants, which stand on a screen of their own where reservations have their tab. */
export function openLocations({ menuList, platformUtil }: Root) {
  const hasTab = !menuList?.menuListModel.bottomTabsContainReservations;
  platformUtil.navigateToRoute(hasTab ? "/Location" : "/LocationsTopTabScreen");
}
