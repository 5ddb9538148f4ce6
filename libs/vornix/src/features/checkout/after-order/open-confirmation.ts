import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";

/**
 * Opens the order's confirmation. Clears the session storage first, which holds the order's
 * choices.
 */
export async function openConfirmation(root: Root, orderId: string, orderType?: number) {
  const { platformUtil, menuList } = root;
  const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
  // Covers the page until the browser has loaded the confirmation.
  if (!isApp) root.refreshInProgress = true;
  const isDineIn = orderType === ORDER_TYPES.ORDER_AHEAD;
  const confirmation = isDineIn ? "/order-ahead/confirmation/" : "/commerce/order-confirmation";
  await ignoreFailure(platformUtil.clearSessionStorage());
  if (!isApp) {
    await ignoreFailure(platformUtil.saveInSessionStorage(storageKeys.PLACED_ORDER, orderId));
    platformUtil.redirectToURL(`${confirmation}?orderId=${encodeURIComponent(orderId)}`);
    return;
  }
  menuList?.orderTypeSelectionOptInModel.resetValues();
  platformUtil.navigateToRoute(confirmation, [{ name: "orderId", value: orderId }]);
}
