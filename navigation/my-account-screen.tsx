import { memo, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { MyAccountSkeleton } from "vornix/features/account/menu/my-account-skeleton";
import { handle } from "vornix/foundation/handle";
import { screens } from "./screens";

/** Refreshes the guest's profile when the screen mounts. */
export const MyAccountScreen = memo(function MyAccountScreen(route: object) {
  const { user } = useStore();
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    handle(user.refreshCurrentUserProfile()).then(() => setIsLoading(false));
  }, [user]);
  // Shows no skeleton if the profile has loaded before.
  const [isKnown] = useState(Boolean(user.userProfile));
  return isLoading && !isKnown ? <MyAccountSkeleton /> : <screens.MyAccount {...route} />;
});
