import type { ReactNode } from "react";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useWaitlist } from "../use-waitlist";
import { VisitDialog } from "../view/check-in/dialogs/visit-dialog";

interface LeaveTheLineConfirmationModalProps {
  isOpen: boolean;
  /** Also called when the dialog is dismissed. */
  onCancelPress: () => void;
  onContinuePress: () => void;
  /** The warning in the dialog. */
  children: ReactNode;
}

const title = () => t("text.joinwaitlistconf.leavetheline", "Leave the line");

/** Asks for confirmation before a party leaves the line. */
export const LeaveTheLineConfirmationModal = (props: LeaveTheLineConfirmationModalProps) => (
  <VisitDialog isOpen={props.isOpen} name={title()} onClose={props.onCancelPress}>
    <LeaveTheLineConfirmationModalBox {...props} />
  </VisitDialog>
);

export function LeaveTheLineConfirmationModalBox(
  props: Omit<LeaveTheLineConfirmationModalProps, "isOpen">,
) {
  const isNarrow = useIsNarrow();
  const upper = { flex: 1, mr: 0, px: 0, _text: { textTransform: "uppercase" } } as const;
  return (
    <>
      {isNarrow ? null : (
        <Text fontSize={18} role="heading" variant="title">
          {title()}
        </Text>
      )}
      <Text variant="leaveWaitlistErrorModal">{props.children}</Text>
      <HStack alignSelf="stretch" space={3}>
        <Button {...upper} onPress={() => props.onCancelPress()} variant="wcacSecondaryBtn">
          {t("button.rc.leave_waitlist_cancel_text", "Cancel")}
        </Button>
        <TrackComp dataLinkInfo="leave waitlist">
          <Button {...upper} onPress={() => props.onContinuePress()} variant="wcacPrimaryBtn">
            {t("button.rc.leave_waitlist_continue_text", "Continue")}
          </Button>
        </TrackComp>
      </HStack>
    </>
  );
}

interface LeaveDialogProps {
  isOpen: boolean;
  close: () => void;
}

/** Asks for confirmation, then ends the guest's own entry. */
export function LeaveDialog({ isOpen, close }: LeaveDialogProps) {
  const waitlist = useWaitlist();
  function leave() {
    close();
    void waitlist.deleteWaitlist();
  }
  return (
    <LeaveTheLineConfirmationModal isOpen={isOpen} onCancelPress={close} onContinuePress={leave}>
      {t(
        "text.joinwaitlistconf.leavethelinewarning",
        "Leaving the line will remove you from the Waitlist and you will lose your position in line.",
      )}
    </LeaveTheLineConfirmationModal>
  );
}
