import { action } from "mobx";
import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { handle } from "vornix/foundation/handle";
import type { MenuList } from "../menu-list";

/** Passes an order to the models that use it. */
export const keepOrder = action(function keepOrder(
  { cartModel, breadSticksModel, analyticsModel }: MenuList,
  order: CommerceOrder,
) {
  cartModel.setCartData(order);
  breadSticksModel.cartItems = order.commerceItems;
  analyticsModel.setCartData(order);
});

/** Passes the order's type to the models that use it. */
export const keepOrderType = action(function keepOrderType(store: MenuList, order: CommerceOrder) {
  store.orderFacts.cartOrderType = order.orderType;
  store.orderSettingsModel.setOrderTypeValue(order.orderType);
  store.cartModel.setOrderTypeValue(order.orderType);
});

/** Shows an order in the cart. */
export function populateCart(store: MenuList, order?: CommerceOrder | null) {
  if (!order) return;
  keepOrder(store, order);
  keepOrderType(store, order);
}

export async function loadCart(store: MenuList) {
  const [failure] = await handle(store.orderChanges.next(() => readCart(store)));
  if (!failure || !firstErrorOf(failure).code) return;
  const dialog = { title: "Unexpected Error", message: "Error Loading Cart Items." };
  const { title, message } = ApiServices.Common.handleUIErrorAndOverride(failure, dialog);
  store.appMessages.showError(title, message, null, { undismissible: true, okBtnText: "Okay" });
}

/** Loads the order into the cart. Call it only within `orderChanges.next`. */
export async function readCart(store: MenuList) {
  const { common, user } = store.rootStore;
  const token = await user.getTokenSilentIfLoggedIn();
  const response = await ApiServices.Cart.getCartDetails({ orderId: common.orderID }, token);
  populateCart(store, response?.order);
  return response?.order;
}

/** Returns the token of a signed-in guest. If it can't be renewed, the sign-in page opens. */
export const tokenOf = async ({ rootStore: { user } }: MenuList) =>
  user.isLoggedIn ? user.ensureAuth() : null;
