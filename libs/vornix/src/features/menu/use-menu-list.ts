import { useStore } from "vornix/core/use-store";
import type { MenuList } from "vornix/features/ordering/menu-list";

/** The menu's store, for widgets that only show once it stands: the app makes it at its start. */
export function useMenuList(): MenuList {
  const { menuList } = useStore();
  if (!menuList) throw new Error("This widget needs the menu's store");
  return menuList;
}
