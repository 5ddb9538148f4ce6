import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * When the page opens, asks for the guest's position. Then searches around the last searched place
 * or the guest, if known.
 */
export function usePageSearch() {
  const menuList = useMenuList();
  useEffect(() => inBackground(menuList.openLocationSearchModal()), [menuList]);
}
