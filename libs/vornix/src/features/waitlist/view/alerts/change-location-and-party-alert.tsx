import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { TwoButtons } from "vornix/widgets/dialogs/two-buttons";
import { ChangePartySizeActionSheet } from "./change-party-size-action-sheet";

interface ChangeLocationAndPartyAlertProps {
  isOpen: boolean;
  /** Called by the CANCEL button, and when the alert is dismissed. */
  onClose: () => void;
  /** Called by the other button, which doesn't close the alert. */
  handleChange: () => void;
  title?: string;
  /** These flags say what the alert is about. */
  isPartyAlert?: boolean;
  isLocationAlert?: boolean;
  isLeavingQueueAlert?: boolean;
  /** The restaurant where the guest is on the waitlist. */
  waitlistRestaurantDetails?: { restaurantName?: string; restId?: string | number };
  isOpenPartyActionSheet?: boolean;
  onClosePartyActionSheet?: () => void;
}

function messageOf(props: ChangeLocationAndPartyAlertProps) {
  if (props.isPartyAlert) {
    return "If you change the party size, your waitlist position will be updated.";
  }
  if (props.isLocationAlert) {
    const location = props.waitlistRestaurantDetails?.restaurantName ?? "";
    return t(
      "text.changewaitlistpopup.title",
      `Changing the location will remove you from the current waitlist at ${location}.`,
      { location },
    );
  }
  if (!props.isLeavingQueueAlert) return "";
  return t(
    "text.joinwaitlistconf.leavethelinewarning",
    "Leaving the line will remove you from the Waitlist and you will lose your position in line.",
  );
}

/** Warns the guest before an action that changes or ends their place in line. */
export function ChangeLocationAndPartyAlert(props: ChangeLocationAndPartyAlertProps) {
  const { isOpen, onClose, title, isLocationAlert, isLeavingQueueAlert } = props;
  const message = messageOf(props);
  const text = { color: "errorModalSubTitleTextColor", textAlign: "center" } as const;
  return (
    <>
      <Modal backdropColor="errorModalBackgroundColor" isOpen={isOpen} onClose={() => onClose()}>
        <ModalContent
          accessibilityLabel={title || message}
          bg="role.card"
          p={5}
          radiusValue={16}
          variant="borderRadiusValue"
        >
          <VStack space={5}>
            {title ? (
              <Text
                color="errorModalTitleColor"
                fontSize={18}
                role="heading"
                textAlign="center"
                variant="title"
              >
                {title}
              </Text>
            ) : null}
            <VStack space={3}>
              <Text fontSize={16} lineHeight={22} {...text}>
                {message}
              </Text>
              {isLocationAlert ? (
                <Text fontSize={14} lineHeight={20} {...text}>
                  {t(
                    "text.changewaitlistpopup.subtitle",
                    "To leave the current waitlist, select CONTINUE and Leave the Line on the Confirmation page. ",
                  )}
                </Text>
              ) : null}
            </VStack>
            <TwoButtons
              cancelText="CANCEL"
              confirmText={
                isLeavingQueueAlert
                  ? t("label.leavewaitlistpopup.cta", "LEAVE WAITLIST")
                  : t("label.changewaitlistpopup.cta", "CONTINUE")
              }
              onCancel={onClose}
              onConfirm={props.handleChange}
            />
          </VStack>
        </ModalContent>
      </Modal>
      {props.waitlistRestaurantDetails || isLeavingQueueAlert ? null : (
        <ChangePartySizeActionSheet
          isOpen={Boolean(props.isOpenPartyActionSheet)}
          onClose={() => props.onClosePartyActionSheet?.()}
        />
      )}
    </>
  );
}
