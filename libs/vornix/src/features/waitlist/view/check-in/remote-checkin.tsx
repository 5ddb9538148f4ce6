/*
 * Shows the check-in screen before and after the guest checks in, with isUserCheckedin switching
 * its note, title, wait-time text and body. Leaving closes the confirmation, goes back first in
 * the phone app, and then asks the visit to leave. CheckInDialogs stands beside the frame and
 * opens from flags in the visit's model, so whichever code sets those flags needs no link to this
 * component.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { prepareLeftMessage } from "../../entry/dialogs";
import { CheckinSuccessNote } from "./checkin-success-note";
import { CheckinErrorModal, EnableLocationModal } from "./dialogs/check-in-dialogs";
import { useVisit } from "./use-visit";
import { VisitFrame } from "./visit-frame";
import { VisitPlace } from "./visit-place";
import { WCACBody } from "./wcac-body";

interface RemoteCheckinProps {
  /**
   * Decided by the caller and not read from the visit here, so the caller must pass a new value
   * once the check-in succeeds.
   */
  isUserCheckedin: boolean;
  goBack: () => void;
  /** The screen's bottom inset. */
  bottom?: number;
}

/** The view for checking in, with a confirmation afterwards. */
export const RemoteCheckin = observer(function RemoteCheckin(props: RemoteCheckinProps) {
  const { isUserCheckedin, goBack, bottom } = props;
  const root = useStore();
  const isPhoneApp = useIsPhoneApp();
  const visit = useVisit();
  async function leave() {
    // Prepared before anything is closed or left, and shown at the very end. The callback looks up
    // joinWaitlist when it runs, and does nothing if that is missing.
    const showLeftMessage = prepareLeftMessage(root, () =>
      root.joinWaitlist?.showCancelWaitlistSuccessMessage(),
    );
    // Closes the confirmation up front, without waiting for the outcome of the request.
    visit.waitListVisibilityModel.showLeaveWaitlistModal = false;
    // The phone app leaves this screen before the request is made. The function still runs to its
    // end, because it holds the store and the visit in local variables.
    if (isPhoneApp) goBack();
    const hasLeft = await visit.leaveTheLine();
    // On the site, the restaurant's page shows the message.
    if (hasLeft && isPhoneApp) showLeftMessage();
  }
  // The wait-time text has its own key for a checked-in guest on the site. The other cases share
  // the second key, and both keys have the same fallback text.
  return (
    <>
      <VisitFrame bottom={bottom} leave={leave}>
        {isUserCheckedin ? <CheckinSuccessNote /> : null}
        <VisitPlace
          partySizeText={t("text.rc.wait_list_size_prefix", "Party Size")}
          title={
            isUserCheckedin
              ? ""
              : t("text.rc.wait_list_confirmation_wait_time_title", "You're on waitlist!")
          }
          waitTimeInfo={t(
            isUserCheckedin && !isPhoneApp
              ? "text.rc.wait_list_confirmation_wait_time_body"
              : "text.joinwaitlistconf.waittimevary",
            "We will hold your spot in line for 10 mins past your estimated wait time if you have not checked-in. Your actual wait time my vary based on the party size and table availability",
          )}
        />
        <WCACBody isUserCheckedin={isUserCheckedin} />
      </VisitFrame>
      <CheckInDialogs />
    </>
  );
});

/** The dialogs that explain why the guest can't check in yet. */
const CheckInDialogs = observer(function CheckInDialogs() {
  // A separate observer, so opening one of these dialogs re-renders this small component and not
  // the whole check-in view, which doesn't read the two flags.
  const { waitListVisibilityModel: model } = useVisit();
  // OK and dismissing both just close the dialog. Neither asks for the permission nor retries the
  // check-in, so the guest has to start again from the view.
  const closeLocation = () => {
    model.showLocationPermissionModal = false;
  };
  const closeRetry = () => {
    model.showRetryLocationModal = false;
  };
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
    </>
  );
});
