import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { CartResponse } from "vornix/api/types/order-types";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { showCartError } from "../errors/cart-errors";
import type { MenuList } from "../menu-list";
import { addDish } from "./add-dish";
import { forgetUnclearAdd, forgetUnclearAddIfSeen } from "./add-once";
import { type DishToAdd, dishOnPage, lineFields } from "./add-request";
import { keepOrder, readCart, tokenOf } from "./keep-order";

type ChangedLine = Omit<DishToAdd, "fromPage" | "addedFrom"> & { commerceId: string };

const dishOf = (row: CartItemRow) => ({
  productId: row.productId,
  skuId: row.skuId,
  selectedIds: row.selectedProperties.flatMap(({ selectedId }) => selectedId ?? []),
  quantity: row.quantity,
  instructions: row.specialInstructions,
  guestName: row.label,
});

/** Sends a change of the order, and shows the updated cart. */
async function change(store: MenuList, send: (token: string | null) => Promise<CartResponse>) {
  const token = await tokenOf(store);
  return store.orderChanges.next(async () => {
    const [failure, response] = await handle(send(token));
    if (response?.order) {
      keepOrder(store, response.order);
      return response;
    }
    // Reloads the cart, because only the response may have been lost.
    await ignoreFailure(readCart(store));
    throw failure ?? new Error("No order in the answer");
  });
}

/** Saves the line that is open in the edit sheet. */
export async function saveEditedLine(store: MenuList) {
  const { menuEditModel: model } = store;
  const { editMenuId: commerceId } = model;
  const dish = dishOnPage(model);
  if (!dish || !commerceId || !model.isValid) {
    store.appMessages.showError("Error", "You forgot to add customizations");
    return;
  }
  await changeLine(store, { ...dish, commerceId });
}

/** Moves a dish to its other course. */
export async function switchCourse(store: MenuList, row: CartItemRow) {
  const { itemCourse, defaultCourse, alternateCourse } = row;
  store.cartModel.toggleCartContainerLoader(true);
  await changeLine(store, {
    ...dishOf(row),
    course: itemCourse === defaultCourse ? alternateCourse : defaultCourse,
    commerceId: row.id,
  });
  store.cartModel.toggleCartContainerLoader(false);
}

async function changeLine(store: MenuList, { commerceId, ...line }: ChangedLine) {
  const { cartModel, rootStore, analyticsModel } = store;
  cartModel.setIsAddToCartLoading(true);
  forgetUnclearAdd(store, line);
  const [failure, response] = await handle(
    change(store, (token) => {
      const { orderID } = rootStore.common;
      return ApiServices.Cart.updateItem(token, {
        ...lineFields(line),
        orderId: orderID,
        commerceId,
      });
    }),
  );
  if (failure) {
    cartModel.setIsAddToCartLoading(false);
    const tryAgain = () => changeLine(store, { commerceId, ...line });
    inBackground(showCartError(store, failure, { productId: line.productId, tryAgain }));
    return;
  }
  await store.fetchTimes();
  analyticsModel.dispatchUpdateCartEvent(line.productId, [line.skuId], line.quantity);
  cartModel.setCurrentItemAddedToCart(response.order.commerceItems?.slice(-1));
  cartModel.setIsAddToCartLoading(false);
  cartModel.toggleEditMenuCustomizationModal(false);
}

export async function removeLine(store: MenuList, row: CartItemRow) {
  const { cartModel, timeModel, rootStore } = store;
  cartModel.toggleCartContainerLoader(true);
  const [failure, response] = await handle(
    change(store, (token) => {
      const { orderID } = rootStore.common;
      return ApiServices.Cart.deleteItem(token, { orderId: orderID, commerceId: row.id });
    }),
  );
  if (failure) {
    const isGone = firstErrorOf(failure).code === "errorRemovingItemFromOrder";
    cartModel.toggleCartContainerLoader(false);
    if (!isGone) await showCartError(store, failure);
    return;
  }
  await store.fetchTimes();
  cartModel.toggleCartContainerLoader(false);
  timeModel.setCartLeadTime(response.leadTime);
  store.analyticsModel.dispatchDeleteCartItemEvent(
    store.restaurantId,
    store.restaurantNumber,
    row.price,
    row.productId,
    row.skuId,
    row.menuTitle,
    row.breadCount,
    store.breadSticksModel.totalBreadCount,
  );
}

/** Removes lines, but doesn't reload the cart. */
export async function removeLines(store: MenuList, lines: { id?: string }[]) {
  const { common } = store.rootStore;
  const outcomes = await store.orderChanges.next((token) =>
    Promise.allSettled(
      lines.flatMap(({ id }) =>
        id ? ApiServices.Cart.deleteItem(token, { orderId: common.orderID, commerceId: id }) : [],
      ),
    ),
  );
  const failed = outcomes.find(({ status }) => status === "rejected");
  if (failed?.status === "rejected") await showCartError(store, failed.reason);
}

export async function copyLine(store: MenuList, row: CartItemRow) {
  const { analyticsModel, rootStore } = store;
  const type = rootStore.user.sessionDetails?.orderContext?.orderTypeValue;
  store.cartModel.toggleCartContainerLoader(true);
  forgetUnclearAddIfSeen(store);
  await addDish(store, {
    ...dishOf(row),
    course: type === ORDER_TYPES.ORDER_AHEAD ? row.itemCourse : undefined,
    fromPage: "cart",
    addedFrom: "cart-item-duplicate",
  });
  analyticsModel.dispatchCartViewEvent(analyticsModel.cart);
}

/** Removes the cart's coupon. Resolves with false if that fails. */
export async function removeCoupon(store: MenuList): Promise<boolean> {
  const { orderId = "", couponCode } = store.cartModel._cart ?? {};
  const [failure] = await handle(
    change(store, (token) => ApiServices.Cart.removeCouponCode(orderId, couponCode ?? "", token)),
  );
  if (failure) await showCartError(store, failure);
  return !failure;
}

/** Resolves with true if the cart was emptied. Otherwise, a dialog shows the error. */
export async function emptyCart(store: MenuList): Promise<boolean> {
  const { cartModel, breadSticksModel, rootStore } = store;
  const { common, user } = rootStore;
  const orderType = user.sessionDetails?.orderContext?.orderTypeValue;
  const [failure] = await handle(
    store.orderChanges.next(async (token) => {
      const { orderId } = await ApiServices.Cart.clearCart(token, {
        orderId: common.orderID,
        orderType,
      });
      common.orderID = orderId;
      cartModel.setCartData(null);
      breadSticksModel.cartItems = null;
    }),
  );
  if (!failure) {
    // Emptying a gift card order changes its type. Load the new one, or the cart accepts no dishes.
    if (orderType === ORDER_TYPES.GIFT_CARD) await ignoreFailure(user.updateSession());
    return true;
  }
  const { title, message } = ApiServices.Common.handleUIErrorAndOverride(failure, {
    title: ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG,
    message: Errors.CLEAR_CART_ERROR.message,
  });
  const options = { undismissible: true, okBtnText: "Okay" };
  rootStore.appMessages.showError(title, message, null, options);
  return false;
}
