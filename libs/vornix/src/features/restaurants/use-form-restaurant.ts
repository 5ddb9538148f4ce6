import { useRef } from "react";
import { useStore } from "vornix/core/use-store";

/**
 * The number of the restaurant that an open form is for, which is that of the order. Who signs in on
 * the form still wants to go there, wherever their account has an order. The component around it must
 * be an observer.
 */
export function useFormRestaurant() {
  const { restaurantOfAccount, sessionDetails } = useStore().user;
  const ordered = sessionDetails?.restaurantDetails?.restaurantNumber;
  const wanted = useRef(ordered);
  if (ordered !== restaurantOfAccount) wanted.current = ordered;
  return wanted.current;
}
