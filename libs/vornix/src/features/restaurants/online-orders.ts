import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";

type Restaurant = Pick<RestaurantDetails, "features"> | null | undefined;

/** False only if the restaurant has switched online orders off. */
export const takesOnlineOrders = (restaurant: Restaurant): boolean =>
  restaurant?.features?.onlineTogoEnabled !== false;

/** True only if the restaurant has switched online orders on. */
export const offersOnlineOrders = (restaurant: Restaurant): boolean =>
  restaurant?.features?.onlineTogoEnabled === true;

export const noOnlineOrders = () =>
  t("label.no_togo_add_tooltip", "This restaurant takes no orders to go through the app.");
