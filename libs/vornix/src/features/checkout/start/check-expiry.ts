import moment from "moment";
import { servicesNow } from "vornix/foundation/services-clock";
import { t } from "vornix/foundation/texts";
import { openCart } from "../after-order/leave-checkout";
import type { Checkout } from "../checkout";

const MINUTE = 60_000;

/** The order's check at the restaurant is valid for only some minutes. */
export function isCheckExpired({ checkoutAttributes, checkExpirationThreshold }: Checkout) {
  const openedAt = checkoutAttributes?.orderContext?.checkCreatedAt;
  if (!openedAt) return false;
  const opened = typeof openedAt === "number" ? openedAt : moment.utc(openedAt, moment.ISO_8601);
  return servicesNow() > opened.valueOf() + checkExpirationThreshold * MINUTE;
}

export function showCheckExpired(store: Checkout) {
  const [title, message] = store.isToGoDelivery
    ? [
        t("text.checkout.togoDelivery_checkExpired.title", "Session Expired"),
        t(
          "text.checkout.togoDelivery_checkExpired.subMessage",
          "Due to inactivity, the time quoted for your delivery has expired. Please checkout again.",
        ),
      ]
    : [
        t("text.checkout.checkExpired.title", "Session Expired"),
        t(
          "text.checkout.checkExpired.submessage",
          "Your Session has expired. Please checkout your cart again.",
        ),
      ];
  store.appMessages.showError(title, message, null, {
    undismissible: true,
    okBtnText: "Ok",
    okBtnOnClick: () => openCart(store),
  });
}
