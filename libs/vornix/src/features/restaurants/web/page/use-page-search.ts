import { useEffect } from "react";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/** Searches when the page opens, around the last searched place or the guest. */
export function usePageSearch() {
  const menuList = useMenuList();
  useEffect(() => inBackground(menuList.openLocationSearchModal()), [menuList]);
}
