import { useMemo, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import type { RestaurantActions } from "./card/restaurant-card";
import { joinWaitlist, openDetails, orderAt } from "./choose-restaurant";

type Restaurant = Parameters<RestaurantActions["select"]>[0];

/** What has to be said before a waitlist is joined, if anything: then the step comes later. */
type BeforeWaitlist = (root: Root, restaurant: Restaurant, join: () => void) => void;

/**
 * What the cards of a list do. `isAsking` is true while a guest who waits at one restaurant and
 * tapped another one's waitlist is to be asked: `<LeaveWaitlistAlert>` does that.
 */
export function useRestaurantActions(
  beforeWaitlist: BeforeWaitlist,
  own?: Partial<RestaurantActions>,
) {
  const root = useStore();
  const [isAsking, setIsAsking] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's functions are its modules' own
  const actions = useMemo<RestaurantActions>(
    () => ({
      openDetails: (restaurant) => openDetails(root, restaurant),
      select: (restaurant) => void orderAt(root, restaurant),
      joinWaitlist: (restaurant) =>
        beforeWaitlist(
          root,
          restaurant,
          () => void joinWaitlist(root, restaurant, () => setIsAsking(true)),
        ),
      ...own,
    }),
    [root],
  );
  return { actions, isAsking, stopAsking: () => setIsAsking(false) };
}
