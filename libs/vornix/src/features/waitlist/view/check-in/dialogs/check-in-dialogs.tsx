/*
 * Holds three dialogs with one button each, built from the shared VisitDialog frame and the local
 * Ok button. They keep no state: the caller passes isOpen and has to set it to false in its
 * callbacks, because neither dismissing a dialog nor pressing its button closes it from in here.
 * RemoteCheckin shows the location and distance dialogs, and FullVisibility shows the success
 * dialog.
 */
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { VisitDialog } from "./visit-dialog";

interface CheckInDialogProps {
  isOpen: boolean;
  /** Called when the dialog is dismissed without its button. */
  onClose: () => void;
  /**
   * Called by the dialog's button, without onClose being called as well, so this callback must
   * also close the dialog.
   */
  onOkPress: () => void;
}

/**
 * The handler is wrapped so that it is called without the press event. The children are typed as a
 * plain string, which keeps icons and nested elements out of the button.
 */
const Ok = ({ onPress, children }: { onPress: () => void; children: string }) => (
  <Button
    alignSelf="stretch"
    onPress={() => onPress()}
    radiusValue={8}
    variant="remoteCheckinBodyBtn"
  >
    {children}
  </Button>
);

/** Asks the guest to enable their location. */
export function EnableLocationModal({ isOpen, onClose, onOkPress }: CheckInDialogProps) {
  // This dialog has no separate title, so the same sentence is both its visible text and its name
  // for screen readers.
  const text = t(
    "text.rc.request_location_access_modal_body",
    "Please enable your location to access Remote Check In",
  );
  return (
    <VisitDialog isOpen={isOpen} name={text} onClose={onClose}>
      <BrandIcon height={48} iconName="waitlist-location-pin" width={48} />
      <Text variant="enableLocationText">{text}</Text>
      <Ok onPress={onOkPress}>{t("button.rc.request_location_access_modal", "OK")}</Ok>
    </VisitDialog>
  );
}

/** Shows that the guest is too far from the restaurant to check in. */
export function CheckinErrorModal({ isOpen, onClose, onOkPress }: CheckInDialogProps) {
  // Read once and used twice, so the visible heading and the dialog's name can't drift apart.
  const title = t("text.rc.checkin_error_modal_title", "Are you here?");
  return (
    <VisitDialog isOpen={isOpen} name={title} onClose={onClose}>
      <VStack space={2}>
        <Text variant="checkinErrorModalHeaderText">{title}</Text>
        <Text variant="checkinErrorModalBodyText">
          {t(
            "text.rc.checkin_error_modal_body",
            "You appear to be far from the restaurant . Please try checking in when you are closer.",
          )}
        </Text>
      </VStack>
      <Ok onPress={onOkPress}>{t("button.rc.checkin_error_modal", "OK")}</Ok>
    </VisitDialog>
  );
}

/**
 * Confirms the check-in on top of the full line, which is why its text says that OK leads to the
 * guest's place: closing the dialog uncovers the table behind it.
 */
export function CheckinSuccessModal({ isOpen, onClose, onOkPress }: CheckInDialogProps) {
  const title = t("text.rc.checkin_success_modal_title", "Thank you for Checking In");
  return (
    <VisitDialog isOpen={isOpen} name={title} onClose={onClose}>
      <BrandIcon height={48} iconName="waitlist-circle-check-mark" width={48} />
      <VStack space={2}>
        <Text variant="checkinSuccessModalHeaderText">{title}</Text>
        <Text variant="checkinSuccessModalBodyText">
          {t("text.rc.checkin_success_modal_body", "We’ll text you when your table is ready.")}
        </Text>
        <Text variant="checkinSuccessModalBodyText">
          {t(
            "text.rc.checkin_success_modal_body_instruction",
            "Tap OK to view your place on our Waitlist.",
          )}
        </Text>
      </VStack>
      <Ok onPress={onOkPress}>{t("button.rc.checkin_success_modal", "OK")}</Ok>
    </VisitDialog>
  );
}
