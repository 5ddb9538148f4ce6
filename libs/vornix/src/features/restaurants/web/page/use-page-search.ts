import { useEffect } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/** Starts a search when the page opens. */
export function usePageSearch() {
  const menuList = useMenuList();
  useEffect(() => inBackground(menuList.openLocationSearchModal()), [menuList]);
}
