import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { untilClosed } from "vornix/core/messages/until-closed";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { PlatformType } from "vornix/foundation/platform-type";
import { t } from "vornix/foundation/texts";
import type { PlacedOrder } from "../submission/find-order";
import { sentOrdersOf } from "../submission/sent-orders";
import { beginNextOrder, cleanUpAfterOrder } from "./clean-up";
import { finishOrder } from "./finish-order";
import { openConfirmation } from "./open-confirmation";

/**
 * Tells the guest of an order that was found late. On the site they may be busy with another page by
 * then, so only who still stands at the order's checkout is led away.
 */
export async function tellOfOrder(rootStore: Root, order: PlacedOrder, emailId?: string) {
  const { appMessages, checkout, dineInOrder, platformUtil } = rootStore;
  const { orderId, orderType } = order;
  const isAtCheckout = [checkout, dineInOrder].some(
    (store) => store?.cartOrder?.orderId === orderId,
  );
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP || isAtCheckout) {
    return finishOrder(rootStore, order, emailId);
  }
  await cleanUpAfterOrder(rootStore, orderId);
  await beginNextOrder(rootStore, orderId);
  const options: DialogOptions = {
    okBtnText: t("checkout.orderFound.button", "See Your Order"),
    okBtnOnClick: () => inBackground(openConfirmation(rootStore, orderId, orderType)),
  };
  // Until they close it, the next page tells them again.
  await untilClosed(appMessages, "_showSuccessDialog", options, () =>
    appMessages.showSuccess(
      t("checkout.orderFound.title", "Your Order Is Placed"),
      t(
        "checkout.orderFound.message",
        "Your last order has gone through. There is no need to order again.",
      ),
      null,
      options,
    ),
  );
  await sentOrdersOf(rootStore).forget(orderId);
}
