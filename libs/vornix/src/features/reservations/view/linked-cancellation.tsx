import { inBackground } from "vornix/foundation/guards/in-background";
import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
import { useScreenLock } from "vornix/widgets/hooks/use-screen-lock";
import { useReservation } from "../use-reservation";

interface LinkedCancellationProps {
  /** Of the reservation that the link names. */
  confirmationNumber?: string;
  onEnd: () => void;
}

/** A guest has followed the link by which an e-mail lets them cancel. */
export function LinkedCancellation({ confirmationNumber, onEnd }: LinkedCancellationProps) {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const { isBusy, once } = useScreenLock();
  const cancel = async () => {
    model.confirmationNumber = confirmationNumber;
    const isCancelled = await reservation.cancelReservation(false, true);
    if (!isCancelled && model.confirmationNumber === confirmationNumber) {
      model.confirmationNumber = "";
    }
    onEnd();
  };
  const keep = () => {
    reservation.isEditReservation = false;
    inBackground(reservation.getAllReservationRestaurants());
    onEnd();
  };
  return (
    <ConfirmationModal
      addTrackable
      bodyText="Are you sure you want to cancel your reservation?"
      cancelCTAText="NO"
      confirmCTADataInfo="Cancel Reservation CTA"
      confirmCTAText="YES"
      headerText="Cancel Reservation"
      isOpen={Boolean(confirmationNumber)}
      onCancelCTA={keep}
      onConfirmCTA={() => once(cancel)}
      showSpinner={isBusy}
    />
  );
}
