import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";

type Restaurant = Pick<RestaurantDetails, "features"> | null | undefined;

/** Nothing stops the guest from ordering: also before a restaurant is chosen, or if it doesn't say. */
export const takesOnlineOrders = (restaurant: Restaurant): boolean =>
  restaurant?.features?.onlineTogoEnabled !== false;

/** The restaurant promises it. */
export const offersOnlineOrders = (restaurant: Restaurant): boolean =>
  restaurant?.features?.onlineTogoEnabled === true;

/** Explains a button that can't add anything there. */
export const noOnlineOrders = () =>
  t("label.no_togo_add_tooltip", "This restaurant takes no orders to go through the app.");
