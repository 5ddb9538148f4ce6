import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { afterDeliveryQuestion } from "../before-waitlist";
import { asksAboutDelivery, moveOrderTo } from "../choose-restaurant";

export async function openWineList(root: Root, restaurant: ListedRestaurant) {
  const { platformUtil, wineList } = root;
  const { restaurantNumber } = restaurant;
  if (!wineList || asksAboutDelivery(root, restaurant)) return;
  if (!(await moveOrderTo(root, restaurantNumber))) return;
  const [failure] = await handle(wineList.wineListSelectLocation(restaurantNumber));
  if (!failure) platformUtil.navigateToRoute("/WineListLocation");
}

/** Continues with `join` only if the waitlist is open or the guest is on it. */
export function joinIfOpen(root: Root, restaurant: ListedRestaurant, join: () => void) {
  const { features, restaurantNumber } = restaurant;
  const { restaurantDetail, waitListId } = root.joinWaitlist?.joinWaitlistModel ?? {};
  const isWaiting =
    Boolean(waitListId) && String(restaurantDetail?.restaurantNumber) === String(restaurantNumber);
  if (features?.waitListOn || isWaiting) afterDeliveryQuestion(root, restaurant, join);
  else if (root.menuList) inBackground(root.menuList.waitlistWhenRestaurantClosed());
}
