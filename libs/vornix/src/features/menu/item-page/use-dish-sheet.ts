import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ItemPlace } from "./place";

/** The sheets in which the guest customizes a dish, to add it or to edit it in the cart. */
export type DishSheet = Exclude<ItemPlace, "menu-details">;

/** Returns whether the sheet is open, and a callback that closes it. Call it in an observer. */
export function useDishSheet(type: DishSheet) {
  const { cartModel, menuListModel } = useMenuList();
  if (type === "edit-cart") {
    return {
      isOpen: Boolean(cartModel.showEditMenuCustomizationModal),
      close: () => cartModel.toggleEditMenuCustomizationModal(false),
    };
  }
  return {
    isOpen: Boolean(menuListModel.showQuickAddMenuCustomizationModal),
    close() {
      menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
      menuListModel.setQuickAddItemData(null);
      menuListModel.setCurrentAddToCartLoadingItemID(null);
    },
  };
}
