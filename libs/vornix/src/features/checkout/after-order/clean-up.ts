import { runInAction } from "mobx";
import { keysForgottenAt, storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";

/**
 * Forgets what the order has made stale, so that nobody orders it again. Each step is tried,
 * whatever became of the others.
 */
export async function cleanUpAfterOrder(rootStore: Root, orderId: string) {
  const { platformUtil } = rootStore;
  const caches = keysForgottenAt("order");
  await handle(platformUtil.clearLocalStorage(caches));
  await handle(
    platformUtil.saveInSessionStorage(storageKeys.UPSELL_CHECKOUT_CONFIRMATION, "false"),
  );
  // A web page ends as the confirmation opens.
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) await beginNextOrder(rootStore, orderId);
}

/** For stores that go on. A guest who has begun their next order already keeps its cart. */
export async function beginNextOrder(rootStore: Root, orderId: string) {
  const { common, menuList, orderPayment, user } = rootStore;
  if (common.orderID !== orderId) return;
  await handle(user.updateSession());
  leaveOrderOut(rootStore, orderId);
  if (orderPayment) await handle(orderPayment.init());
  if (menuList) await handle(menuList.init());
  runInAction(() => {
    menuList?.cartModel.setCartData(null);
    if (menuList) menuList.breadSticksModel.cartItems = [];
    common.orderID = null;
  });
}

/** A session that couldn't be refreshed still names the order, and would lead back to it. */
export function leaveOrderOut({ user }: Root, orderId: string | undefined) {
  const session = user.sessionDetails;
  if (!session || session.orderContext.orderId !== orderId) return;
  const orderContext = { ...session.orderContext, orderId: undefined, itemCount: 0 };
  user.sessionDetails = { ...session, orderContext };
}
