import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useWaitlist } from "../use-waitlist";

/**
 * Closes a page about the guest's entry once there is no entry. The component must be an observer.
 */
export function useCloseWithoutEntry(goBack: () => void) {
  const { restaurant } = useStore();
  const { joinWaitlistModel: model } = useWaitlist();
  const latest = useLatest(goBack);
  const { waitListId } = model;
  useEffect(() => {
    if (waitListId) return;
    if (!model.restaurantDetail) {
      model.currentWaitlistRestNum = restaurant?.currentRestaurant?.restaurantNumber ?? "";
    }
    latest.current();
  }, [latest, model, restaurant, waitListId]);
}
