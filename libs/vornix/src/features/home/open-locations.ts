import type { Root } from "vornix/core/root";

/**
 * Leads to the restaurants. Where reservations have taken their tab, they stand on a screen beside
 * the wine locker; brands without one have only the picker.
 */
export function openLocations({ menuList, platformUtil, isWineLockerAvailable }: Root) {
  const hasTab = !menuList?.menuListModel.bottomTabsContainReservations;
  const path = isWineLockerAvailable ? "/LocationsTopTabScreen" : "/PreferredLocation";
  platformUtil.navigateToRoute(hasTab ? "/Location" : path);
}
