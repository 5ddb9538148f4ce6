import type { RestaurantDetails } from "vornix/api/types/restaurant-types";

/** What both layouts of the page are given. */
export interface LayoutProps {
  restaurant: RestaurantDetails;
  /** Begins an order to go. */
  order: () => unknown;
  isOrderTogoDisabled: boolean;
  hideWaitlistSection: boolean;
}
