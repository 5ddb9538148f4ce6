import { t } from "vornix/foundation/texts";
import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";

interface ChangeDialogProps {
  isOpen: boolean;
  /** True while the confirmed action is running. */
  isBusy?: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks for confirmation before a reservation is cancelled. */
export const CancelDialog = (props: ChangeDialogProps) => (
  <ConfirmationModal
    addTrackable
    bodyText={t(
      "reservation_text_desc_cancel.reservation.conf",
      "Are you sure you want to cancel your reservation?",
    )}
    cancelCTAText={t("text.reservation.cancel.cancel_cta", "NO")}
    confirmCTADataInfo="Cancel Reservation CTA"
    confirmCTAText={t("text.reservation.cancel.confirm_cta", "YES")}
    disableCancelCTA={props.isBusy}
    headerText={t("reservation_text_header_cancel.reservation.conf", "Cancel Reservation")}
    isOpen={props.isOpen}
    onCancelCTA={props.onClose}
    onConfirmCTA={props.onConfirm}
    showSpinner={props.isBusy}
  />
);

/** Asks for confirmation before the form for changing a reservation opens. */
export const EditDialog = (props: ChangeDialogProps) => (
  <ConfirmationModal
    addTrackable
    bodyText={t(
      "reservation_text_desc_edit.reservation.conf",
      "Are you sure you want to edit your reservation?",
    )}
    cancelCTAText={t("text.reservation.edit.cancel_cta", "CANCEL")}
    confirmCTADataInfo="Edit Reservation CTA"
    confirmCTAText={t("text.reservation.edit.confirm_cta", "CONTINUE")}
    headerText={t("reservation_text_header_edit.reservation.conf", "Edit Reservation")}
    isOpen={props.isOpen}
    onCancelCTA={props.onClose}
    onConfirmCTA={props.onConfirm}
    showSpinner={props.isBusy}
  />
);
