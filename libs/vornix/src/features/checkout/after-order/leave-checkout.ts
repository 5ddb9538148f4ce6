import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import type { Checkout } from "../checkout";

const confirmation = "/commerce/order-confirmation";

/** The order's choices end with it, so the session's storage is emptied first. */
export async function openConfirmation({ rootStore, isApp }: Checkout, orderId: string) {
  const { platformUtil, menuList } = rootStore;
  await handle(platformUtil.clearSessionStorage());
  if (!isApp) {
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
