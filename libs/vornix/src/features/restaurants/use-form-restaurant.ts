import { useRef } from "react";
import { useStore } from "vornix/core/use-store";

/**
 * Returns the number of the restaurant that an open form is for, which is the order's. If the guest
 * signs in on the form, it doesn't change to the restaurant of their account's order. The caller
 * must be an observer.
 */
export function useFormRestaurant() {
  const { accountOrderRestaurant, sessionDetails } = useStore().user;
  const ordered = sessionDetails?.restaurantDetails?.restaurantNumber;
  const wanted = useRef(ordered);
  if (ordered !== accountOrderRestaurant) wanted.current = ordered;
  return wanted.current;
}
