import { runInAction } from "mobx";
import { keysForgottenAt, storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { PlatformType } from "vornix/foundation/platform-type";
import { withinTime } from "vornix/foundation/timing";

/** Clears data that a placed order has made outdated. A failed step doesn't stop the others. */
export async function cleanUpAfterOrder(rootStore: Root, orderId: string) {
  const { platformUtil } = rootStore;
  const caches = keysForgottenAt("order");
  await ignoreFailure(platformUtil.clearLocalStorage(caches));
  await ignoreFailure(
    platformUtil.saveInSessionStorage(storageKeys.UPSELL_CHECKOUT_CONFIRMATION, "false"),
  );
  // On the site, the confirmation opens with new stores.
  if (platformUtil.PLATFORM_TYPE === PlatformType.APP) await beginNextOrder(rootStore, orderId);
}

/** How long the order's confirmation waits for the session, and then for a member's past orders. */
const maxWait = 5_000;

/** If the cart still contains the placed order, empties it and resets the payment store. */
export async function beginNextOrder(rootStore: Root, orderId: string) {
  const { common, menuList, orderPayment, user } = rootStore;
  if (common.orderID !== orderId) return;
  await ignoreFailure(withinTime(user.updateSession(), maxWait));
  removeOrderFromSession(rootStore, orderId);
  if (orderPayment) await ignoreFailure(orderPayment.init());
  if (menuList) await ignoreFailure(withinTime(menuList.init(), maxWait));
  runInAction(() => {
    menuList?.cartModel.setCartData(null);
    if (menuList) menuList.breadSticksModel.cartItems = [];
    common.orderID = null;
  });
}

/** Removes a placed order from the session. Needed if the session can't be refreshed. */
export function removeOrderFromSession({ user }: Root, orderId: string | undefined) {
  const session = user.sessionDetails;
  if (!session || session.orderContext.orderId !== orderId) return;
  const orderContext = { ...session.orderContext, orderId: undefined, itemCount: 0 };
  user.sessionDetails = { ...session, orderContext };
}
