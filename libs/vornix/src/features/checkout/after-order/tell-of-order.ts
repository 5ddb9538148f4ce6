import { autorun } from "mobx";
import type { DialogOptions } from "vornix/core/messages/dialog-options";
import type { Messages } from "vornix/core/messages/messages";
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
  await untilClosed(appMessages, options, () =>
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

/**
 * Resolves when the guest has closed the dialog that has these options. All dialogs share one text, so
 * this one waits while another is open, gives way to one that comes, and returns after it.
 */
function untilClosed(messages: Messages, options: DialogOptions, show: () => void) {
  let isShown = false;
  return new Promise<void>((resolve) => {
    autorun((watch) => {
      const { _showErrorDialog: hasError, showSuccessDialog: isOpen, dialogOptions } = messages;
      if (isShown && !isOpen) {
        watch.dispose();
        resolve();
      } else if (isShown && (hasError || dialogOptions !== options)) {
        isShown = false;
        // Closing it as the guest does would take the error's buttons away.
        if (hasError) messages._showSuccessDialog = false;
      } else if (!isShown && !hasError && !isOpen) {
        isShown = true;
        show();
      }
    });
  });
}
