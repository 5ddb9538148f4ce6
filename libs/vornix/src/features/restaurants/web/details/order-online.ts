import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { appendProtocolToLink, isValidThirdPartyLink } from "vornix/foundation/links";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { moveOrderTo } from "../../search/choose-restaurant";

/** Starts a to-go order, on this site or on another one. */
export async function orderOnline(root: Root, restaurant: RestaurantDetails) {
  const { menuList, platformUtil, user } = root;
  const { actionButtonLinks, features, restaurantNumber } = restaurant;
  const outside = actionButtonLinks?.thirdPartyToGoLink ?? "";
  if (!features?.onlineTogoEnabled) {
    return outside && platformUtil.openNewUrlTab(appendProtocolToLink(outside));
  }
  const isOutside = features.franchiseLocation && isValidThirdPartyLink(outside);
  const goOn = () =>
    isOutside
      ? platformUtil.openNewUrlTab(outside)
      : platformUtil.navigateToRoute(
          t("label.restdetails.actionbuttons.orderonlineurl", "/order-online"),
        );
  const type = user.sessionDetails?.orderContext?.orderTypeValue;
  if (type === ORDER_TYPES.ORDER_AHEAD) {
    return menuList?.showSwitchToGoPopup({ restaurantNumber }, goOn);
  }
  if (isOutside || (await moveOrderTo(root, restaurantNumber))) goOn();
}
