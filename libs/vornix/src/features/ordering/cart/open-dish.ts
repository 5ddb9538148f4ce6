import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { MenuItemDetail } from "vornix/features/menu/item/menu-item-detail";
import { fetchDish, showDishFailure } from "../menu/load-dish";
import type { MenuList } from "../menu-list";
import { askForRestaurant } from "../restaurant/ask-for-restaurant";
import { openQuickAdd } from "../times/confirm";
import { addFromPage } from "./add-from-page";

async function loadModel(store: MenuList, productId: string, isEdited = false) {
  const model = store.newDish(isEdited);
  const product = await fetchDish(store, productId);
  model.setMenuItemDetailData(new MenuItemDetail(product));
  return { model, product };
}

/** Opens a cart line in the edit sheet, with the guest's choices. */
export async function openLine(store: MenuList, row: CartItemRow) {
  const { cartModel, appMessages } = store;
  cartModel.toggleCartContainerLoader(true);
  try {
    const { model } = await loadModel(store, row.productId, true);
    model.setEditMenuId(row.id);
    model.label = row.label ?? "";
    model.specialInstructions = row.specialInstructions ?? "";
    model.quantity = row.quantity;
    model.setIsItemCourseSwitched(row.defaultCourse !== row.itemCourse);
    if (row.skuId) {
      const chosen = row.selectedProperties.flatMap(({ selectedId, id }) => selectedId ?? id ?? []);
      model.choose(row.skuId, chosen);
    }
    store.menuEditModel = model;
    cartModel.toggleEditMenuCustomizationModal(true);
  } catch {
    appMessages.showError(
      "Error Loading Menu",
      "We couldnot load menu detail at this time. Please try again",
    );
  } finally {
    cartModel.toggleCartContainerLoader(false);
  }
}

/** Adds a simple dish to the cart. For any other dish, opens a sheet. */
export async function quickAdd(
  store: MenuList,
  productId: string,
  isSimpleProduct = false,
  isFrom = "menu-list",
  isRecommended = false,
) {
  let loaded: Awaited<ReturnType<typeof loadModel>>;
  try {
    loaded = await loadModel(store, productId);
  } catch {
    store.menuListModel.setCurrentAddToCartLoadingItemID();
    showDishFailure(store);
    return;
  }
  const { model, product } = loaded;
  model.setIsFromRecommended(isRecommended);
  store.menuQuickAddModel = model;
  const { analyticsModel, menuDetailModel } = store;
  if (!isSimpleProduct) {
    analyticsModel.dispatchDisplayModalEvent(
      "Show quick add",
      "Display the menu item options",
      "ProductDetailsModal",
      product.id,
    );
    await openQuickAdd(store, productId, "quick-add", isFrom);
    return;
  }
  analyticsModel.dispatchTrackableEventForApp("recommendation|add");
  const [size] = product.skus;
  analyticsModel.reportQuickAdd({
    menuType: "quick-add",
    pageType: "Menu Grid",
    primaryCategory: "menu",
    subCategory1: menuDetailModel.category as string,
    productId: product.id,
    productName: product.displayName,
    sku: size?.id,
    basePrice: size?.price?.value,
    currency: "USD",
    recommended: isRecommended,
    reorder: false,
    extra: { "&&events": "event158=1" },
  });
  const type = "quick-add";
  await addFromPage(store, model, { productId, type, isSimpleProduct, isFrom, isRecommended });
}

export async function addRecommended(
  store: MenuList,
  productId: string,
  isSimpleProduct?: boolean,
  isFrom?: string,
) {
  const add = () => addRecommended(store, productId, isSimpleProduct, isFrom);
  if (askForRestaurant(store, add)) return;
  store.menuListModel.setCurrentAddToCartLoadingItemID(productId);
  await store.prePareMenuItemForQuickAdd(productId, isSimpleProduct, isFrom, true);
}
