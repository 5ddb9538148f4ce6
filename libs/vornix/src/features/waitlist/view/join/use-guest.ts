import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useWaitlist } from "../../use-waitlist";

/** Who waits already sees their place. Of others, the form shows what their account tells. */
export function useGuest(showEntry: (isNew: boolean) => void) {
  const { platformUtil, user } = useStore();
  const waitlist = useWaitlist();
  const { waitListId } = waitlist.joinWaitlistModel;
  // The account comes a moment after the sign-in.
  const account = user.isLoggedIn ? user.userProfile?.userId : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (waitListId) showEntry(false);
    else platformUtil.dispatchEvent("AnalyticsEvent", "waitlistStart", {});
  }, []);
  useEffect(() => {
    if (account && !waitListId) waitlist.setUserInfoForWaitlistForm();
  }, [waitlist, waitListId, account]);
}
