import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { leaveWithoutOrder } from "vornix/features/checkout/after-order/leave-checkout";
import { orderRestaurant } from "vornix/features/checkout/start/order-places";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import type { DineInOrder } from "./dine-in-order";

/** Loads the checkout's data. Leaves the page if no checkout has begun for the order. */
export async function openCheckout(store: DineInOrder) {
  const { dineInOrderModel, rootStore } = store;
  const { user } = rootStore;
  const isNewest = store.checkouts.start();
  dineInOrderModel.isCheckoutPageLoading = true;
  const { orderId } = dineInOrderModel;
  if (orderId && orderId !== rootStore.common.orderID) {
    Object.assign(dineInOrderModel, { specialInstructions: undefined, splOffer: false });
  }
  await store.restoreContact();
  store._processUserProfile(user.isLoggedIn, user.userProfile);
  await loadCheckout(store, isNewest);
}

/** Loads the order into the checkout, and keeps the contact that the guest has typed. */
export async function loadCheckout(store: DineInOrder, isNewest = store.checkouts.start()) {
  const { dineInOrderModel, rootStore } = store;
  const token = await rootStore.user.getTokenSilentIfLoggedIn();
  const [failure, attributes] = await handle(
    ApiServices.Common.getCheckoutInitAttributes({ jwtToken: token }),
  );
  if (!isNewest()) return;
  if (failure || attributes?.orderContext?.checkCreated) {
    if (attributes) store.checkoutAttributes = attributes;
    else showFailure(store, "Checkout", Errors.CART_GET_ORDER_DETAILS_FAILED.message);
    await loadCart(store, token, isNewest);
  } else await leaveWithoutOrder(store);
  if (isNewest()) dineInOrderModel.isCheckoutPageLoading = false;
}

async function loadCart(store: DineInOrder, token: string | null, isNewest: () => boolean) {
  const { orderID: orderId } = store.rootStore.common;
  const [failure, details] = await handle(ApiServices.Cart.getCartDetails({ orderId }, token));
  if (!isNewest()) return;
  if (!details?.order) {
    const { title, message } = ApiServices.Common.handleUIErrorAndOverride(failure, {
      title: ERROR_STRINGS.CART_GET_ORDER_DETAILS as string,
      message: Errors.CART_GET_ORDER_DETAILS_FAILED.message,
    });
    showFailure(store, title, message);
    return;
  }
  store.dineInConfirmationModel.setLastOrderData(details);
  inBackground(showCart(store, details.order));
}

function showFailure(store: DineInOrder, title: string, message: string) {
  const okBtnOnClick = () => inBackground(leaveWithoutOrder(store));
  const options = { undismissible: true, okBtnText: "Go Back", okBtnOnClick };
  store.rootStore.appMessages.showError(title, message, null, options);
}

/** Shows the order at once, and its restaurant once that has loaded. */
export async function showCart(store: DineInOrder, order: CommerceOrder) {
  store.cartOrder = order;
  store.dineInOrderModel.orderId = order.orderId;
  const { restaurantDetails } = store.rootStore.user.sessionDetails ?? {};
  const number = order.restaurantNum ?? restaurantDetails?.restaurantNumber;
  if (!number) return;
  const [, restaurant] = await handle(ApiServices.Restaurant.getRestaurantDetailsByNumber(number));
  if (!restaurant || store.cartOrder !== order) return;
  runInAction(() => {
    store.locationModel.location = orderRestaurant(restaurant);
    if (store.isApp) store.dineInConfirmationModel.setRestaurantDetailData(restaurant);
  });
}
