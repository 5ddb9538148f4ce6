import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { appendProtocolToLink } from "vornix/foundation/links";
import { joinWaitlist, moveOrderTo, openMenu } from "../search/choose-restaurant";

/** True if guests can order to go online, here or on a partner's site. */
export const takesToGo = ({ features, actionButtonLinks }: RestaurantDetails) =>
  Boolean(features?.onlineTogoEnabled || actionButtonLinks?.thirdPartyToGoLink);

export async function orderToGo(root: Root, restaurant: RestaurantDetails) {
  if (!restaurant.features?.onlineTogoEnabled) {
    const link = restaurant.actionButtonLinks?.thirdPartyToGoLink;
    root.platformUtil.redirectToURL(appendProtocolToLink(link));
  } else if (await moveOrderTo(root, restaurant.restaurantNumber)) openMenu(root);
}

/** Opens the restaurant's waitlist, or a dialog if the guest can't join it. */
export async function openWaitlist(root: Root, restaurant: RestaurantDetails) {
  const { menuList, platformUtil } = root;
  if (restaurant.features?.waitListOn) return joinWaitlist(root, restaurant);
  const entry = root.joinWaitlist?.joinWaitlistModel;
  const isWaitingHere =
    entry?.waitListId &&
    String(entry.restaurantDetail?.restaurantNumber) === restaurant.restaurantNumber;
  if (isWaitingHere) platformUtil.navigateToRoute("/WaitlistDetails");
  else if (menuList) await ignoreFailure(menuList.restaurantsAndShowErrWaitlist());
}
