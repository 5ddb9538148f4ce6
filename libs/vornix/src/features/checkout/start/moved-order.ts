import { t } from "vornix/foundation/texts";
import { openCart } from "../after-order/leave-checkout";
import type { Checkout } from "../checkout";

/** A link can lead to another restaurant while a card is checked, or a wallet waits for its guest. */
export function hasOrderMoved({ restaurantNumber: named, rootStore }: Checkout) {
  const present = rootStore.user.sessionDetails?.restaurantDetails?.restaurantNumber;
  return Boolean(named && present) && String(named) !== String(present);
}

export function showOrderMoved(store: Checkout) {
  const title = t("checkout.orderMoved.title", "Order Not Sent");
  const message = t(
    "checkout.orderMoved.message",
    "Your order has moved to another restaurant. Nothing has been paid or ordered. Please look at your cart again.",
  );
  store.appMessages.showError(title, message, null, {
    undismissible: true,
    okBtnText: "Ok",
    okBtnOnClick: () => openCart(store),
  });
}
