import { runInAction } from "mobx";
import { keysForgottenAt, storageKeys } from "vornix/core/persistence/storage-keys";
import { handle } from "vornix/foundation/handle";
import type { Checkout } from "../checkout";

/**
 * Forgets what the order has made stale, so that nobody orders it again. Each step is tried,
 * whatever became of the others.
 */
export async function cleanUpAfterOrder(store: Checkout) {
  const { rootStore, payment } = store;
  const { platformUtil, user, menuList, common } = rootStore;
  const caches = keysForgottenAt("order");
  await handle(platformUtil.clearLocalStorage(caches));
  await handle(
    platformUtil.saveInSessionStorage(storageKeys.UPSELL_CHECKOUT_CONFIRMATION, "false"),
  );
  if (!store.isApp) return;
  await handle(user.updateSession());
  leaveOrderOut(store);
  await handle(payment.init());
  if (menuList) await handle(menuList.init());
  runInAction(() => {
    menuList?.cartModel.setCartData(null);
    if (menuList) menuList.breadSticksModel.cartItems = [];
    common.orderID = null;
  });
}

/** A session that couldn't be refreshed still names the order, and would lead back to it. */
export function leaveOrderOut({ rootStore, cartOrder }: Pick<Checkout, "rootStore" | "cartOrder">) {
  const { user } = rootStore;
  const session = user.sessionDetails;
  if (!session || session.orderContext.orderId !== cartOrder?.orderId) return;
  const orderContext = { ...session.orderContext, orderId: undefined, itemCount: 0 };
  user.sessionDetails = { ...session, orderContext };
}
