import { useRef } from "react";
import { useStore } from "vornix/core/use-store";

/**
 * Returns the number of the order's restaurant. If signing in replaces that restaurant, the form
 * keeps the earlier one. The caller must be an observer.
 */
export function useFormRestaurant() {
  const { accountOrderRestaurant, sessionDetails } = useStore().user;
  const ordered = sessionDetails?.restaurantDetails?.restaurantNumber;
  const wanted = useRef(ordered);
  if (ordered !== accountOrderRestaurant) wanted.current = ordered;
  return wanted.current;
}
