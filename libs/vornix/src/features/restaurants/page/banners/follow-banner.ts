import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { reserveAt } from "../../search/choose-restaurant";
import { openWaitlist, orderToGo } from "../go-to";
import { openCurbsideOrder } from "../open-curbside-order";

/** True if the link is for the restaurant's reservations, waitlist or menu. */
export const needsRestaurant = (link: string) =>
  /\/(reservations|menu\/eat|wait-list|menu\/takeout)/.test(link);

export function followBanner(root: Root, restaurant: RestaurantDetails, link = "") {
  const { curbside, platformUtil } = root;
  if (!link) return undefined;
  if (link.includes("/reservations")) return reserveAt(root, restaurant.restaurantNumber);
  if (link.includes("/menu/eat")) return orderToGo(root, restaurant);
  if (link.includes("/wait-list")) return openWaitlist(root, restaurant);
  if (link.includes("/menu/takeout")) {
    if (curbside?.curbsideModel.showCurbsideBanner) return openCurbsideOrder(root);
    return orderToGo(root, restaurant);
  }
  return platformUtil.openLink(`${platformUtil.getBaseDomainURL() ?? ""}${link}`);
}
