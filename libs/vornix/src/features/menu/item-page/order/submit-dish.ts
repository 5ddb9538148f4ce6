import type { MenuList } from "vornix/features/ordering/menu-list";
import { askForRestaurant } from "vornix/features/ordering/restaurant/ask-for-restaurant";
import { detailModelOf, type ItemPlace } from "../place";

/**
 * Tries to add the customized dish to the cart, or to save the edited cart row. If a choice is
 * missing, makes the page or sheet scroll to it. If one is sold out, deselects it and says so.
 */
export async function submitDish(menuList: MenuList, place: ItemPlace) {
  const { cartModel, menuListModel } = menuList;
  const model = detailModelOf(menuList, place);
  if (askForRestaurant(menuList)) return;
  const soldOut = model.dropSoldOutOptions();
  model.selectedMenuItemDetail?.markDirty();
  const isIncomplete = Boolean(model.firstInvalidProperty());
  if (isIncomplete) model.setShowValidations(true);
  if (soldOut) {
    const text = `Currently unavailable: ${soldOut}. Please check your choices, and try again.`;
    menuList.appMessages.showError("Item(s) Not Available", text);
  }
  if (isIncomplete || soldOut) return;
  if (cartModel.isOrderTypeGiftCard) {
    cartModel.setGiftCardPresentMessageVisibility(true);
    return;
  }
  const { isUnavailable, isAdvanceOrderingProduct } = model.menuItem;
  if (isUnavailable && !isAdvanceOrderingProduct) return;
  if (place === "edit-cart") await menuList.updateCart();
  else if (place === "quick-add") {
    const from = menuListModel.quickAddItem?.isFrom;
    await menuList.addToCart(undefined, "quick-add", undefined, from);
  } else await menuList.addToCart();
}
