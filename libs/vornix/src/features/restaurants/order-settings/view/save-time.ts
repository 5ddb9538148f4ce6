import type { MenuList } from "vornix/features/ordering/menu-list";

/** Saves the time that the guest has chosen. If the server rejects it, the store shows a dialog. */
export async function saveChosenTime(menuList: MenuList) {
  menuList.timeModel.syncAsapSelectionData();
  await menuList.setOrderPickupTime();
  menuList.orderSettingsModel.showTimeSidebar = false;
}
