import ApiServices from "vornix/api/api-services";
import { TOGO_DELIVERY_FLOW_PAYMENT_ERRORS } from "vornix/api/types/common-types";
import type { Checkout } from "../checkout";
import { syncOrder } from "../start/sync-models";

/**
 * A payment that was refused may rest on amounts that hold no more: a coupon has ended, or a gift
 * card has paid elsewhere. The page then shows those of now, so that the next try can succeed.
 */
export async function renewAmounts(store: Checkout, serverCode?: string) {
  const { cartOrder, orderChanges, payment, rootStore } = store;
  const { user } = rootStore;
  if (serverCode === TOGO_DELIVERY_FLOW_PAYMENT_ERRORS.GCPayAuthFail) {
    if (user.isLoggedIn) void payment.fetchAndUpdateGiftCards();
    // What a card holds that isn't in an account is told only when the guest enters it again.
    else payment.deSelectGiftCards();
  }
  if (!cartOrder) return;
  const { orderId } = cartOrder;
  const token = await user.getTokenSilentIfLoggedIn();
  await orderChanges.next(async () => {
    const { order } = (await ApiServices.Cart.getCartDetails({ orderId }, token)) ?? {};
    const { cartOrder: shown } = store;
    // If another device has made it a delivery, the next press leads to the cart.
    const isAsShown = shown?.orderId === orderId && shown.orderType === order?.orderType;
    if (order && isAsShown) await syncOrder(store, order);
  });
}
