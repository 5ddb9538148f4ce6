import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { useReservation } from "../use-reservation";

interface LinkedCancellationProps {
  /** The number of the reservation to cancel. The dialog is open while this is set. */
  confirmationNumber?: string;
  /**
   * Called once the cancellation has ended or the guest has declined it. Gets the number, because
   * another link may have opened meanwhile.
   */
  onEnd: (confirmationNumber?: string) => void;
  /** Called instead of `onEnd` if the guest keeps the reservation. */
  onKeep?: () => void;
}

/** Asks for confirmation after a link to cancel a reservation was opened. */
export function LinkedCancellation({ confirmationNumber, onEnd, onKeep }: LinkedCancellationProps) {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const { isBusy, once } = useSubmitLock();
  const cancel = async () => {
    model.confirmationNumber = confirmationNumber;
    const isCancelled = await reservation.cancelReservation(false, true);
    if (!isCancelled && model.confirmationNumber === confirmationNumber) {
      model.confirmationNumber = "";
    }
    onEnd(confirmationNumber);
  };
  return (
    <ConfirmationModal
      addTrackable
      bodyText="Are you sure you want to cancel your reservation?"
      cancelCTAText="NO"
      confirmCTADataInfo="Cancel Reservation CTA"
      confirmCTAText="YES"
      disableCancelCTA={isBusy}
      headerText="Cancel Reservation"
      isOpen={Boolean(confirmationNumber)}
      onCancelCTA={() => (onKeep ? onKeep() : onEnd(confirmationNumber))}
      onConfirmCTA={() => once(cancel)}
      showSpinner={isBusy}
    />
  );
}
