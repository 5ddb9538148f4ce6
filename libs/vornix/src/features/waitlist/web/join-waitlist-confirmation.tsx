import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { useWaitlist } from "../use-waitlist";
import { OrderWhileYouWait } from "../view/details/order-while-you-wait";
import { QualityStory } from "../view/details/quality-story";
import { shareEntry } from "../view/details/share-entry";
import { WCACFooter } from "../view/details/wcac-footer";
import { WCACWaitTime } from "../view/details/wcac-wait-time";
import { LeaveDialog } from "./leave-the-line-confirmation-modal";
import { NoEntry } from "./no-entry";

/** The web page about the guest's entry. */
export const JoinWaitlistConfirmation = observer(function JoinWaitlistConfirmation() {
  const { platformUtil } = useStore();
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model } = waitlist;
  const [isLeaving, setIsLeaving] = useState(false);
  const isLoading = useEntry();
  if (isLoading) return <LoadingSpinner />;
  if (!model.waitListId) return <NoEntry />;
  const story = "text.joinwaitlist.quality.story.url";
  return (
    <Box bg="role.page" flex={1}>
      <Box alignSelf="center" flex={1} maxWidth="740px" width="100%">
        <Place />
        <VStack p={4} space={4}>
          {model.isOrderAheadEnabled ? (
            <OrderWhileYouWait onPress={() => waitlist.redirectToOrderWhileYouWait()} />
          ) : null}
          {waitlist.isQualityStoryEnabled && hasText(story) ? (
            <QualityStory onPress={() => platformUtil.navigateToRoute(t(story))} />
          ) : null}
        </VStack>
      </Box>
      <WCACFooter
        editPath={t("text.joinwaitlist.editwaitlist.link", "/wait-list/edit-details")}
        isEditWaitlistEnabled
        isPdfMenuEnabled={Boolean(model.pdfMenuUrl)}
        leaveTheLine={() => setIsLeaving(true)}
        pdfMenuUrl={model.pdfMenuUrl}
      />
      <LeaveDialog close={() => setIsLeaving(false)} isOpen={isLeaving} />
    </Box>
  );
});

const Place = observer(function Place() {
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model } = waitlist;
  const isNarrow = useIsNarrow();
  const arrival = "text.joinwaitlistconf.checkin";
  const narrowSubtitle = hasText(arrival) ? t(arrival) : "";
  return (
    <WCACWaitTime
      address={model.address}
      hideWaitTime={waitlist.hideWaitListInfoOnConfPage}
      hq={model.highQuote}
      jwcShare={() => shareEntry(waitlist)}
      lq={model.lowQuote}
      partySize={model.partySize}
      partySizeText={t("text.joinwaitlistconf.partysize", "Party Size")}
      restName={model.restaurantName}
      showJWCShare
      subtitle={
        isNarrow ? narrowSubtitle : "When you arrive, check in with the texted link or the host."
      }
      title={
        waitlist.guestOnWaitlist
          ? t("text.joinwaitlistconf.youronwaitlist", "You’re on our waitlist!")
          : t(
              "text.joinwaitlistconf.thankyoujoiningwaitlist",
              "Thank you for joining the waitlist.",
            )
      }
      waitTimeInfo={t(
        "text.joinwaitlistconf.waittimevary",
        " Your actual wait time may vary depending on the party size and table availability. Please keep in mind this is not a reservation.",
      )}
    />
  );
});

/** Loads the entry. Returns true while the entry loads. */
function useEntry() {
  const { common, platformUtil, user } = useStore();
  const waitlist = useWaitlist();
  const [isLoading, setIsLoading] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once on mount
  useEffect(() => {
    const load = async () => {
      await ignoreFailure(waitlist.getWaitlist());
      await ignoreFailure(waitlist.hideWaitTimeOnConfPage());
      setIsLoading(false);
    };
    void load();
    const brand = common.appAttributes?.concept?.conceptCode?.toLowerCase() ?? "";
    const isChanged = waitlist.joinWaitlistModel.isEditWLConfirmation;
    const pageName = `${brand}|${isChanged ? "edit " : ""}waitlist confirmation`;
    user.analyticsModel.setPageAnalyticsDetails({ pageName, pageType: pageName });
    platformUtil.dispatchEvent("AnalyticsEvent", "PageView", {});
  }, []);
  return isLoading;
}
