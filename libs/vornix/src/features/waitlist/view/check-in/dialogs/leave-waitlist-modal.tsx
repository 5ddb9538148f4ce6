/*
 * Warns the guest that leaving costs them their position, and offers Cancel and Continue. The
 * caller owns the open state; the dialog itself tracks just whether the Continue handler is still
 * running.
 */
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { VisitDialog } from "./visit-dialog";

interface LeaveWaitlistModalProps {
  isOpen: boolean;
  /** Also called when the dialog is dismissed. */
  onCancelPress: () => void;
  /**
   * May return a promise, which is handed on to the submit lock. The dialog doesn't close itself
   * afterwards, so closing it is up to the code that sets isOpen.
   */
  onContinuePress: () => unknown;
}

/** Asks for confirmation before the party leaves the line. */
export function LeaveWaitlistModal(props: LeaveWaitlistModalProps) {
  const { isOpen, onCancelPress, onContinuePress } = props;
  const { isBusy, once } = useSubmitLock();
  const text = t(
    "text.rc.leave_waitlist_modal_title",
    "Leaving the line will remove you from the Waitlist and you will lose your position in line.",
  );
  // Also passed as the accessibility label, because the spinner replaces the visible text while
  // the lock is busy and the button would otherwise lose its name.
  const label = t("button.rc.leave_waitlist_continue_text", "Continue");
  return (
    <VisitDialog isOpen={isOpen} name={text} onClose={onCancelPress}>
      <Text variant="leaveWaitlistErrorModal">{text}</Text>
      <HStack alignSelf="stretch" space={3}>
        <Button flex={1} mr={0} onPress={() => onCancelPress()} px={0} variant="wcacSecondaryBtn">
          {t("button.rc.leave_waitlist_cancel_text", "Cancel")}
        </Button>
        <Button
          accessibilityLabel={label}
          aria-busy={isBusy}
          flex={1}
          onPress={() => once(onContinuePress)}
          px={0}
          variant="wcacPrimaryBtn"
        >
          {isBusy ? <Spinner color="white" size="sm" /> : label}
        </Button>
      </HStack>
    </VisitDialog>
  );
}
