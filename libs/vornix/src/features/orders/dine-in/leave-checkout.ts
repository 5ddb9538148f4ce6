import { runInAction } from "mobx";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import type { DineInOrder } from "./dine-in-order";

/** Clears the session storage and the app's cart, and opens the order's confirmation. */
export async function openConfirmation({ rootStore, isApp }: DineInOrder, orderId: string) {
  const { platformUtil, menuList, common } = rootStore;
  // Covers the page until the browser has loaded the confirmation.
  if (!isApp) rootStore.refreshInProgress = true;
  await ignoreFailure(platformUtil.clearSessionStorage());
  if (!isApp) {
    await ignoreFailure(platformUtil.saveInSessionStorage(storageKeys.PLACED_ORDER, orderId));
    const query = `orderId=${encodeURIComponent(orderId)}`;
    platformUtil.redirectToURL(`/order-ahead/confirmation?${query}`);
    return;
  }
  runInAction(() => {
    menuList?.cartModel.setCartData(null);
    if (menuList) menuList.breadSticksModel.cartItems = [];
    common.orderID = null;
  });
  const params = [{ name: "orderId", value: orderId }];
  platformUtil.navigateToRoute("/order-ahead/confirmation/", params);
}

export function openMenu({ rootStore, isApp }: DineInOrder) {
  const { platformUtil } = rootStore;
  if (isApp) return platformUtil.navigateToRoute("/menu");
  // Shows the spinner until the browser has loaded the menu page.
  rootStore.refreshInProgress = true;
  platformUtil.redirectToURL("/menu");
}
