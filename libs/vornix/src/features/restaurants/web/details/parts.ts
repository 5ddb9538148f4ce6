import type { RestaurantDetails } from "vornix/api/types/restaurant-types";

/** The props of both page layouts. */
export interface LayoutProps {
  restaurant: RestaurantDetails;
  /** Starts a to-go order. */
  order: () => unknown;
  isOrderTogoDisabled: boolean;
  hideWaitlistSection: boolean;
}
