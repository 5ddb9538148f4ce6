import type { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import type { MenuList } from "../menu-list";
import { askToConfirm } from "../times/confirm";
import { addDish } from "./add-dish";
import { dishOnPage } from "./add-request";

/** The parameters of `addToCart`. */
interface AddFromPage {
  productId?: string;
  /** "menu-details" for the dish whose page is open, otherwise "quick-add". */
  type?: string;
  isSimpleProduct?: boolean;
  isFrom?: string;
  isRecommended?: boolean;
}

/** Adds the model's dish to the cart, or shows what the guest must do first. */
export async function addFromPage(
  store: MenuList,
  model: MenuDetailModel,
  add: AddFromPage,
  dish = dishOnPage(model),
) {
  const { cartModel, menuListModel, orderSettingsModel } = store;
  const { productId = "", type = "menu-details", isSimpleProduct = false } = add;
  const { isFrom = "menu-list", isRecommended } = add;
  menuListModel.setQuickAddItemData({ productId, type, isSimpleProduct, isFrom, isRecommended });
  const endProgress = () => {
    menuListModel.setCurrentAddToCartLoadingItemID();
    cartModel.setIsAddToCartLoading(false);
  };
  if (!isSimpleProduct && type === "quick-add" && productId) {
    menuListModel.toggleShowQuickAddMenuCustomizationModal(true);
    endProgress();
    const { menuItem, menuItemSku } = model;
    const { analyticsModel } = store;
    analyticsModel.dispatchProductDetailsModalEvent(
      type,
      menuItem.id,
      menuItemSku.code,
      menuItem.name,
      false,
    );
    return;
  }
  if (!dish || !model.isValid) {
    const text = dish ? "You forgot to add customizations" : "Please Make a Selection.";
    store.appMessages.showError("Error", text);
    endProgress();
    return;
  }
  if (!productId) cartModel.setIsAddToCartLoading(true);
  if (!orderSettingsModel.locationTimeConfirmed) {
    // The guest can change the restaurant first, and the page then reloads the dish.
    await askToConfirm(store, () => addFromPage(store, model, add, dish));
  } else if (cartModel.isOrderTypeGiftCard) {
    cartModel.setGiftCardPresentMessageVisibility(true);
  } else {
    const isUpsell = isFrom === "upsell-recommendation";
    await addDish(
      store,
      {
        ...dish,
        fromPage: type === "menu-details" ? "menu-detail" : "menu",
        addedFrom: offeredAt(store, dish.productId, isFrom),
        isRecommended: model.isFromRecommended,
      },
      { showsMessage: !isUpsell, checksOut: isUpsell },
    );
  }
  endProgress();
}

function offeredAt({ menuListModel }: MenuList, productId: string, isFrom: string) {
  if (menuListModel.route === "recommendations") return "guest-favourites";
  return menuListModel.isItemSuggested(productId) ? "suggested-menu" : isFrom;
}
