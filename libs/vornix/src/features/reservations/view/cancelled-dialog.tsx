import { observer } from "mobx-react-lite";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { SuccessConfirmationModal } from "vornix/widgets/dialogs/success-confirmation-modal";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useReservation } from "../use-reservation";

interface CancelledDialogProps {
  /** True on the confirmation, which the guest leaves with this dialog. */
  isOnConfirmation?: boolean;
}

/**
 * Tells the guest that the reservation is cancelled. Several screens render this dialog, so only
 * the focused one shows it. A link may have opened the form above a confirmation and its dialog.
 */
export const CancelledDialog = observer(function CancelledDialog({
  isOnConfirmation = false,
}: CancelledDialogProps) {
  const reservation = useReservation();
  const { redirect, showModal } = reservation.reservationModel.showReservationCancelSuccessModal;
  const isFocused = useIsFocusedHook();
  return (
    <SuccessConfirmationModal
      bodyText={t(
        "text.reservations.success_cancel_body",
        "Your reservation has been successfully cancelled. We hope to see you another time.",
      )}
      headerText={t(
        "text.reservations.success_cancel_header",
        "Reservation Cancelled Successfully",
      )}
      isOpen={showModal && isFocused && redirect === isOnConfirmation}
      onConfirmCTA={() => inBackground(reservation.handleReservationCancellationSuccessConfirm())}
    />
  );
});
