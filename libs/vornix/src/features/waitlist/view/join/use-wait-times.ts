import { useState } from "react";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { useFormRestaurant } from "../../../restaurants/use-form-restaurant";
import { useWaitlist } from "../../use-waitlist";

/**
 * Keeps the form up to date with the line of the restaurant that the guest has chosen, and tells
 * whether it shows that one already. The component around it must be an observer.
 */
export function useWaitTimes() {
  const waitlist = useWaitlist();
  const chosen = useFormRestaurant();
  const [loads] = useState(() => new LatestRequest());
  const [isLoading, setIsLoading] = useState(true);
  async function load() {
    const isNewest = loads.start();
    setIsLoading(true);
    await handle(waitlist.getJoinWaitListData(chosen));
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
