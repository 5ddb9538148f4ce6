import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useWaitlist } from "../../use-waitlist";

/** Who waits already sees their place. Of others, the form shows what their account tells. */
export function useGuest(showEntry: (isNew: boolean) => void) {
  const { platformUtil, user } = useStore();
  const waitlist = useWaitlist();
  const { waitListId } = waitlist.joinWaitlistModel;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (waitListId) showEntry(false);
    else platformUtil.dispatchEvent("AnalyticsEvent", "waitlistStart", {});
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: signing in brings the account
  useEffect(() => {
    if (!waitListId) waitlist.setUserInfoForWaitlistForm();
  }, [waitlist, waitListId, user.isLoggedIn]);
}
