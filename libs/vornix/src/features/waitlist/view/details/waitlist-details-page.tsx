import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";
import { useWaitlist } from "../../use-waitlist";
import { LeaveAlert } from "../alerts/leave-alert";
import { qualityStoryLink } from "../quality-story-link";
import { useCloseWithoutEntry } from "../use-close-without-entry";
import { OrderWhileYouWait } from "./order-while-you-wait";
import { QualityStory } from "./quality-story";
import { shareEntry } from "./share-entry";
import { WaitlistHeader } from "./waitlist-header";
import { WCACFooter } from "./wcac-footer";
import { WCACWaitTime } from "./wcac-wait-time";
import { WineWhileYouWait } from "./wine-while-you-wait";

interface WaitlistDetailsPageProps {
  /** True if this page was opened by joining. */
  isNew: boolean;
  goBack: () => void;
  editEntry: () => void;
}

/** The app's page about the guest's entry. */
export const WaitlistDetailsPage = observer(function WaitlistDetailsPage({
  isNew,
  goBack,
  editEntry,
}: WaitlistDetailsPageProps) {
  const { common, platformUtil } = useStore();
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model } = waitlist;
  const { restaurantDetail, pdfMenuUrl } = model;
  const { webAheadConfig } = common.appAttributes ?? {};
  const [isLeaving, setIsLeaving] = useState(false);
  const { bottom } = useInsets();
  useCloseWithoutEntry(goBack);
  useEntryReload(isNew);

  const story = qualityStoryLink(platformUtil);
  function orderAhead() {
    const restaurant = encodeURIComponent(restaurantDetail?.atgRestaurantId ?? "");
    const page = `/menu/?orderType=dinein&restID=${restaurant}`;
    void platformUtil.openLink(`${platformUtil.getBaseDomainURL() ?? ""}${page}`);
  }
  return (
    <Box bg="role.page" flex={1}>
      <WaitlistHeader closeFunction={goBack} />
      <Divider />
      <ScrollView flex={1} showsVerticalScrollIndicator={false}>
        {webAheadConfig?.enableWebaheadPromo && model.showWWYWBanner ? (
          <WineWhileYouWait
            webAheadPromoMessage={model.webAheadPromoMessage || webAheadConfig.webAheadPromoMessage}
          />
        ) : null}
        <Place isNew={isNew} />
        <VStack p={4} space={4}>
          {model.isOrderAheadEnabled ? <OrderWhileYouWait onPress={orderAhead} /> : null}
          {waitlist.isQualityStoryEnabled && story ? (
            <QualityStory onPress={() => void platformUtil.openLink(story)} />
          ) : null}
        </VStack>
      </ScrollView>
      <WCACFooter
        bottom={bottom}
        editWaitList={editEntry}
        isEditWaitlistEnabled
        isPdfMenuEnabled={Boolean(pdfMenuUrl)}
        leaveTheLine={() => setIsLeaving(true)}
        pdfMenuUrl={pdfMenuUrl}
      />
      <LeaveAlert isOpen={isLeaving} onClose={() => setIsLeaving(false)} />
    </Box>
  );
});

const Place = observer(function Place({ isNew }: { isNew: boolean }) {
  const waitlist = useWaitlist();
  const { joinWaitlistModel: model } = waitlist;
  const { restaurantName, address } = model;
  return (
    <WCACWaitTime
      address={address}
      hideWaitTime={waitlist.hideWaitListInfoOnConfPage}
      hq={model.highQuote}
      jwcShare={() => shareEntry(waitlist)}
      lq={model.lowQuote}
      partySize={model.partySize}
      partySizeText={t("text.joinwaitlistconf.partysize", "Party Size")}
      restName={restaurantName}
      showJWCShare
      title={
        isNew
          ? t(
              "text.joinwaitlistconf.thankyoujoiningwaitlist",
              "Thank you for joining the waitlist.",
            )
          : t("text.joinwaitlistconf.youronwaitlist", "You’re on our waitlist!")
      }
      waitTimeInfo={t(
        "text.joinwaitlistconf.waittimevary",
        " Your actual wait time may vary depending on the party size and table availability. Please keep in mind this is not a reservation.",
      )}
    />
  );
});

/**
 * Reloads the entry each time the page is shown. A new entry shows its wait at once, without
 * waiting for a reload.
 */
function useEntryReload(isNew: boolean) {
  const waitlist = useWaitlist();
  useRefreshWhenSeen(() => inBackground(waitlist.getWaitlist()));
  useEffect(() => {
    const reload = isNew ? Promise.resolve() : waitlist.getWaitlist();
    inBackground(reload.then(() => waitlist.hideWaitTimeOnConfPage()));
  }, [waitlist, isNew]);
}
