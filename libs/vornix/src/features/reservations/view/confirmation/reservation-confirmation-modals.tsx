import { inBackground } from "vornix/foundation/guards/in-background";
import type { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { useReservation } from "../../use-reservation";
import { beginChange } from "../begin-change";
import { CancelledDialog } from "../cancelled-dialog";
import { CancelDialog, EditDialog } from "../change-dialogs";

interface ReservationConfirmationModalsProps {
  confirmationNumber?: string | null;
  showConfirmationModal: boolean;
  showEditConfirmationModal: boolean;
  /** These two close the dialogs, despite their names. */
  handleShowConfirmationModal: () => void;
  handleShowEditConfirmationModal: () => void;
  lock: ReturnType<typeof useSubmitLock>;
}

/** The dialogs to confirm a change or a cancellation, and the one after a cancellation. */
export function ReservationConfirmationModals(props: ReservationConfirmationModalsProps) {
  const { handleShowConfirmationModal, handleShowEditConfirmationModal, lock } = props;
  const reservation = useReservation();
  const selectReservation = () => {
    const { confirmationNumber } = props;
    if (confirmationNumber) reservation.reservationModel.turnTo(confirmationNumber);
  };
  const cancel = async () => {
    selectReservation();
    await reservation.cancelReservation();
    handleShowConfirmationModal();
  };
  const edit = () => {
    selectReservation();
    inBackground(beginChange(reservation));
    handleShowEditConfirmationModal();
  };
  return (
    <>
      <CancelDialog
        isBusy={lock.isBusy}
        isOpen={props.showConfirmationModal}
        onClose={handleShowConfirmationModal}
        onConfirm={() => lock.once(cancel)}
      />
      <EditDialog
        isOpen={props.showEditConfirmationModal}
        onClose={handleShowEditConfirmationModal}
        onConfirm={() => lock.once(edit)}
      />
      <CancelledDialog isOnConfirmation />
    </>
  );
}
