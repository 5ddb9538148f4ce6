import { useEffect } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Once a restaurant is chosen, continues to add the dish that the guest tried to add before. Call
 * it in an observer.
 */
export function usePendingAdd() {
  const menuList = useMenuList();
  const { menuListModel, restaurantId } = menuList;
  useEffect(() => {
    const { isDefaultMenuSupported, itemSelectedForAdding: item } = menuListModel;
    if (!isDefaultMenuSupported || !restaurantId || !item) return;
    menuListModel.setItemSelectedForAdding();
    menuListModel.setCurrentAddToCartLoadingItemID(item.id);
    inBackground(
      menuList.prePareMenuItemForQuickAdd(item.id, item.simpleproduct, "menu-list", false),
    );
  }, [menuList, menuListModel, restaurantId]);
}
