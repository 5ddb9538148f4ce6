import type { MenuList } from "vornix/features/ordering/menu-list";

export async function saveChosenTime(menuList: MenuList) {
  menuList.timeModel.syncAsapSelectionData();
  await menuList.setOrderPickupTime();
  menuList.orderSettingsModel.showTimeSidebar = false;
}
