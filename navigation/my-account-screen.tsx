import { memo, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { MyAccountSkeleton } from "vornix/features/account/menu/my-account-skeleton";
import { handle } from "vornix/foundation/handle";
import { screens } from "./screens";

/** Loads the guest's account anew at each visit, and signs them in first where that has run out. */
export const MyAccountScreen = memo(function MyAccountScreen(route: object) {
  const { user } = useStore();
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    handle(user.refreshCurrentUserProfile()).then(() => setIsLoading(false));
  }, [user]);
  // A guest whom the phone knows needn't wait.
  const [isKnown] = useState(Boolean(user.userProfile));
  return isLoading && !isKnown ? <MyAccountSkeleton /> : <screens.MyAccount {...route} />;
});
