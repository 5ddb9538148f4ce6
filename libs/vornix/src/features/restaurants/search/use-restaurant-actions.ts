import { useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import type { RestaurantActions } from "./card/restaurant-card";
import { joinWaitlist, openDetails, orderAt } from "./choose-restaurant";

/** What has to be settled before a waitlist is joined, if anything: then `join` runs later. */
type BeforeWaitlist = (root: Root, restaurant: ListedRestaurant, join: () => void) => void;

/**
 * What the cards of a list do. Hand over functions that stay the same, so that the cards do.
 */
export function useRestaurantActions(
  beforeWaitlist: BeforeWaitlist,
  select: (root: Root, restaurant: ListedRestaurant) => Promise<void> = orderAt,
) {
  const root = useStore();
  return useMemo<RestaurantActions>(
    () => ({
      openDetails: (restaurant) => openDetails(root, restaurant),
      select: (restaurant) => void select(root, restaurant),
      joinWaitlist: (restaurant) =>
        beforeWaitlist(root, restaurant, () => void joinWaitlist(root, restaurant)),
    }),
    [root, select, beforeWaitlist],
  );
}
