import { runInAction } from "mobx";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import type { DineInOrder } from "./dine-in-order";

/** The order's choices end with it. */
export async function openConfirmation({ rootStore, isApp }: DineInOrder, orderId: string) {
  const { platformUtil, menuList, common } = rootStore;
  rootStore.refreshInProgress = true;
  await handle(platformUtil.clearSessionStorage());
  if (!isApp) {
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
  rootStore.refreshInProgress = false;
}

/** There is no order to check out. */
export function leaveWithoutOrder({ rootStore, isApp, checkoutAttributes }: DineInOrder) {
  if (isApp) inBackground(rootStore.reloadApp());
  else leavePage(rootStore, checkoutAttributes?.cartEmptyURL || "/order-online?cartEmpty=true");
}

export function openMenu({ rootStore, isApp }: DineInOrder) {
  if (isApp) rootStore.platformUtil.navigateToRoute("/menu");
  else leavePage(rootStore, "/menu");
}

/** The web page stays busy until the next one is there. */
function leavePage(rootStore: DineInOrder["rootStore"], address: string) {
  rootStore.refreshInProgress = true;
  rootStore.platformUtil.redirectToURL(address);
}
