import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { WCACFooter } from "../details/wcac-footer";
import { WCACWaitTime } from "../details/wcac-wait-time";
import { showWay } from "../directions";
import { CheckinSuccessNote } from "./checkin-success-note";
import { CheckinErrorModal, EnableLocationModal } from "./dialogs/check-in-answers";
import { LeaveWaitlistModal } from "./dialogs/leave-waitlist-modal";
import { useVisit } from "./use-visit";
import { WCACBody } from "./wcac-body";

interface RemoteCheckinProps {
  isUserCheckedin: boolean;
  goBack: () => void;
  /** What the phone covers at the lower edge. */
  bottom?: number;
}

/** Serves a party on its way to the restaurant, and right after it has checked in. */
export const RemoteCheckin = observer(function RemoteCheckin(props: RemoteCheckinProps) {
  const { isUserCheckedin, bottom } = props;
  const { platformUtil } = useStore();
  const { waitListVisibilityModel: model } = useVisit();
  const { restaurantName = "", contactDetail } = model.restaurantDetails ?? {};
  return (
    <Box flex={1}>
      <ScrollView flex={1} showsVerticalScrollIndicator={false}>
        {isUserCheckedin ? <CheckinSuccessNote /> : null}
        <WCACWaitTime
          address={contactDetail?.address}
          hideWaitTime
          onPress={() => showWay(platformUtil, restaurantName, contactDetail?.address)}
          partySize={model.partySize}
          partySizeText={t("text.rc.wait_list_size_prefix", "Party Size")}
          restName={restaurantName}
          title={
            isUserCheckedin
              ? ""
              : t("text.rc.wait_list_confirmation_wait_time_title", "You're on waitlist!")
          }
          waitTimeInfo={t(
            "text.joinwaitlistconf.waittimevary",
            "We will hold you spot in line for 10 mins past your estimated wait time if you have not checked-in. Your actual wait time my vary based on the party size and table availability",
          )}
        />
        <WCACBody isUserCheckedin={isUserCheckedin} />
      </ScrollView>
      <WCACFooter
        bottom={bottom}
        isEditWaitlistEnabled={false}
        isPdfMenuEnabled={Boolean(model.pdfMenuUrl)}
        leaveTheLine={() => {
          model.showLeaveWaitlistModal = true;
        }}
        pdfMenuUrl={model.pdfMenuUrl}
        shareStatus={() => model.shareRestInfo()}
        showShareButton
      />
      <Dialogs goBack={props.goBack} />
    </Box>
  );
});

const Dialogs = observer(function Dialogs({ goBack }: Pick<RemoteCheckinProps, "goBack">) {
  const { joinWaitlist } = useStore();
  const visit = useVisit();
  const { waitListVisibilityModel: model } = visit;
  const closeLocation = () => {
    model.showLocationPermissionModal = false;
  };
  const closeRetry = () => {
    model.showRetryLocationModal = false;
  };
  const closeLeave = () => {
    model.showLeaveWaitlistModal = false;
  };
  async function leave() {
    closeLeave();
    goBack();
    if (await visit.leaveTheLine()) joinWaitlist?.showCancelWaitlistSuccessMessage();
  }
  return (
    <>
      <EnableLocationModal
        isOpen={model.showLocationPermissionModal}
        onClose={closeLocation}
        onOkPress={closeLocation}
      />
      <CheckinErrorModal
        isOpen={model.showRetryLocationModal}
        onClose={closeRetry}
        onOkPress={closeRetry}
      />
      <LeaveWaitlistModal
        isOpen={model.showLeaveWaitlistModal}
        onCancelPress={closeLeave}
        onContinuePress={leave}
      />
    </>
  );
});
