import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { StateGroup } from "../../order-settings/state-groups";

interface Wanted {
  isInSearch: boolean;
  isFromPreferredLocation?: boolean;
  filterByReservation?: boolean;
}

/** Keeps the restaurants of the wanted kind, and drops states without any. */
export function shownGroups(groups: readonly StateGroup[], wanted: Wanted): StateGroup[] {
  const isShown = ({ features }: ListedRestaurant) => {
    if (wanted.isFromPreferredLocation && features?.allowPreferredLocation !== true) return false;
    if (wanted.filterByReservation) return Boolean(features?.reservationEnabled);
    return wanted.isInSearch || Boolean(features?.locationDetailEnabled);
  };
  return groups
    .map(({ state, restaurants }) => ({ state, restaurants: restaurants.filter(isShown) }))
    .filter(({ restaurants }) => restaurants.length > 0);
}
