import { useState } from "react";
import { useFormRestaurant } from "vornix/features/restaurants/use-form-restaurant";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { useWaitlist } from "../../use-waitlist";

/**
 * Loads the wait times of the chosen restaurant each time the page is shown. `isKnown` is true once
 * the restaurant's details have loaded. The component must be an observer.
 */
export function useWaitTimes() {
  const waitlist = useWaitlist();
  const chosen = useFormRestaurant();
  const [loads] = useState(() => new LatestRequest());
  const [isLoading, setIsLoading] = useState(true);
  async function load() {
    const isNewest = loads.start();
    setIsLoading(true);
    await ignoreFailure(waitlist.getJoinWaitListData(chosen));
    if (isNewest()) setIsLoading(false);
  }
  useRefreshWhenSeen(() => void load());
  const shown = waitlist.joinWaitlistModel.restaurantDetail?.restaurantNumber;
  return {
    isKnown: shown !== undefined && String(shown) === String(chosen),
    isLoading,
    load: () => void load(),
  };
}
