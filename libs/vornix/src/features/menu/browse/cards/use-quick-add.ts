import { useCallback } from "react";
import { askForRestaurant } from "vornix/features/menu/ask-for-restaurant";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { AddHandler } from "./card-props";

/** Returns a callback for the add buttons of dishes' cards. */
export function useQuickAdd(): AddHandler {
  const menuList = useMenuList();
  return useCallback(
    (isSimpleProduct, id) => {
      const { cartModel, menuListModel } = menuList;
      if (askForRestaurant(menuList)) {
        if (!menuList.isApp) {
          menuListModel.setItemSelectedForAdding({ id, simpleproduct: isSimpleProduct });
        }
        return;
      }
      if (cartModel.isOrderTypeGiftCard) {
        cartModel.setGiftCardPresentMessageVisibility(true);
      } else {
        menuListModel.setCurrentAddToCartLoadingItemID(id);
        inBackground(menuList.prePareMenuItemForQuickAdd(id, isSimpleProduct, "menu-list", false));
      }
    },
    [menuList],
  );
}
