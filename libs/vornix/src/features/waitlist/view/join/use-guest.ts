import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useWaitlist } from "../../use-waitlist";

/** Opens an existing entry on mount. Without an entry, fills the form from the guest's account. */
export function useGuest(showEntry: (isNew: boolean) => void) {
  const { platformUtil, user } = useStore();
  const waitlist = useWaitlist();
  const { waitListId } = waitlist.joinWaitlistModel;
  // The profile loads a moment after the sign-in.
  const account = user.isLoggedIn ? user.userProfile?.userId : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once on mount
  useEffect(() => {
    if (waitListId) showEntry(false);
    else platformUtil.dispatchEvent("AnalyticsEvent", "waitlistStart", {});
  }, []);
  useEffect(() => {
    if (account && !waitListId) waitlist.setUserInfoForWaitlistForm();
  }, [waitlist, waitListId, account]);
}
