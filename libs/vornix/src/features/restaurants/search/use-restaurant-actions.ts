import { useMemo } from "react";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import type { RestaurantActions } from "./card/restaurant-card";
import { joinWaitlist, openDetails, orderAt } from "./choose-restaurant";

/** Calls `join`, possibly after a dialog, or not at all. */
type BeforeWaitlist = (root: Root, restaurant: ListedRestaurant, join: () => void) => void;

/**
 * Returns the press handlers of a list's cards. Pass stable functions: a new one renders all cards
 * again.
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
