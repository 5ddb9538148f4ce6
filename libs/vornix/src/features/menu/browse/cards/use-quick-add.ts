import { useCallback } from "react";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { askForRestaurant } from "vornix/features/ordering/restaurant/ask-for-restaurant";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { AddHandler } from "./card-props";

async function quickAdd(menuList: MenuList, id: string, isSimpleProduct?: boolean) {
  const { cartModel, isApp, menuListModel } = menuList;
  // The site's menu page continues with `itemSelectedForAdding` instead.
  const next = isApp ? () => quickAdd(menuList, id, isSimpleProduct) : undefined;
  if (askForRestaurant(menuList, next)) {
    if (!isApp) menuListModel.setItemSelectedForAdding({ id, simpleproduct: isSimpleProduct });
  } else if (cartModel.isOrderTypeGiftCard) {
    cartModel.setGiftCardPresentMessageVisibility(true);
  } else {
    menuListModel.setCurrentAddToCartLoadingItemID(id);
    await menuList.prePareMenuItemForQuickAdd(id, isSimpleProduct, "menu-list", false);
  }
}

/** Returns a callback for the add buttons of dishes' cards. */
export function useQuickAdd(): AddHandler {
  const menuList = useMenuList();
  return useCallback(
    (isSimpleProduct, id) => inBackground(quickAdd(menuList, id, isSimpleProduct)),
    [menuList],
  );
}
