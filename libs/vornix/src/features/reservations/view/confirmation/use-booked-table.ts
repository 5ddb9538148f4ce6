import { useEffect, useState } from "react";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useReservation } from "../../use-reservation";

/**
 * The table of the confirmation, loaded each time the guest comes to see it: a link may have put
 * another into the model meanwhile, or none. The component must be an observer.
 */
export function useBookedTable() {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const isFocused = useIsFocusedHook();
  const [opened] = useState(model.confirmationNumber);
  const [hasFailed, setHasFailed] = useState(false);
  const number = reservation.bookedNumber ?? opened;

  async function ask(confirmationNumber: string) {
    setHasFailed(false);
    // A change that was begun above this screen is over.
    reservation.isEditReservation = false;
    await reservation.handleReservationConfirmationUsingParams({ confirmationNumber });
    setHasFailed(model.isAwaited);
  }
  const load = () => {
    if (number) inBackground(ask(number));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time the guest comes to see it
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, number]);

  // It stays in sight beneath the word that it is cancelled.
  const { redirect } = model.showReservationCancelSuccessModal;
  const isJustCancelled = redirect && model.awaitedNumber !== number;
  return { number, isShown: !number || model.holds(number) || isJustCancelled, hasFailed, load };
}
