import type { MenuList } from "vornix/features/ordering/menu-list";

/** Gives the order the time that the guest has chosen; a refusal has its own dialog. */
export async function saveChosenTime(menuList: MenuList) {
  menuList.timeModel.syncAsapSelectionData();
  await menuList.setOrderPickupTime();
  menuList.orderSettingsModel.showTimeSidebar = false;
}
