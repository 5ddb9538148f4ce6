import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import type { Checkout } from "../checkout";

/** The order's choices end with it, so the session's storage is emptied first. */
export async function openConfirmation(
  { platformUtil, menuList }: Root,
  orderId: string,
  orderType?: number,
) {
  const isDineIn = orderType === ORDER_TYPES.ORDER_AHEAD;
  const confirmation = isDineIn ? "/order-ahead/confirmation/" : "/commerce/order-confirmation";
  await handle(platformUtil.clearSessionStorage());
  if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) {
    platformUtil.redirectToURL(`${confirmation}?orderId=${encodeURIComponent(orderId)}`);
    return;
  }
  menuList?.orderTypeSelectionOptInModel.resetValues();
  platformUtil.navigateToRoute(confirmation, [{ name: "orderId", value: orderId }]);
}

/** There is no order to check out: the app starts afresh. */
export function leaveWithoutOrder({ rootStore, isApp, checkoutAttributes }: Checkout) {
  if (isApp) inBackground(rootStore.reloadApp());
  else {
    const address = checkoutAttributes?.cartEmptyURL || "/order-online?cartEmpty=true";
    rootStore.platformUtil.redirectToURL(address);
  }
}

export function openCart({ rootStore, isApp }: Checkout) {
  if (isApp) rootStore.platformUtil.navigateToRoute("/Cart");
  else rootStore.platformUtil.redirectToURL("/menu?opnSldr=true");
}

/** The cart's way to the checkout names the dishes that have sold out, and can go on without them. */
export function reviewCart(store: Checkout) {
  const { menuList } = store.rootStore;
  openCart(store);
  // On the site the cart is another page, where the guest presses the button.
  if (store.isApp && menuList) inBackground(menuList.tryCheckout());
}
