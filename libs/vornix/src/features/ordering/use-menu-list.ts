import { useStore } from "vornix/core/use-store";
import type { MenuList } from "./menu-list";

/** Returns the menu's store. Throws on pages without one. */
export function useMenuList(): MenuList {
  const { menuList } = useStore();
  if (!menuList) throw new Error("This widget needs the menu's store");
  return menuList;
}
