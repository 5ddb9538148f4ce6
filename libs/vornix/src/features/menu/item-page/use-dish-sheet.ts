import { useMenuList } from "../use-menu-list";
import type { ItemPlace } from "./place";

/** A dish is also put together from the menu's cards, and in the cart. */
export type DishSheet = Exclude<ItemPlace, "menu-details">;

/** Whether the guest puts a dish together there, and how they leave it. For an observer. */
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
