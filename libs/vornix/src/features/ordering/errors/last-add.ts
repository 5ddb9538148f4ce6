import type { MenuList } from "../menu-list";
import type { FailedChange } from "./cart-errors";

/** Assumes that the last added or reordered dish is the one that failed. */
export const lastAdd = (store: MenuList, isReorder: boolean): FailedChange =>
  isReorder ? lastReorder(store) : lastDish(store);

function lastReorder(store: MenuList): FailedChange {
  const { orderHistoryModel } = store;
  const { orderId, itemId } = orderHistoryModel.currentOrderDetails ?? {};
  if (!orderId || !itemId) return {};
  return {
    productId: orderHistoryModel.getRequiredAddToCartData(orderId, itemId)?.productId,
    tryAgain: () => store.reOrderAddToCart(orderId, itemId),
  };
}

function lastDish(store: MenuList): FailedChange {
  const { quickAddItem } = store.menuListModel;
  if (!quickAddItem) return {};
  const { productId, type, isSimpleProduct, isFrom, isRecommended } = quickAddItem;
  return {
    productId: productId || store.getModelFromType(type).menuItem.id,
    tryAgain: () => store.addToCart(productId, type, isSimpleProduct, isFrom, isRecommended),
  };
}
