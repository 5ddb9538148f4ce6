import ApiServices from "vornix/api/api-services";
import { TOGO_DELIVERY_FLOW_PAYMENT_ERRORS } from "vornix/api/types/common-types";
import type { Checkout } from "../checkout";
import { syncOrder } from "../start/sync-models";

/**
 * Reloads the order's amounts after a rejected payment. They may be outdated, for example because a
 * coupon has expired or a gift card was used elsewhere.
 */
export async function renewAmounts(store: Checkout, serverCode?: string) {
  const { cartOrder, orderChanges, payment, rootStore } = store;
  const { user } = rootStore;
  if (serverCode === TOGO_DELIVERY_FLOW_PAYMENT_ERRORS.GCPayAuthFail) {
    if (user.isLoggedIn) void payment.fetchAndUpdateGiftCards();
    // Without an account, the guest has to enter a gift card again to load its balance.
    else payment.deSelectGiftCards();
  }
  if (!cartOrder) return;
  const { orderId } = cartOrder;
  await orderChanges.next(async (token) => {
    const { order } = (await ApiServices.Cart.getCartDetails({ orderId }, token)) ?? {};
    const { cartOrder: shown } = store;
    // If another device has changed the order's type, the next try to place it shows an error.
    const isAsShown = shown?.orderId === orderId && shown.orderType === order?.orderType;
    if (order && isAsShown) await syncOrder(store, order);
  });
}
