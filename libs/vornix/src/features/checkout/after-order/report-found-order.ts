import type { DialogOptions } from "vornix/core/messages/dialog-options";
import { showUntilClosed } from "vornix/core/messages/until-closed";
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
 * Reports a placed order that was found late. Opens its confirmation, or a dialog with a button
 * that opens the confirmation.
 */
export async function reportFoundOrder(rootStore: Root, order: PlacedOrder, emailId?: string) {
  const { appMessages, checkout, dineInOrder, platformUtil } = rootStore;
  const { orderId, orderType } = order;
  const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
  const isAtCheckout = [checkout, dineInOrder].some(
    (store) => store?.cartOrder?.orderId === orderId,
  );
  const isOneOfTwo = isApp && sentOrdersOf(rootStore).isOtherConfirmed(orderId);
  if (!isOneOfTwo && (isApp || isAtCheckout)) return finishOrder(rootStore, order, emailId);

  await cleanUpAfterOrder(rootStore, orderId);
  await beginNextOrder(rootStore, orderId);
  const options: DialogOptions = {
    okBtnText: t("checkout.orderFound.button", "See Your Order"),
    okBtnOnClick: () => inBackground(openConfirmation(rootStore, orderId, orderType)),
  };
  const texts = isOneOfTwo ? otherOrderTexts() : lastOrderTexts();
  // The order is forgotten only once the guest has closed the dialog.
  await showUntilClosed(appMessages, "success", texts, { options, waits: true });
  await sentOrdersOf(rootStore).forget(orderId);
}

export const lastOrderTexts = () =>
  [
    t("checkout.orderFound.title", "Your Order Is Placed"),
    t(
      "checkout.orderFound.message",
      "Your last order has gone through. There is no need to order again.",
    ),
  ] as const;

/** For an order that is found after the guest has sent another one. */
const otherOrderTexts = () =>
  [
    t("checkout.otherOrderFound.title", "Your Other Order Is Placed"),
    t(
      "checkout.otherOrderFound.message",
      "It has gone through after all. If you don't want it any more, please call the restaurant.",
    ),
  ] as const;
