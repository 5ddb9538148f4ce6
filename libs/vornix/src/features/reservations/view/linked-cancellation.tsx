import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { useReservation } from "../use-reservation";

interface LinkedCancellationProps {
  /** Of the reservation that the link names. */
  confirmationNumber?: string;
  /** Whatever the guest has answered about it. Another link may have come by then. */
  onEnd: (confirmationNumber?: string) => void;
  /** In its place, once the guest keeps the reservation. */
  onKeep?: () => void;
}

/** A guest has followed the link by which an e-mail lets them cancel. */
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
